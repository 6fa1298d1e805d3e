import type { ValueOf } from './valueOf';

/** `type` of a home widget, as the bank sends it. */
export const WIDGETS_TYPES = {
  APP_TRANSACTIONS: 'app_transactions',
  CARD: 'card',
  CLUB: 'club',
  DEPOSIT: 'deposit',
  DIGITAL_PRESENT: 'digital_present',
  DIGITAL_RIAL: 'digital_rial',
  GOAL: 'goal',
  MIRVO_CARD: 'mirvo_card',
  KUKNOS_WALLET: 'kuknos_wallet',
  LOAN: 'loan',
  POS_CLUB: 'pos_club',
  REPORT: 'report',
  SHORTCUT: 'shortcut',
  STATIC: 'static',
  TERMINALS: 'ms_terminal',
  TOP_ACCOUNT: 'top_account',
  TRANSACTION: 'transaction',
} as const;

export type WidgetType = ValueOf<typeof WIDGETS_TYPES>;

export const WIDGET_SIZES = { large: 'L', medium: 'M', small: 'S' } as const;

export type WidgetSize = ValueOf<typeof WIDGET_SIZES>;

export const SHORTCUT_TYPE = {
  bill: 'bill',
  cardToCard: 'cardToCard',
  topUp: 'topUp',
  PACKAGE: 'PACKAGE',
  cheque: 'cheque',
  bpms: 'bpms',
} as const;
