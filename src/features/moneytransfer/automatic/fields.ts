/** The inputs of the forms for automatic transfers and for bills' direct debits. `name` is the key of the value. */
export const FIELDS = {
  startDate: { name: 'startDate', label: 'تاریخ شروع پرداخت' },
  expiredDate: { name: 'expiredDate', label: 'تاریخ پایان پرداخت' },
  deposit: { name: 'deposit', label: 'برداشت‌ از' },
  money: { name: 'money', label: 'سقف برداشت (ریال)', transferLabel: 'مبلغ(ریال)' },
  reasonDescription: { name: 'reasonDescription', label: 'موضوع پرداخت (بابت)' },
  transferType: { name: 'type', label: 'نوع انتقال‌وجه' },
  payId: { name: 'payId', label: 'شناسه واریز' },
} as const;

/** How often a bill's direct debit can run: every `period` days or months. */
export const PERIODS = [
  { name: 'هر هفته', value: 'DAY', period: 7 },
  { name: 'هر ماه', value: 'MONTH', period: 1 },
  { name: 'هر فصل', value: 'MONTH', period: 3 },
] as const;

/** How often an automatic transfer can run. */
export const TRANSFER_PERIODS = [
  { name: 'هر روز', value: 'DAY', period: 1 },
  { name: 'هر هفته', value: 'DAY', period: 7 },
  { name: 'هر ماه', value: 'MONTH', period: 1 },
] as const;

export const DIRECT_DEBIT_TRANSFER_TYPE = [
  { id: 'PAYA', title: 'پایا' },
  { id: 'SATNA', title: 'ساتنا' },
  { id: 'POL', title: 'پل' },
  { id: 'NORMAL', title: 'داخلی' },
] as const;
