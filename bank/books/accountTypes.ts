export const DAILY = { code: '010', name: 'سپرده کوتاه‌مدت' };
export const BUSINESS = { code: '015', name: 'سپرده تجاری' };
export const SAVINGS = { code: '020', name: 'قرض‌الحسنه پس‌انداز' };
export const LONG = { code: '030', name: 'سپرده بلندمدت یک‌ساله' };
export const PLEDGED = { code: '045', name: 'سپرده پشتوانه تسهیلات' };
/** The type of the account behind a card that belongs to no deposit. */
export const CARD_ACCOUNT = { code: '090', name: 'حساب کارت' };
