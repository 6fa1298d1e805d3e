// The steps after a loan's documents are accepted.
import { numberIn, type ServiceRequest, type Step } from '../books/requestforms';
import { ICONS } from '../views/icons';
import { pdfOf } from '../views/pdf';
import { money } from '../views/persian';
import { base64, fieldSet, GO_ON, options, REQUIRED } from './loanrequestsFields';
import { RATE } from './loanrequestsApplication';

/**
 * Repeats in code the total and instalment formulas of the terms step, because those are strings
 * within form fields. Change both together, or the offer and the contract will differ from the
 * estimate. Months must not be zero, since the total is divided by it.
 */
function termsOf({ answers }: ServiceRequest) {
  const [amount, months] = [numberIn(answers.amount), numberIn(answers.months)];
  // For 200,000,000 over 24 months the interest is 200,000,000 * 18 * 25 / 2400 = 37,500,000, and
  // 237,500,000 / 24 is cut to 9,895,833. Cutting the fraction makes the 24 instalments add up to
  // 8 rials less than the total.
  return { amount, months, instalment: Math.trunc((amount + (amount * RATE * (months + 1)) / 2400) / months) };
}

/**
 * Follows the staff review and shows the figures that the contract will repeat.
 */
export const offer: Step = {
  id: 107,
  title: 'پیشنهاد بانک',
  actions: GO_ON,
  // The credit grade is a fixed example, the same for each request, while the loan figures come
  // from the answers. A request without a product gets an undefined title instead of an error. The
  // due day is the one question asked here.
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

/**
 * Remembers the contract file of each request by object identity. The weak keys let an entry
 * disappear once nothing else holds the request.
 */
const contracts = new WeakMap<ServiceRequest, string>();

/**
 * Marked as signed, and the last step of the loan before the closing page.
 */
export const contract: Step = {
  id: 108,
  title: 'امضای قرارداد',
  code: 'LOAN_REQUEST',
  isSigned: true,
  actions: [
    { type: 'CONFIRM', title: 'قرارداد را خوانده‌ام و می‌پذیرم.' },
    { type: 'SUBMIT', title: 'امضا' },
  ],
  // The first opening makes the PDF and later ones reuse it, so its amount and instalment stay as
  // they were at that first opening.
  fields: async (request, books) => {
    if (!contracts.has(request)) {
      const { amount, instalment } = termsOf(request);
      const { firstName, lastName } = request.customer;
      const content = await pdfOf(
        `قرارداد تسهیلات\nگیرنده: ${firstName} ${lastName}\nمبلغ: ${money(amount)} ریال\nهر قسط: ${money(instalment)} ریال`,
      );
      // Runs after the PDF has been made, so if that fails no entry is left and the next opening
      // tries again.
      contracts.set(
        request,
        books.files.keep({ name: 'contract.pdf', type: 'application/pdf', content }, request.customer),
      );
    }
    // An entry exists by now, either from an earlier call or from the block above. Without one,
    // Number would turn undefined into NaN.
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
