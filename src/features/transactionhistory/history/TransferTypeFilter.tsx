/*
 * Draws a row of types that scrolls sideways, of which at most one is selected. The selection
 * belongs to the parent: a press only reports the type that should apply next, and the chip
 * changes once `selected` comes back with it. Entries are wrapped in `IsAllowed`, which gets the
 * permissions listed for them.
 */
import { StyleSheet, View } from 'react-native';
import { CustomText, IsAllowed, Press, SidewaysScroll, Svg } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { TRANSFER_TYPE } from '@/core/constants/transfers';
import type { PermissionKeys } from '@/core/util/permissions';
import { Colors } from '@/theme/colors';
import { FontSize, VazirFont } from '@/theme/fonts';
import type { IconName } from '@/theme/icons';
import { ROUND, SPACE_AROUND } from '@/theme/sizes';
import type { FilterValue } from '../filter/fields';

/**
 * The order here is the order on screen. `value` is what the filter stores under `type` and also
 * serves as the React key, so it must be unique. Two entries name a pair of permissions in
 * `anyOf`, which is passed on together with `some`; the others name none.
 */
const TRANSFER_TYPE_FILTER_DATA: readonly { icon: IconName; title: string; value: string; anyOf?: PermissionKeys }[] = [
  { icon: 'NormalTransfer', title: 'داخلی', value: TRANSFER_TYPE.normal },
  { icon: 'CardTransfer', title: 'کارت', value: TRANSFER_TYPE.card },
  { icon: 'ChargeTransfer', title: 'شارژ', value: TRANSFER_TYPE.charge },
  { icon: 'PackageTransfer', title: 'اینترنت', value: TRANSFER_TYPE.package },
  { icon: 'BillTransfer', title: 'قبض', value: TRANSFER_TYPE.bill },
  {
    icon: 'GiftOutline',
    title: 'هدیه دیجیتال',
    value: TRANSFER_TYPE.presentSend,
    anyOf: [PERMISSION_KEYS.SEND_DIGITAL_PRESENT, PERMISSION_KEYS.RECEIVE_DIGITAL_PRESENT],
  },
  {
    icon: 'DrivingTransfer',
    title: 'خلافی خودرو',
    value: TRANSFER_TYPE.drivingOffences,
    anyOf: [PERMISSION_KEYS.INQUIRY_DRIVING_OFFENSES, PERMISSION_KEYS.INQUIRY_NEGATIVE_SCORE],
  },
  { icon: 'PolTransfer', title: 'پل', value: TRANSFER_TYPE.pol },
  { icon: 'PayaTransfer', title: 'پایا', value: TRANSFER_TYPE.paya },
  { icon: 'SatnaTransfer', title: 'ساتنا', value: TRANSFER_TYPE.satna },
];

interface Props {
  /**
   * Wider than a string because it comes straight from the filter's values. Null, undefined, a
   * number or a list matches no entry, so no chip is on.
   */
  selected?: FilterValue;
  /** Called with null if the selected type is pressed again. */
  onPress: (type: string | null) => void;
}

/** The types of payment by which the history can be filtered. */
export const TransferTypeFilter = ({ selected, onPress }: Props) => (
  <View style={styles.strip}>
    <SidewaysScroll contentContainerStyle={styles.chips}>
      {TRANSFER_TYPE_FILTER_DATA.map(({ icon, title, value, anyOf }) => {
        // Also decides what a press reports. If the card type is selected, its chip sends null,
        // which removes the type from the filter, and the bill chip sends its own value, which
        // replaces the card type. The other values of the filter stay as they are in both cases.
        const isOn = value === selected;
        // Shared by the icon and the title, so that they change together. The font weight and the
        // background mark the selected chip as well.
        const color = isOn ? Colors.primary : Colors.lightDark;
        return (
          <IsAllowed key={value} mustHave={anyOf} some>
            <Press
              role="checkbox"
              aria-checked={isOn}
              onPress={() => onPress(isOn ? null : value)}
              style={[styles.chip, isOn && styles.on]}
            >
              <Svg name={icon} size={34} color={color} />
              <CustomText
                textMessage={title}
                color={color}
                fontFamily={isOn ? VazirFont.medium : VazirFont.thin}
                fontSize={FontSize.xSmall}
              />
            </Press>
          </IsAllowed>
        );
      })}
    </SidewaysScroll>
  </View>
);

/**
 * `on` comes after `chip` in the style list and only adds a background, so a chip takes the same
 * padding and minimum width whether it is selected or not.
 */
const styles = StyleSheet.create({
  strip: {
    backgroundColor: Colors.light,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.shadow,
  },
  chips: { padding: SPACE_AROUND.xSmall },
  chip: {
    alignItems: 'center',
    minWidth: 64,
    paddingHorizontal: SPACE_AROUND.xSmall,
    paddingVertical: SPACE_AROUND.xxSmall,
    borderRadius: ROUND.small,
  },
  on: { backgroundColor: Colors.headerList },
});
