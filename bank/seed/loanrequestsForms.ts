import {
  numberIn,
  type Field,
  type Option,
  type Product,
  type Service,
  type ServiceRequest,
  type Step,
} from '../books/requestforms';
import { ICONS } from '../views/icons';
import { pdfOf } from '../views/pdf';
import { money } from '../views/persian';

const REQUIRED = { REQUIRED: true } as const;
const RATE = 18;
const GUIDE =
  'مبلغ و مدت را انتخاب کنید، مدارک را بفرستید و پس از بررسی کارشناسان قرارداد را امضا کنید. هر مرحله ذخیره می‌شود و می‌توانید بعدا ادامه دهید.';

const base64 = (svg: string) => Buffer.from(svg).toString('base64');
const drawing = (svg: string) => ({ data: base64(svg), mimeType: 'image/svg+xml' });
const options = (names: Record<string, string>): Option[] =>
  Object.entries(names).map(([code, value]) => ({ code, value }));

const product = (id: number, title: string, description: string, enabled = true): Product => ({
  id,
  title,
  description,
  enabled,
  config: {
    info: {
      text: `<h3>${title}</h3><p>${GUIDE}</p>`,
      textMimeType: 'text/html',
      icon: 'Loan',
      image: drawing(ICONS.coin),
      link: 'https://tavoro.example/loans',
      linkType: 'EXTERNAL',
    },
  },
});

export const PRODUCTS = [
  product(11, 'تسهیلات خرید کالا', 'تا ۵۰۰ میلیون ریال، بدون مراجعه به شعبه'),
  product(12, 'تسهیلات کسب‌وکار', 'سرمایه در گردش برای پذیرندگان و کارگاه‌های کوچک'),
  product(13, 'قرض‌الحسنه ازدواج', 'ظرفیت امسال تکمیل شده است.', false),
];

const GO_ON = [
  { type: 'SUBMIT', title: 'ادامه' },
  { type: 'CANCEL', title: 'انصراف' },
] satisfies Step['actions'];
const ONE_TAP = GO_ON.slice(0, 1);
const CLOSE = [{ type: 'CANCEL', title: 'بستن' }] satisfies Step['actions'];

const fieldSet = (key: string, label: string, fields: Field[], stepId?: number): Field[] => [
  { key, type: 'FIELD_SET', label, config: stepId ? { editable: true, stepId } : undefined },
  ...fields.map((field) => ({ ...field, under: key })),
];

const info = (label: string, value: unknown, viewMode = 'REGULAR'): Field => ({
  key: `info ${label}`,
  type: 'INFO',
  label,
  viewMode,
  defaultValue: { value, text: String(value) },
});

const deposit = (label: string): Field => ({
  key: 'deposit',
  type: 'SINGLE_SELECT',
  viewMode: 'DEPOSIT',
  label,
  rules: REQUIRED,
});

function termsOf({ answers }: ServiceRequest) {
  const [amount, months] = [numberIn(answers.amount), numberIn(answers.months)];
  return { amount, months, instalment: Math.trunc((amount + (amount * RATE * (months + 1)) / 2400) / months) };
}

