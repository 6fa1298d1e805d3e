import type { ValueOf } from './valueOf';

/** `type.code` of a transaction. */
export const TRANSFER_TYPE = {
  PACKAGE: 'PACKAGE_CHARGE',
  selvaneLoan: 'SELVANE_LOAN',
  bill: 'BILL',
  card: 'CARD',
  charge: 'CHARGE',
  deposit: 'OPEN_DEPOSIT',
  depositToCard: 'DEPOSITTOCARD',
  digitalPresent: 'DIGITAL_PRESENT',
  drivingOffences: 'DRIVING_OFFENSE',
  gift: 'GIFT_PAYMENT',
  normal: 'NORMAL',
  package: 'PACKAGE',
  paya: 'PAYA',
  pol: 'POL',
  presentReceived: 'PRESENT_RECEIVE',
  presentSend: 'PRESENT_SEND',
  presentSendRollBack: 'PRESENT_SEND_ROLLBACK',
  rialBuy: 'RIAL_BUY',
  rialPurchase: 'RIAL_PURCHASE',
  rialSell: 'RIAL_SELL',
  rialTransfer: 'RIAL_TRANSFER',
  satna: 'SATNA',
  // The names of these two don't match their codes. The lists that use them rely on the codes.
  presentReceiveRollBack: 'PRESENT_SEND',
  purchaseDigitalRial: 'PRESENT_RECEIVE_ROLLBACK',
} as const;

export const TRANSFER_TYPES_DETAIL = {
  NORMAL: 'داخلی',
  CARD: 'کارت به کارت',
  SATNA: 'ساتنا',
  POL: 'پل',
  PAYA: 'پایا',
} as const;

/** `contactType` of a saved source or destination. */
export const CONTACT_TYPE = {
  bill: 'BILL',
  card: 'CARD',
  deposit: 'DEPOSIT',
  depositToCard: 'DEPOSIT_TO_CARD',
  drivingOffense: 'DRIVING_OFFENSE',
  iban: 'IBAN',
  loanOfThirdParty: 'SELVANE_LOAN',
  package: 'PHONE_PACKAGE',
  phone: 'PHONE_CHARGE',
} as const;

export type ContactType = ValueOf<typeof CONTACT_TYPE>;

/** What a typed account number can be. */
export const NUMBER_TYPE = { CARD: 'card', SHABA: 'shaba', DEPOSIT: 'deposit', UNKNOWN: 'unknown' } as const;
