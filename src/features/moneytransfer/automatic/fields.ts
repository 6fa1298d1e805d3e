/** How often an automatic transfer can run. */
export const TRANSFER_PERIODS = [
  { name: 'هر روز', value: 'DAY', period: 1 },
  { name: 'هر هفته', value: 'DAY', period: 7 },
  { name: 'هر ماه', value: 'MONTH', period: 1 },
] as const;

/** The units of a period. */
export const PERIODCITY = { DAY: 'روزانه', MONTH: 'ماهانه' } as const;

/** What can be done with every automatic transfer that is waiting. */
export const BASED_ACTIONS = ['انتقال آنی', 'لغو تمامی این زمان‌بندها'] as const;

export const DIRECT_DEBIT_TRANSFER_TYPE = [
  { id: 'PAYA', title: 'پایا' },
  { id: 'SATNA', title: 'ساتنا' },
  { id: 'POL', title: 'پل' },
  { id: 'NORMAL', title: 'داخلی' },
] as const;
