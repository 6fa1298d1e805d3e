/*
 * Describes the settings screen as data and picks the rows that apply. `SETTING_CATEGORIES` is the
 * fixed list of sections; each row names what it opens and what it needs in order to be shown.
 * `checkSettingItems` filters that list by permissions, customer number and biometry, completes
 * the update row from the configuration and drops sections that end up empty. Nothing here reads
 * the store or the device: the caller passes all of that in as `Circumstances`, and calls again
 * when it changes.
 */
import { TourGuideElements } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import type { ValueOf } from '@/core/constants/valueOf';
import { ROUTE_NAMES } from '@/core/navigation/routeNames';
import { RELEASE_NOTES_URL, UPDATE_URL } from '@/core/settings';
import type { AppUpdate } from '@/core/types/config';
import { checkForUpdate, choosePlatform } from '@/core/util/appUpdate';
import { mayBeShown, type Permissions } from '@/core/util/permissions';
import type { IconName } from '@/theme/icons';

/**
 * Ids of the rows that open a sheet. The settings screen compares the selected id with them to
 * choose the sheet's content, so a new modal row also needs a branch there, or its sheet opens
 * empty.
 */
export const SETTING_ITEMS_KEYS_FOR_MODALS = {
  LIST_OF_MY_DEVICES: 'list_of_my_devices',
  CHANGE_FONT_SIZE: 'change_font_size',
} as const;

/**
 * Ties each route to the parameters it takes. The settings screen looks for the `params` key to
 * tell the variants apart, so a route without parameters must leave the key out.
 */
type Screen =
  | { name: 'tesmo' | 'ChangeNumber' | 'referralCode' | 'rankingOfIraniansContainer' }
  | { name: 'staticPage'; params: { title: string } }
  | { name: 'webView'; params: { uri?: string } };

export interface SettingItem {
  /**
   * Serves as the React key of the row, and is compared to recognise the modal rows and
   * "updateVersion". Renaming one means changing those places too.
   */
  id: string;
  title: string;
  icon: IconName;
  /**
   * Without a screen, a press opens the sheet instead. The update row has none in the list and
   * gets it in `withUpdate`.
   */
  screen?: Screen;
  /**
   * Spread into the sheet as its props.
   */
  modal?: { snapPoints: readonly string[]; scrollable: boolean };
  /** The row has the biometric switch, and opens nothing. */
  hasSwitch?: boolean;
  /**
   * A key of `rules` in `checkSettingItems`; the row is shown only if that rule is true. Rows
   * without it have no such condition.
   */
  mustShow?: 'getSupportedBiometryType' | 'hasCif';
  permission?: ValueOf<typeof PERMISSION_KEYS>;
  tourGuideElement: string;
  /**
   * The row stays visible but dimmed, and can't be pressed.
   */
  disabled?: boolean;
}

export interface SettingCategory {
  title: string;
  data: readonly SettingItem[];
}

const tour = TourGuideElements.settings;

/**
 * Sections and rows appear in this order. Section titles must differ, because the settings screen
 * uses them as React keys. The list is shared between calls, so a row that depends on the
 * circumstances is copied, not changed.
 */
