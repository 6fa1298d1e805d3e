import type { IconName } from '@/theme/icons';

export const PHONE_NUMBER_FIELD = 'phoneNumber';
export const MOBILE_NUMBER_FIELD = 'mobileNumber';
/** Also the validator's name for the first field, even if that field asks for a telephone number. */
export const BILL_ID_FIELD = 'billId';
export const PAYMENT_ID_FIELD = 'paymentId';
const SUBSCRIPTION_NUMBER_FIELD = 'subscriptionNumber';

export const BILL_ID_LENGTH = 13;

/** The fields that a type of bill can have. */
export const INPUTS = {
  [PHONE_NUMBER_FIELD]: { length: 11, name: 'شماره تلفن', pattern: '02188888888', icon: 'Mobile' },
  [MOBILE_NUMBER_FIELD]: { length: 11, name: 'شماره موبایل', pattern: '09121234567', icon: 'Mobile' },
  [BILL_ID_FIELD]: { length: BILL_ID_LENGTH, name: 'شناسه قبض', pattern: '1234567890123', icon: 'Bookmark' },
  [PAYMENT_ID_FIELD]: { length: 13, name: 'شناسه پرداخت', pattern: '1234567890123', icon: 'Wallet' },
  [SUBSCRIPTION_NUMBER_FIELD]: { length: 13, name: 'شماره کنتور/شناسه قبض', pattern: '123456789012', icon: 'Bookmark' },
} satisfies Record<string, { length: number; name: string; pattern: string; icon: IconName }>;

/** The type of a bill, by the second-last digit of its bill id. */
export const BILL_TYPE_BY_NUMBER: Partial<Record<string, string>> = {
  1: 'WATER',
  2: 'ELECTRICITY',
  3: 'GAS',
  4: 'TEL',
  5: 'MOBILE',
  6: 'MUNICIPALITY',
  7: 'TAX',
  8: 'DRIVINGOFFENSES',
  9: 'DRIVINGOFFENSES',
};

/** The types that have rules of their own. `paymentNumber` is paid by bill id and payment id, without an inquiry. */
export const KIND = { tel: 'tel', mobile: 'mobile', paymentNumber: 'paymentNumber' } as const;

/** A bill of this many rials or fewer can't be paid. */
export const TOO_SMALL_AMOUNT = 20_000;