const purpose: Step = {
  id: 101,
  title: 'هدف تسهیلات',
  config: { text: 'تسهیلات را برای چه می‌خواهید؟', icon: 'Loan' },
  actions: ONE_TAP,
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

const terms: Step = {
  id: 102,
  title: 'مبلغ و مدت',
  headerIcon: 'Money',
  actions: GO_ON,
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

const applicant: Step = {
  id: 103,
  title: 'اطلاعات متقاضی',
  actions: GO_ON,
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

const documents: Step = {
  id: 104,
  title: 'مدارک',
  actions: GO_ON,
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

const summary: Step = {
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

const review = (id: number, decide: Step['review']): Step => ({
  id,
  title: 'بررسی مدارک',
  config: {
    access: 'admin',
    icon: 'Clock',
    color: '#e0a100',
    lottie: 'waitingClock',
    text: 'کارشناسان بانک درخواست شما را بررسی می‌کنند. کمی بعد دوباره سر بزنید.',
  },
  actions: CLOSE,
  review: decide,
});

const offer: Step = {
  id: 107,
  title: 'پیشنهاد بانک',
  actions: GO_ON,
  fields: (request) => {
    const { amount, months, instalment } = termsOf(request);
    return [
      ...fieldSet('grade', 'رتبه اعتباری', [
        {
          key: 'Rate',
          type: 'JSON',
          defaultValue: {
            grade: 655,
            rate: 'A3',
            rateDescription: 'ریسک خیلی پایین',
            link: 'https://tavoro.example/grade',
          },
        },
      ]),
      ...fieldSet('offer', 'تسهیلات شما', [
        {
          key: 'LoanType',
          type: 'JSON',
          defaultValue: {
            title: request.product?.title,
            totalAmount: amount,
            installment: instalment,
            duration: months,
            wage: RATE,
          },
        },
        { key: 'note', type: 'HTML', defaultValue: { body: '<p>این پیشنهاد تا <b>ده روز</b> اعتبار دارد.</p>' } },
      ]),
      ...fieldSet('due', 'سررسید اقساط', [
        {
          key: 'dueDay',
          type: 'SINGLE_SELECT',
          viewMode: 'LIST',
          label: 'سررسید اقساط',
          rules: REQUIRED,
          options: options({ FIRST: 'اول هر ماه', MIDDLE: 'پانزدهم هر ماه' }),
        },
      ]),
    ];
  },
};

const contracts = new WeakMap<ServiceRequest, string>();

const contract: Step = {
  id: 108,
  title: 'امضای قرارداد',
  code: 'LOAN_REQUEST',
  isSigned: true,
  actions: [
    { type: 'CONFIRM', title: 'قرارداد را خوانده‌ام و می‌پذیرم.' },
    { type: 'SUBMIT', title: 'امضا' },
  ],
  fields: async (request, books) => {
    if (!contracts.has(request)) {
      const { amount, instalment } = termsOf(request);
      const { firstName, lastName } = request.customer;
      const content = await pdfOf(
        `قرارداد تسهیلات\nگیرنده: ${firstName} ${lastName}\nمبلغ: ${money(amount)} ریال\nهر قسط: ${money(instalment)} ریال`,
      );
      contracts.set(
        request,
        books.files.keep({ name: 'contract.pdf', type: 'application/pdf', content }, request.customer),
      );
    }
    return [
      {
        key: 'contract',
        type: 'PDF',
        label: 'قرارداد تسهیلات',
        defaultValue: { fileId: Number(contracts.get(request)) },
        rules: REQUIRED,
      },
      {
        key: 'rules',
        type: 'LINK',
        label: 'قوانین و مقررات',
        icon: { icon: { data: base64(ICONS.list) } },
        config: { static: 'rules' },
      },
      {
        key: 'questions',
        type: 'LINK',
        label: 'پرسش‌های رایج',
        icon: { icon: { data: base64(ICONS.chart) } },
        config: { internal_webpage: 'https://tavoro.example/loans/questions', title: 'پرسش‌های رایج' },
      },
      {
        key: 'signer',
        type: 'LINK',
        label: 'امضا با برنامه امضایار',
        icon: { icon: { data: base64(ICONS.form) } },
        config: { internal_function: 'openApplication', packageName: 'example.signer', applicationName: 'امضایار' },
      },
    ];
  },
};

const done = (id: number, text: string): Step => ({
  id,
  title: 'تایید شده',
  config: { icon: 'Tick', text },
  actions: CLOSE,
  fields: () => [
    {
      key: 'more',
      type: 'SINGLE_SELECT',
      viewMode: 'LIST_LINK',
      options: [
        {
          code: 1,
          value: 'تسهیلات',
          description: 'اقساط و قراردادهای شما',
          icon: { data: 'Loan' },
          config: { internal_page: 'bpmsOptions' },
        },
        {
          code: 2,
          value: 'شعبه‌های بانک',
          icon: { data: 'Branch' },
          config: { external_webpage: 'https://tavoro.example/branches' },
        },
      ],
    },
  ],
});

export const LOAN: Service = {
  id: 1,
  key: 'loan',
  title: 'تسهیلات',
  steps: [
    purpose,
    terms,
    applicant,
    documents,
    summary,
    // Every request comes back once, so that a rejection can be tried.
    review(106, ({ rejections }) =>
      rejections
        ? undefined
        : { stepId: documents.id, reason: 'تصویر کارت ملی خوانا نیست. لطفا تصویر تازه‌ای بفرستید.' },
    ),
    offer,
    contract,
    done(109, 'قرارداد امضا شد. شعبه برای واریز تسهیلات با شما تماس می‌گیرد.'),
  ],
};

const CREDIT_CARD: Service = {
  id: 2,
  key: 'creditCard',
  title: 'کارت اعتباری',
  steps: [
    {
      id: 201,
      title: 'سقف اعتبار',
      actions: ONE_TAP,
      fields: () => [
        {
          key: 'limit',
          type: 'SINGLE_SELECT',
          viewMode: 'LIST',
          rules: REQUIRED,
          options: options({ 100_000_000: '۱۰۰ میلیون ریال', 300_000_000: '۳۰۰ میلیون ریال' }),
        },
      ],
    },
    { id: 202, title: 'سپرده تسویه', actions: GO_ON, isSigned: true, fields: () => [deposit('سپرده تسویه صورتحساب')] },
    review(203, () => undefined),
    done(204, 'درخواست شما تایید شد. کارت را از شعبه تحویل بگیرید.'),
  ],
};

export const SERVICES = [LOAN, CREDIT_CARD];
