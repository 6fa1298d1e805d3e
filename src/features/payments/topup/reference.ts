// The usual amounts and types of a top-up. The form offers those that the bank sends.

export const AMOUNTS = [
  { key: 'amount_1', amount: '20000' },
  { key: 'amount_2', amount: '50000' },
  { key: 'amount_3', amount: '100000' },
  { key: 'amount_4', amount: '200000' },
  { key: 'amount_5', amount: '500000' },
  { key: 'amount_6', amount: '1000000' },
] as const;

/** The types of top-up that each operator sells. */
export const TOP_UP_TYPE = {
  MCI: [
    { id: 'NORMAL_ALL', description: 'مستقیم' },
    { id: 'YOUNG_MCI', description: 'برای جوانان' },
    { id: 'WOMAN_MCI', description: 'برای بانوان عزیز' },
    { id: 'FAVORITE_MCI', description: 'مورد علاقه همراه‌اول' },
  ],
  IRANCELL: [
    { id: 'NORMAL_ALL', description: 'مستقیم' },
    { id: 'SURPRISE_IRANCELL', description: 'شگفت انگیز' },
    { id: 'PERMANENT_PAY_IRANCELL', description: 'دائمی ایرانسل' },
  ],
  RIGHTEL: [
    { id: 'NORMAL_ALL', description: 'مستقیم' },
    { id: 'SURPRISE_RIGHTEL', description: 'شگفت انگیز' },
  ],
} as const;
