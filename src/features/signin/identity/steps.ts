/**
 * Names the steps of the identity check and holds the texts that go with them. The names are the
 * keys that connect the parts: the moves in `check.ts` lead from one to another, the sheet's
 * header looks up its title by them, and `StepInfo` its explanation. The order of the names has no
 * meaning; which step follows which is decided by the moves alone.
 */
export type StepName =
  | 'AUTHENTICATION_IN_PERSON'
  | 'INTRODUCTION_STEPS'
  | 'TAKING_VIDEO'
  | 'CONFIRMATION_FORM'
  | 'TAKE_BACK_CARD_PIC'
  | 'WAITING'
  | 'FAILED_AUTHENTICATION'
  | 'PENDING_AUTHENTICATION';

interface StepDetails {
  /** The title of the sheet. */
  screenTitle: string;
  /** The title of the box that explains the step. A step without a description has no box. */
  title?: string;
  /**
   * Decides whether there is a box at all. A `reason` in the verdict is shown in its place, but
   * only where a description exists.
   */
  description?: string;
}

/**
 * The `Record` type demands an entry for each step, so a new step name doesn't compile until it
 * has at least a `screenTitle`.
 */
export const STEPS_DETAILS: Record<StepName, StepDetails> = {
  AUTHENTICATION_IN_PERSON: { screenTitle: 'احراز هویت پیش از ورود' },
  INTRODUCTION_STEPS: {
    screenTitle: 'احراز هویت پیش از ورود',
    title: 'اطمینان از اینکه خود شما هستید!',
    description:
      'جهت اطمینان از اینکه خود شما به اطلاعات و سپرده‌هایتان دسترسی دارید، تاورو نیاز دارد تا روی این دستگاه شما را احراز هویت کند.',
  },
  TAKING_VIDEO: {
    screenTitle: 'ضبط ویدئو',
    title: 'در محیطی آرام متن زیر را بخوانید و از خودتون ویدئو ضبط کنید.',
    description: 'قبل از شروع قوانین ضبط ویدئو را مطالعه و هنگام فیلمبرداری رعایت کنید.',
  },
  CONFIRMATION_FORM: {
    screenTitle: 'تایید و بازبینی اطلاعات',
    description:
      'برای تکمیل فرایند احراز هویت، نیاز به سریال پشت کارت ملی و تاریخ تولد شماست. می‌توانید با استفاده از دوربین از پشت کارت ملی خود عکس گرفته و یا سریال پشت کارت ملی را وارد کنید.',
  },
  TAKE_BACK_CARD_PIC: { screenTitle: 'عکس از پشت کارت ملی' },
  WAITING: { screenTitle: 'تطبیق چهره' },
  FAILED_AUTHENTICATION: {
    screenTitle: 'احراز ناموفق',
    title: 'احراز هویت شما ناموفق بوده است.',
    description: 'احراز هویت شما موفق نبوده و باید بعد از به پایان رسیدن زمان نشان داده شده، مجددا تلاش کنید.',
  },
  PENDING_AUTHENTICATION: {
    screenTitle: 'منتظر تعیین وضعیت',
    title: 'احراز هویت شما منتظر تعیین وضعیت است.',
    description: 'احراز شما در ساعات غیرکاری انجام شده است و برای مشخص شدن وضعیت احراز هویت شما مدتی زمان می‌برد.',
  },
};

/** Replaces the form's description if the bank needs no data from the national card. */
export const REVIEW_DESCRIPTION = 'فیلم ضبط شده خود را بازبینی و در صورت تایید، فرآیند را تکمیل کنید.';

/**
 * The question asked before `cancel` runs.
 */
export const CONFIRMATION_DESCRIPTION = 'آیا از لغو درخواست احراز هویت خود مطمئن هستید؟';
