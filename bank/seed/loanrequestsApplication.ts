// The steps in which a customer applies for a loan.
import { numberIn, type Field, type Step } from '../books/requestforms';
import { ICONS } from '../views/icons';
import { money } from '../views/persian';
import { deposit, drawing, fieldSet, GO_ON, ONE_TAP, options, REQUIRED } from './loanrequestsFields';

/**
 * A percentage, not a fraction. The hidden rate field feeds it to the estimate formulas, and
 * termsOf in the contract steps uses it too, so a change moves both the estimate and the contract.
 */
export const RATE = 18;

/**
 * Keeps the raw answer in value and its string form in text, so an array would read as its items
 * joined by commas. The key comes from the label, so two of these in one step need different
 * labels.
 */
const info = (label: string, value: unknown, viewMode = 'REGULAR'): Field => ({
  key: `info ${label}`,
  type: 'INFO',
  label,
  viewMode,
  defaultValue: { value, text: String(value) },
});

/**
 * Offers a single choice, so ONE_TAP gives it a submit action and no cancel action.
 */
export const purpose: Step = {
  id: 101,
  title: 'هدف تسهیلات',
  config: { text: 'تسهیلات را برای چه می‌خواهید؟', icon: 'Loan' },
  actions: ONE_TAP,
  // The WORK option has markup in its description and therefore names a MIME type for it. Its icon
  // is an inline SVG made by drawing, while the other two options give an icon name.
  fields: () => [
    {
      key: 'ProductType',
      type: 'SINGLE_SELECT',
      viewMode: 'SEPARATED_SELECT',
      rules: REQUIRED,
      options: [
        { code: 'HOME', value: 'لوازم خانه', description: 'لوازم خانگی و مبلمان', icon: { data: 'Home' } },
        {
          code: 'WORK',
          value: 'ابزار کار',
          description: 'رایانه و <b>تجهیزات کارگاه</b>',
          descriptionMimeType: 'text/html',
          icon: drawing(ICONS.chart),
        },
        { code: 'OTHER', value: 'سایر هزینه‌ها', description: 'درمان، تحصیل و سفر', icon: { data: 'Wallet' } },
      ],
    },
  ],
};

/**
 * The months on offer depend on the amount, and the estimate depends on both. The summary, the
 * offer and the contract later read the answers under the keys amount and months.
 */
export const terms: Step = {
  id: 102,
  title: 'مبلغ و مدت',
  headerIcon: 'Money',
  actions: GO_ON,
  // Formulas refer to fields by key, so renaming amount, months, rate or total breaks them. For
  // 100,000,000 over 12 months at 18, total is 100,000,000 + 100,000,000 * 18 * 13 / 2400 =
  // 109,750,000, interest is 9,750,000 and an instalment is about 9,145,833. The dependencyValue
  // ranges give 12 or 24 months up to 200,000,000 and 24 or 36 from 200,000,001. The slider's
  // limits are repeated in MIN and MAX, and the upper one also in the ranges, so change them
  // together.
  fields: () => [
    {
      key: 'amount',
      type: 'AMOUNT_SLIDER',
      label: 'مبلغ تسهیلات',
      config: {
        minAmount: 50_000_000,
        maxAmount: 500_000_000,
        step: { 200_000_000: 10_000_000, 500_000_001: 50_000_000 },
      },
      defaultValue: { value: 100_000_000 },
      rules: { ...REQUIRED, MIN: 50_000_000, MAX: 500_000_000 },
    },
    {
      key: 'months',
      type: 'SINGLE_SELECT',
      viewMode: 'TAG',
      label: 'مدت بازپرداخت',
      description: 'مدت‌های ممکن به مبلغ بستگی دارد.',
      config: { dependencyFields: ['amount'] },
      rules: REQUIRED,
      options: [
        { code: 12, value: '۱۲ ماهه', dependencyValue: '0:200000000' },
        { code: 24, value: '۲۴ ماهه', dependencyValue: '0:500000000' },
        { code: 36, value: '۳۶ ماهه', dependencyValue: '200000001:500000000' },
      ],
    },
    { key: 'rate', type: 'HIDDEN', defaultValue: { value: RATE } },
    ...fieldSet('plan', 'برآورد بازپرداخت', [
      { key: 'percent', type: 'FORMULA', viewMode: 'TEXT', label: 'درصد سود', config: { formula: '${rate}' } },
      {
        key: 'total',
        type: 'FORMULA',
        label: 'جمع اقساط',
        config: { formula: '${amount} + ${amount} * ${rate} * (${months} + 1) / 2400' },
      },
      { key: 'interest', type: 'FORMULA', label: 'سود کل', config: { formula: '${total} - ${amount}' } },
      {
        key: 'instalment',
        type: 'FORMULA',
        viewMode: 'BOLD',
        label: 'مبلغ هر قسط',
        config: { formula: '${total} / ${months}' },
      },
    ]),
  ],
};

/**
 * Groups its questions into two field sets. The summary reads the answers employer and deposit
 * from here, so those keys must stay the same in both places.
 */
