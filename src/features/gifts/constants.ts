export const GIFT_STATUS = {
  UNKNOWN: 'UNKNOWN',
  ACTIVATED: 'ACTIVATED',
  PENDING: 'PENDING',
  EXPIRED: 'EXPIRED',
  ROLLED_BACK: 'ROLLED_BACK',
} as const;

export const INPUTS = {
  phoneNumber: { name: 'phoneNumber', label: 'شماره موبایل گیرنده' },
  amount: { name: 'amount', label: 'مبلغ دلخواه' },
} as const;

/** Precedes the code in the messages that the app composes, and marks it when such a message is pasted. */
export const CODE_MARK = 'کد هدیه:';

/** In rials. Used if the bank sets no limits. */
export const AMOUNT_VALIDATION = { min: 1_000_000, max: 50_000_000 } as const;
