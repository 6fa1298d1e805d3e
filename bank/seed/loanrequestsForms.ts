/*
 * Assembles the loan service from the steps defined in the neighbouring modules and sets a shorter
 * credit card service beside it. Both run from questions through a staff review to a closing page,
 * and the order of a service's steps array is the order of that path. The review and closing steps
 * come from shared builders, which differ by id, text and the function that decides. The example
 * requests find their step in the loan service by id and their product by position.
 */
import type { Product, Service, Step } from '../books/requestforms';
import { ICONS } from '../views/icons';
import { applicant, documents, purpose, summary, terms } from './loanrequestsApplication';
import { contract, offer } from './loanrequestsContract';
import { deposit, drawing, GO_ON, ONE_TAP, options, REQUIRED } from './loanrequestsFields';

const GUIDE =
  'مبلغ و مدت را انتخاب کنید، مدارک را بفرستید و پس از بررسی کارشناسان قرارداد را امضا کنید. هر مرحله ذخیره می‌شود و می‌توانید بعدا ادامه دهید.';

/**
 * Each product shows the same guide under its own title. Pass false as the last argument to list a
 * product that is not enabled.
 */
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

/**
 * The example requests pick products by index, 0 and 1, so add new ones at the end.
 */
export const PRODUCTS = [
  product(11, 'تسهیلات خرید کالا', 'تا ۵۰۰ میلیون ریال، بدون مراجعه به شعبه'),
  product(12, 'تسهیلات کسب‌وکار', 'سرمایه در گردش برای پذیرندگان و کارگاه‌های کوچک'),
  product(13, 'قرض‌الحسنه ازدواج', 'ظرفیت امسال تکمیل شده است.', false),
];

const CLOSE = [{ type: 'CANCEL', title: 'بستن' }] satisfies Step['actions'];

/**
 * Has no fields, as the customer just waits here. The decide function gets the request and returns
 * either undefined or the step to go back to with a reason.
 */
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

/**
 * With rejections at 0 the review answers with step 104 and a reason, and from 1 on it returns
 * undefined. The example requests start with one rejection, so they are past that point. They also
 * look up steps 106 to 108 by id, and one whose step isn't found is left out.
 */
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
    // The staff send every request back once, so that whoever tries the app sees a rejection too.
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

/**
 * Its review returns undefined for any request, so this service never sends one back.
 */
const CREDIT_CARD: Service = {
  id: 2,
  key: 'creditCard',
  title: 'کارت اعتباری',
  steps: [
    {
      id: 201,
      title: 'سقف اعتبار',
      actions: ONE_TAP,
      // The numeric keys become string codes, such as '100000000', unlike the numeric month codes
      // of the loan.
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