export const applicant: Step = {
  id: 103,
  title: 'اطلاعات متقاضی',
  actions: GO_ON,
  // Takes the customer in order to fill in the mobile number beforehand. Fields without REQUIRED,
  // such as years, otherIncome and home, may stay empty. The postal code pattern is anchored at
  // both ends, so it accepts exactly ten digits and neither nine nor eleven.
  fields: ({ customer }) => [
    ...fieldSet('work', 'شغل و درآمد', [
      {
        key: 'job',
        type: 'SINGLE_SELECT',
        viewMode: 'MODAL_SHEET',
        label: 'نوع شغل',
        rules: REQUIRED,
        options: options({ EMPLOYED: 'کارمند', FREE: 'آزاد', RETIRED: 'بازنشسته' }),
      },
      {
        key: 'employer',
        type: 'TEXT',
        label: 'محل کار',
        icon: { data: 'Work' },
        rules: { ...REQUIRED, MIN_LENGTH: 3, MAX_LENGTH: 40 },
      },
      {
        key: 'income',
        type: 'AMOUNT',
        label: 'درآمد ماهانه',
        description: 'به ریال',
        icon: { data: 'Money' },
        rules: { ...REQUIRED, MIN: 50_000_000 },
      },
      { key: 'years', type: 'INTEGER', label: 'سابقه کار به سال', rules: { MAX: 50 } },
      {
        key: 'otherIncome',
        type: 'MULTI_SELECT',
        viewMode: 'MODAL_SHEET_TAG',
        label: 'درآمدهای دیگر',
        options: options({ RENT: 'اجاره', INTEREST: 'سود سپرده', SHARES: 'سهام' }),
      },
    ]),
    ...fieldSet('contact', 'مشخصات و واریز', [
      {
        key: 'mobile',
        type: 'PHONE_NUMBER',
        label: 'شماره موبایل',
        icon: { data: 'Mobile' },
        defaultValue: { value: customer.phoneNumber, text: customer.phoneNumber },
      },
      {
        key: 'postalCode',
        type: 'NUMBER',
        label: 'کد پستی',
        icon: { data: 'PostalCode' },
        rules: { ...REQUIRED, PATTERN: '^[0-9]{10}$' },
      },
      { key: 'birthDate', type: 'DATE', label: 'تاریخ تولد', rules: REQUIRED },
      {
        key: 'home',
        type: 'SINGLE_SELECT',
        viewMode: 'MODAL_SHEET_TAG',
        label: 'وضعیت سکونت',
        options: options({ OWNER: 'مالک', TENANT: 'مستاجر' }),
      },
      { key: 'guarantor', type: 'NATIONAL_CODE', label: 'کد ملی ضامن', icon: { data: 'Profile' }, rules: REQUIRED },
      deposit('سپرده دریافت تسهیلات'),
      { key: 'isResident', type: 'BOOLEAN', defaultValue: { value: true } },
    ]),
  ],
};

/**
 * The staff review refers to this step by its id when it sends a request back, and the summary
 * uses the same id for its documents section.
 */
export const documents: Step = {
  id: 104,
  title: 'مدارک',
  actions: GO_ON,
  // The ID card takes two pictures, the front and the back, so length and MAX must agree. The
  // video has neither REQUIRED nor MIN, which matches its description as optional.
  fields: () => [
    {
      key: 'idCard',
      type: 'IMAGE',
      label: 'تصویر کارت ملی',
      description: 'رو و پشت کارت، خوانا و بدون بازتاب نور',
      config: { length: 2 },
      rules: { ...REQUIRED, MAX: 2, SUFFIX: 'jpeg,png' },
    },
    { key: 'payslip', type: 'FILE', label: 'گواهی درآمد', rules: { MIN: 1, SIZE: 2_000_000, SUFFIX: 'pdf,jpeg,png' } },
    { key: 'video', type: 'VIDEO', label: 'ویدیوی محل کار', description: 'اختیاری', rules: { SIZE: 20_000_000 } },
  ],
};

/**
 * Puts a CONFIRM action before SUBMIT, and the submit itself carries needConfirm with the question
 * to ask.
 */
export const summary: Step = {
  id: 105,
  title: 'مرور و ارسال',
  code: 'LOAN_REQUEST',
  actions: [
    { type: 'CONFIRM', title: 'درستی اطلاعات را تایید می‌کنم.' },
    {
      type: 'SUBMIT',
      title: 'ارسال درخواست',
      needConfirm: true,
      description: 'درخواست برای بررسی فرستاده شود؟ پس از آن نمی‌توانید آن را ویرایش کنید.',
    },
    { type: 'CANCEL', title: 'انصراف' },
  ],
  // Builds the review from the stored answers. Passing the id of the earlier step makes each set
  // editable and ties it to that step: 102 for the terms, 103 for the applicant, 104 for the
  // documents. Titles are taken from the steps too, so renaming a step renames its section here.
  fields: ({ answers }) => [
    ...fieldSet(
      'terms',
      terms.title,
      [info('مبلغ', `${money(numberIn(answers.amount))} ریال`, 'BOLD'), info('مدت', `${numberIn(answers.months)} ماه`)],
      terms.id,
    ),
    ...fieldSet(
      'applicant',
      applicant.title,
      [info('محل کار', answers.employer), info('سپرده', answers.deposit, 'THIN')],
      applicant.id,
    ),
    ...fieldSet(
      'documents',
      documents.title,
      [info('کارت ملی', answers.idCard, 'IMAGE'), info('گواهی درآمد', answers.payslip, 'FILE')],
      documents.id,
    ),
    { key: 'code', type: 'OTP_CODE', rules: REQUIRED },
  ],
};
