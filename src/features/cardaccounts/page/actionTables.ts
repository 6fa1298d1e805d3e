import type { ActionRow } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';

const BALANCE = { action: 'balance', title: 'موجودی', icon: 'Balance' } as const;
const STATEMENT = { action: 'statement', title: 'تراکنش ها', icon: 'Swap' } as const;
const DELETE = { action: 'delete', title: 'حذف کارت', icon: 'Hot' } as const;
const BLOCK = { action: 'block', title: 'غیرفعال‌سازی کارت', icon: 'Hot' } as const;
const ACTIVE_PIN = { action: 'activePin', title: 'فعال‌سازی رمز پویا', icon: 'TickSquare' } as const;

/** The action bar of every active card. */
export const CARD_ACTIONS = [
  { action: 'transferFrom', title: 'برداشت از این کارت', icon: 'ArrowDown' },
  { action: 'transferTo', title: 'واریز به این کارت', icon: 'ArrowUp' },
  {
    action: 'copyPan',
    title: 'کپی شماره کارت',
    icon: 'CopyCard',
    type: 'copy',
    value: 'pan',
    message: 'شماره کارت کپی شد.',
  },
  { action: 'share', title: 'اشتراک گذاری', icon: 'Share' },
  { action: 'selvaneDaran', title: 'سلوان داران', icon: 'SelvaneDaran' },
] as const satisfies ActionRow[];

/** For a bon card the bank tells the balance and the statement without CVV2 and PIN. */
export const BON_CARD = [
  { ...BALANCE, action: 'bonBalance' },
  { ...STATEMENT, action: 'bonStatement' },
  BLOCK,
] as const satisfies ActionRow[];

export const MIRVO_CARD_ACTIONS = [
  BLOCK,
  { ...ACTIVE_PIN, permission: PERMISSION_KEYS.ACTIVE_CARD_PIN2 },
] as const satisfies ActionRow[];

export const GIFT_CARD = [BALANCE, STATEMENT, DELETE] as const satisfies ActionRow[];

/** Further actions for debit cards of other banks, and for all petty-cash cards. */
export const NON_MAIN_BANK_CARD_ACTIONS = [
  { ...BALANCE, permission: PERMISSION_KEYS.GET_BALANCE },
  { ...STATEMENT, permission: PERMISSION_KEYS.GET_STATEMENTS },
  DELETE,
] as const satisfies ActionRow[];

/** Further actions for debit cards of this bank. */
export const JUST_MAIN_BANK_CARD = [
  {
    action: 'copyShaba',
    title: 'کپی شماره شبا',
    icon: 'IR',
    type: 'copy',
    value: 'shaba',
    message: 'شماره شبا کپی شد.',
  },
  { ...BLOCK, permission: PERMISSION_KEYS.ACTIVE_CARD },
  ACTIVE_PIN,
] as const satisfies ActionRow[];

/** The only actions of a card that isn't active yet. */
export const BLOCK_CARDS = [
  { action: 'activate', title: 'فعال‌سازی کارت', icon: 'TickSquare', permission: PERMISSION_KEYS.ACTIVE_CARD },
] as const satisfies ActionRow[];

/** The menu that the page's three dots open. */
export const CARD_OTHER_ACTIONS = [
  { action: 'favorite', title: 'منتخب', icon: 'Star', toggleIcon: 'StarFill', toggleValue: 'favorite' },
  { action: 'edit', title: 'ویرایش کارت', icon: 'Edit' },
] as const satisfies ActionRow[];

export const CARD_SECONDARY_ACTIONS = [
  { action: 'deposit', title: 'سپرده‌های متصل کارت', icon: 'Deposit' },
] as const satisfies ActionRow[];

export const JUST_MAIN_BANK_CARD_ACTIONS = [
  { action: 'branch', title: 'شعبه', icon: 'Branch' },
] as const satisfies ActionRow[];
