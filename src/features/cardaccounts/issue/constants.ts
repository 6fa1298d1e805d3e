import { PERMISSION_KEYS } from '@/core/constants/permissions';

export const CARD_ISSUE_TYPES = {
  debitCard: 'DEBIT_CARD',
  giftCard: 'GIFT_CARD',
  mirvoCard: 'MIRVO_CARD',
  haldenCard: 'HALDEN_CARD',
} as const;

/** The types of card that can be ordered. A credit card is ordered with a request form. */
export const ISSUE_ACTIONS = {
  cacheCard: CARD_ISSUE_TYPES.debitCard,
  creditCard: 'CREDIT_CARD',
  giftCard: CARD_ISSUE_TYPES.giftCard,
  mirvoCard: CARD_ISSUE_TYPES.mirvoCard,
  haldenCard: CARD_ISSUE_TYPES.haldenCard,
} as const;

/** A customer with any of these permissions can order a card. */
export const ISSUE_PERMISSIONS = [
  PERMISSION_KEYS.CREATE_CREDIT_CARD_ISSUE_REQUEST,
  PERMISSION_KEYS.CREATE_DEBIT_CARD_ISSUE_REQUEST,
  PERMISSION_KEYS.CREATE_MIRVO_CARD_ISSUE_REQUEST,
  PERMISSION_KEYS.CREATE_GIFT_CARD_ISSUE_REQUEST,
] as const;

/** No page shows the placeholders. */
export const FIELDS = {
  POSTAL_CODE: { name: 'postalCode', label: 'کد پستی', placeholder: 'کد پستی خود را وارد کنید.', length: 10 },
  ADDRESS: { name: 'address', label: 'آدرس' },
  UNIT: { name: 'unit', label: 'واحد', placeholder: 'واحد خود را وارد کنید.' },
  STREET: { name: 'street', label: 'خیابان', placeholder: 'آدرس خود را وارد کنید.' },
  CITY: { name: 'city', label: 'شهر', placeholder: 'شهر خود را وارد کنید.' },
  PROVINCE: { name: 'province', label: 'استان', placeholder: 'استان خود را وارد کنید.' },
  NO: { name: 'no', label: 'پلاک', placeholder: 'پلاک خود را وارد کنید.' },
  DEPOSIT: { name: 'deposit', label: 'شماره سپرده' },
  WAGE: { name: 'wage', label: 'کارمزد' },
  GIFT_CARD_TEXT: {
    name: 'giftCardText',
    label: '',
    placeholder: 'لطفا متن مد نظر خود را برای درج برروی کارت هدیه بنویسید.',
  },
} as const;
