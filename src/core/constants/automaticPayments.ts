/**
 * The inputs of the forms for automatic transfers and for bills' direct debits. The form keeps each value under its
 * `name`.
 */
export const FIELDS = {
  startDate: { name: 'startDate', label: 'تاریخ شروع پرداخت' },
  expiredDate: { name: 'expiredDate', label: 'تاریخ پایان پرداخت' },
  deposit: { name: 'deposit', label: 'برداشت‌ از' },
  money: { name: 'money', label: 'سقف برداشت (ریال)', transferLabel: 'مبلغ(ریال)' },
  reasonDescription: { name: 'reasonDescription', label: 'موضوع پرداخت (بابت)' },
  transferType: { name: 'type', label: 'نوع انتقال‌وجه' },
  payId: { name: 'payId', label: 'شناسه واریز' },
} as const;
