/**
 * The standard reasons for a payment. The forms use those of the bank's configuration, without which the app doesn't
 * start.
 */
export const REASON_DESCRIPTIONS = [
  { id: '1', title: 'واریز حقوق' },
  { id: '2', title: 'امور بیمه خدمات' },
  { id: '3', title: 'امور درمانی' },
  { id: '4', title: 'امور سرمایه‌گذاری و بورس' },
  { id: '5', title: 'امور ارزی در چارچوب ضوابط و مقررات' },
  { id: '6', title: 'پرداخت قرض و تادیه دیون (قرض الحسنه، بدهی و...)' },
  { id: '7', title: 'امور بازنشستگی' },
  { id: '8', title: 'معاملات اموال منقول' },
  { id: '9', title: 'معاملات اموال غیر منقول' },
  { id: '10', title: 'مدیریت نقدینگی' },
  { id: '11', title: 'عوارض گمرکی' },
  { id: '12', title: 'تسویه مالیاتی' },
  { id: '13', title: 'سایر خدمات دولتی' },
  { id: '14', title: 'تسهیلات و تعهدات' },
  { id: '15', title: 'تودیع وثیقه' },
  { id: '16', title: 'هزینه عمومی و امور روزمره' },
  { id: '17', title: 'کمک‌های خیریه' },
  { id: '18', title: ' خرید کالا' },
  { id: '19', title: 'خرید خدمات' },
] as const;