export const SETTING_CATEGORIES: readonly SettingCategory[] = [
  {
    title: 'امنیت',
    data: [
      {
        id: SETTING_ITEMS_KEYS_FOR_MODALS.LIST_OF_MY_DEVICES,
        title: 'دستگاه‌های متصل به من',
        icon: 'Devices',
        modal: { snapPoints: ['94%'], scrollable: true },
        tourGuideElement: tour.devices,
      },
      {
        id: 'biometric',
        title: 'فعال یا عدم فعال‌سازی اثرانگشت',
        icon: 'Biometric',
        hasSwitch: true,
        mustShow: 'getSupportedBiometryType',
        permission: PERMISSION_KEYS.BIOMETRIC_AUTH_ON_TRX,
        tourGuideElement: tour.biometric,
      },
    ],
  },
  {
    title: 'پیامک',
    data: [
      {
        id: 'tesmo',
        title: 'تنظیمات پیامک',
        icon: 'Sms',
        screen: { name: ROUTE_NAMES.tesmo },
        permission: PERMISSION_KEYS.INQUIRY_TESMO,
        tourGuideElement: tour.tesmo,
      },
    ],
  },
  {
    title: 'شخصی‌سازی',
    data: [
      {
        id: SETTING_ITEMS_KEYS_FOR_MODALS.CHANGE_FONT_SIZE,
        title: 'تغییر اندازه فونت',
        icon: 'Font',
        // High enough for the sample in its largest size, also on a small phone.
        modal: { snapPoints: ['65%'], scrollable: false },
        tourGuideElement: tour.fontSize,
      },
      {
        id: 'phoneNumber',
        title: 'تغییر شماره موبایل',
        icon: 'ChangeNumber',
        screen: { name: ROUTE_NAMES.changeNumber },
        mustShow: 'hasCif',
        tourGuideElement: tour.phoneNumber,
      },
    ],
  },
  {
    title: 'عمومی',
    data: [
      {
        id: 'aboutUs',
        title: 'درباره ما',
        icon: 'WTavoroTransactions',
        screen: { name: ROUTE_NAMES.staticPage, params: { title: 'about' } },
        tourGuideElement: tour.aboutUs,
      },
      {
        id: 'iranianScore',
        title: 'رتبه بندی ایرانیان',
        icon: 'Chronometer',
        screen: { name: ROUTE_NAMES.rankingOfIraniansContainer },
        permission: PERMISSION_KEYS.FETCH_IRANIAN_INQUIRY,
        tourGuideElement: tour.iranianScore,
      },
      {
        id: 'referralCode',
        title: 'دعوت دوستان',
        icon: 'LightUsers',
        screen: { name: ROUTE_NAMES.referralCode },
        permission: PERMISSION_KEYS.SAVE_PROMOTION_KEY,
        tourGuideElement: tour.referralCode,
      },
    ],
  },
  {
    title: 'بروزرسانی',
    data: [
      {
        id: 'updateVersion',
        title: 'بروزرسانی',
        icon: 'Update',
        permission: PERMISSION_KEYS.SETTING_UPDATE_VERSION,
        tourGuideElement: tour.checkUpdate,
      },
      {
        id: 'changesVersion',
        title: 'تغییرات نسخه‌ها',
        icon: 'ChangesVersion',
        screen: { name: ROUTE_NAMES.webView, params: { uri: RELEASE_NOTES_URL } },
        disabled: !RELEASE_NOTES_URL,
        permission: PERMISSION_KEYS.SETTING_CHANGES_VERSION,
        tourGuideElement: tour.changesVersion,
      },
    ],
  },
];

/**
 * The facts that decide which rows are shown, and whether the update row can be pressed.
 */
export interface Circumstances {
  permissions: Permissions;
  hasCif: boolean;
  hasBiometry: boolean;
  updateVersion?: readonly AppUpdate[];
}

/**
 * Returns a copy of the row that opens the update page. For example, an entry whose latest version
 * is 99.0.0 enables the row, while 1.0.0 or no entry at all leaves it visible but disabled.
 */
const withUpdate = (item: SettingItem, updates: Circumstances['updateVersion']): SettingItem => {
  // `UPDATE_URL` goes before the address in the configuration. With `||`, an empty one also falls
  // back to the entry for this platform.
  const uri = UPDATE_URL || choosePlatform(updates)?.url;
  return {
    ...item,
    screen: { name: ROUTE_NAMES.webView, params: { uri } },
    disabled: !uri || !checkForUpdate(updates),
  };
};

/** The rows for this customer on this device. Sections without rows are left out. */
export const checkSettingItems = ({ permissions, hasCif, hasBiometry, updateVersion }: Circumstances) => {
  // The keys must match the values of `mustShow`, which are looked up here.
  const rules = { hasCif, getSupportedBiometryType: hasBiometry };
  // A row must pass both its permission and its rule. Sections are filtered last, once their rows
  // are known: without permissions, the SMS section loses its only row and disappears, while
  // "phoneNumber" needs just `hasCif` and stays.
  return SETTING_CATEGORIES.map(({ title, data }) => ({
    title,
    data: data
      .filter(({ permission, mustShow }) => mayBeShown(permission, permissions) && (!mustShow || rules[mustShow]))
      .map((item) => (item.id === 'updateVersion' ? withUpdate(item, updateVersion) : item)),
  })).filter(({ data }) => data.length > 0);
};
