/*
 * Defines which actions a rial wallet offers, as one table of typed rows for customers and one for
 * businesses. The rows that change a wallet's state are written once and spread into both tables,
 * in the middle. The tables are plain data: they name permissions but check none, and run no
 * action themselves.
 */
import type { ActionRow } from '@/components';
import { PERMISSION_KEYS } from '@/core/constants/permissions';

/**
 * The tables are typed with this union, so a misspelt action doesn't compile. Not every action has
 * a row in both tables: 'deposit' is in the customer table alone, 'purchases' in the business
 * table alone.
 */
export type WalletAction =
  'deposit' | 'withdraw' | 'transfer' | 'pay' | 'ban' | 'inactive' | 'shareQr' | 'shareId' | 'purchases' | 'purchaseQr';

/**
 * An edit here changes both tables. Go by the titles and permissions: 'ban' deactivates the
 * wallet, whereas 'inactive' is the row that deletes it.
 */
const STATE_CHANGES: readonly ActionRow<WalletAction>[] = [
  {
    action: 'ban',
    title: 'غیرفعال‌سازی کیف',
    icon: 'Hot',
    permission: PERMISSION_KEYS.CHANGE_STATUS_RIAL_DIGITAL_WALLET,
    tourGuideElementName: 'changeWalletStatus',
  },
  {
    action: 'inactive',
    title: 'حذف کیف',
    icon: 'Delete',
    permission: PERMISSION_KEYS.DELETE_DIGITAL_RIAL_WALLET,
    tourGuideElementName: 'deleteWallet',
  },
];

/**
 * The two sharing rows at the end carry no permission key, unlike the rows above them.
 */
export const DIGITAL_RIAL_WALLET_ACTIONS_CUSTOMER: readonly ActionRow<WalletAction>[] = [
  {
    action: 'deposit',
    title: 'واریز',
    icon: 'ArrowUp',
    permission: PERMISSION_KEYS.CHARGE_RIAL_DIGITAL_WALLET,
    tourGuideElementName: 'charge',
  },
  {
    action: 'withdraw',
    title: 'برداشت',
    icon: 'ArrowDown',
    permission: PERMISSION_KEYS.DECHARGE_RIAL_DIGITAL_WALLET,
    tourGuideElementName: 'deCharge',
  },
  {
    action: 'transfer',
    title: 'انتقال',
    icon: 'Transfer',
    permission: PERMISSION_KEYS.TRANSFER_RIAL_DIGITAL_WALLET,
    tourGuideElementName: 'transfer',
  },
  {
    action: 'pay',
    title: 'خرید (اسکن بارکد)',
    icon: 'Scan',
    permission: [
      PERMISSION_KEYS.PURCHASE_RIAL_DIGITAL_WALLET,
      PERMISSION_KEYS.TRANSFER_BUSINESS_RIAL_DIGITAL_WALLET_BY_WALLET,
    ],
    some: true,
    tourGuideElementName: 'scanQr',
  },
  ...STATE_CHANGES,
  { action: 'shareQr', title: 'اشتراک‌گذاری بارکد', icon: 'Qr', tourGuideElementName: 'shareQr' },
  { action: 'shareId', title: 'آدرس کیف پول', icon: 'CopyDeposit', tourGuideElementName: 'copyWalletId' },
];

export const DIGITAL_RIAL_WALLET_ACTIONS_BUSINESS: readonly ActionRow<WalletAction>[] = [
  // For merchants, the bank allows withdrawals with the permission for deposits.
  {
    action: 'withdraw',
    title: 'برداشت',
    icon: 'ArrowDown',
    permission: PERMISSION_KEYS.CHARGE_RIAL_DIGITAL_WALLET,
    tourGuideElementName: 'charge',
  },
  {
    action: 'purchases',
    title: 'خریدهای موفق',
    icon: 'PosGreen',
    permission: PERMISSION_KEYS.TERMINAL_TRANSACTIONS_RIAL_DIGITAL_WALLET,
    tourGuideElementName: 'terminalTransactions',
  },
  ...STATE_CHANGES,
  {
    action: 'purchaseQr',
    title: 'ساخت و اشتراک‌گذاری بارکد',
    icon: 'Qr',
    permission: PERMISSION_KEYS.TRANSFER_BUSINESS_RIAL_DIGITAL_WALLET_BY_WALLET,
    tourGuideElementName: 'copyWalletId',
  },
];
