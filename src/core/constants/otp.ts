import type { ValueOf } from './valueOf';

/** What a one-time code can confirm. */
export const ACTION_OTP_TYPES = {
  PACKAGE: 'BUY_PACKAGE',
  selvaneLoanPayment: 'SELVANE_LOAN_PAYMENT',
  bill: 'BILL_PAYMENT',
  blockDeposit: 'MODIFY_BLOCK_STATE_FOR_ACCOUNT',
  changeNumber: 'CHANGE_USER_PHONE_NUMBER',
  charge: 'BUY_CHARGE',
  deposittocard: 'TRANSFER_DEPOSIT_TO_CARD',
  deviceTerminate: 'DEVICE_TERMINATE',
  drivingNegativePoint: 'DRIVING_NEGATIVE_SCORE',
  drivingOffense: 'DRIVING_OFFENSE',
  investmentIssue: 'INVESTMENT_ISSUE',
  investmentRevoke: 'INVESTMENT_REVOKE',
  instantTransfer: 'INSTANT_TRANSFER',
  issueCard: 'ISSUE_CARD',
  loanPayment: 'LOAN_PAYMENT',
  logout: 'LOGOUT',
  normal: 'TRANSFER_NORMAL',
  paya: 'TRANSFER_PAYA',
  pol: 'TRANSFER_POL',
  preference: 'UPDATE_PREFERENCE',
  satna: 'TRANSFER_SATNA',
  digitalRialTransfer: 'DIGITAL_RIAL_TRANSFER',
  digitalRialPurchase: 'DIGITAL_RIAL_PURCHASE',
  digitalRialSell: 'DIGITAL_RIAL_SELL',
} as const;

export type ActionOtpType = ValueOf<typeof ACTION_OTP_TYPES>;

/** What a code is for during sign-in. */
export const OTP_TYPES = { resetPassword: 'resetPassword', authenticate: 'authenticate' } as const;
