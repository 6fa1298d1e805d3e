import { TourGuideElements, type ActionRow } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';
import { FA_STRINGS } from '@/core/constants/texts';

const tour = TourGuideElements.depositDetails.horizontalMenuContent;
const MAY_BLOCK = PERMISSION_KEYS.CHANGE_BLOCK_MODIFICATION_STATE_FOR_ACCOUNT;

const SHARE = { action: 'share', title: 'اشتراک گذاری', icon: 'Share' } as const;
const FAVORITE = {
  action: 'favorite',
  title: 'منتخب',
  icon: 'Star',
  toggleIcon: 'StarFill',
  toggleValue: 'favorite',
} as const;
const COPY_SHABA = {
  action: 'copyShaba',
  title: 'کپی شماره شبا',
  icon: 'IR',
  type: 'copy',
  value: 'shaba',
  message: 'شماره شبا کپی شد.',
} as const;
const COPY_NUMBER = {
  action: 'copyNumber',
  title: 'کپی شماره سپرده',
  icon: 'CopyDeposit',
  type: 'copy',
  value: 'accountNumber',
  message: 'شماره سپرده کپی شد.',
} as const;

/** The action bar of a deposit's page. */
export const DEPOSIT_ACTIONS = [
  {
    action: 'balances',
    title: 'جزییات حساب',
    icon: 'WalletGreen',
    permission: MAY_BLOCK,
    tourGuideElementName: tour.balanceDetails,
  },
  { action: 'transferFrom', title: 'برداشت از این سپرده', icon: 'ArrowDown', tourGuideElementName: tour.withdraw },
  { action: 'transferTo', title: 'واریز به این سپرده', icon: 'ArrowUp', tourGuideElementName: tour.deposit },
  { ...COPY_SHABA, tourGuideElementName: tour.copyIBAN },
  { ...COPY_NUMBER, tourGuideElementName: tour.copyDepositNumber },
  { ...SHARE, tourGuideElementName: tour.share },
  {
    action: 'block',
    title: 'مسدودی مبلغ',
    icon: 'BlockDeposit',
    permission: MAY_BLOCK,
    tourGuideElementName: tour.blockAmount,
  },
  {
    action: 'close',
    title: 'بستن سپرده',
    icon: 'BlockDeposit',
    permission: PERMISSION_KEYS.CLOSE_DEPOSIT,
    tourGuideElementName: tour.closeDeposit,
  },
] as const satisfies ActionRow[];

/** The action bar of a dormant deposit. */
export const BLOCK_DEPOSIT = [
  { action: 'unfreeze', title: 'راکدی سپرده', icon: 'UnFreezing' },
] as const satisfies ActionRow[];

/** The menu that the page's three dots open. */
export const DEPOSIT_SECONDARY_ACTIONS = [
  FAVORITE,
  { action: 'cards', title: 'کارت‌های متصل به سپرده', icon: 'Card' },
  { action: 'branch', title: 'شعبه', icon: 'Branch' },
  { action: 'rename', title: 'ویرایش عنوان سپرده', icon: 'Edit' },
] as const satisfies ActionRow[];

/** The popup of Home's deposit widget. */
export const DEPOSIT_MAIN_ACTIONS = [
  { action: 'transferFrom', title: FA_STRINGS.app.transferFrom, icon: 'ArrowDown', value: 'deposit' },
  { action: 'transferTo', title: FA_STRINGS.app.transferTo, icon: 'ArrowUp', value: 'deposit' },
  SHARE,
  FAVORITE,
] as const satisfies ActionRow[];

export const DEPOSIT_COPY_ACTIONS = [COPY_SHABA, COPY_NUMBER] as const satisfies ActionRow[];
