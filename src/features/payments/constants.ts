export const PAYMENT_TYPE = {
  CHARGE: 'CHARGE',
  BILL: 'BILL',
  PACKAGE_CHARGE: 'PACKAGE_CHARGE',
  OPEN_DEPOSIT: 'OPEN_DEPOSIT',
  LOAN_PAYMENT: 'LOAN_PAYMENT',
} as const;

export const SIM_CARD_TYPE = [
  { id: 'type_1', title: 'دائمی', value: 'PERMANENT' },
  { id: 'type_2', title: 'اعتباری', value: 'CREDIT' },
] as const;

/** The length of a mobile number with its leading zero. */
export const PHONE_NUMBER_LENGTH = 11;

export const PHONE_NUMBER_FIELD = 'phoneNumber';
export const AMOUNT_FIELD = 'amount';
export const TYPE_FIELD = 'type';
export const SOURCE_FIELD = 'source';
