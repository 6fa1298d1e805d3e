import { emitEvent, Events } from '../events';
import { haste } from '../haste';
import { holdLinks, showBeforeLinks } from '../navigation/followLink';
import { goHome } from '../navigation/goHome';
import { replacersOfCurrentScreen, untilLeft, type replace } from '../navigation/navigation';
import type { RouteName } from '../navigation/routeNames';
import { whenDrawable } from '../navigation/screenLoader';
import { session } from '../session';
import { showToast, toasts } from '../toast';
import { untilPresent } from '../untilPresent';
import { changes } from './changes';
import { serverError } from './errors';
import { handleError, onWhichErrorRefresh } from './failures';
import type { MoneyOrder } from './moneyOrder';
import type { Payment } from './request';
import type { HttpError } from './transport';
import { payers, untoldPayment } from './untoldPayment';
import { verdictOn, type Verdict } from './verdict';

interface Steps<Answer, Opened extends RouteName> extends Payment {
  /** The screen that `onAnswered` opens. The customer waits until it can be rendered. */
  opens?: Opened;
  /**
   * Takes the customer away from the form, at once and without awaiting anything. `replaceForm` opens a screen in place
   * of the one that called `sendMoney`, whatever has been opened since; a sheet closes itself and calls `navigate`.
   * After a long absence the calling component is unmounted by now.
   */
  onAnswered: (answer: Answer, replaceForm: typeof replace<Opened>) => void | undefined;
  /**
   * Takes the customer away from a filled form if the payment's outcome is unknown: `goHome`, or `replaceForm` with a
   * page that shows what became of the order. That page opens below one that has been opened over the form meanwhile.
   */
  onUnknown?: (replaceForm: typeof replace) => void;
  /**
   * How the customer finds out what became of an order that no statement shows, such as a cheque. They may read it on
   * Home, after a new sign-in, so it names the cheque.
   */
  howToCheck?: string;
}

const NOT_MADE = 'درخواست شما انجام نشد';
const WHY = {
  noCode: 'ارتباط با بانک برقرار نشد و مبلغی برداشت نشده است. لطفا دوباره تلاش کنید.',
  noKey: 'این دستگاه نتوانست درخواست را امضا کند و مبلغی برداشت نشده است. لطفا دوباره وارد شوید.',
  sessionClosed: 'برنامه پیش از ارسال درخواست قفل شد و مبلغی برداشت نشده است. لطفا دوباره تلاش کنید.',
  signInRefused: 'بانک ورود شما را تایید نکرد و مبلغی برداشت نشده است. لطفا دوباره تلاش کنید.',
  givenUp: 'مبلغی برداشت نشده است.',
  other: 'درخواست به بانک فرستاده نشد و مبلغی برداشت نشده است. لطفا دوباره تلاش کنید.',
} as const;

const showWait = () => emitEvent(Events.paymentUnderWay, payers.has(session.customer()));
// A new sign-in has closed every sheet, including the one that asks the customer to wait.
session.onOpened(showWait);

/** The request that failed: the payment itself, or the one for its code. */
const failureOf = (verdict: Verdict) => {
  if (verdict.outcome === 'refused') return verdict.error;
  return verdict.outcome === 'notSent' ? verdict.error?.failure : undefined;
};

const isDeviceRefused = (failure: HttpError | undefined) => onWhichErrorRefresh(serverError(failure)?.code);

const tellWhyNot = (verdict: Verdict & { outcome: 'notSent' | 'refused' }) => {
  const failure = failureOf(verdict);
  const reason = verdict.outcome === 'notSent' ? verdict.error?.reason : undefined;
  if (failure?.response?.status === 401 || isDeviceRefused(failure)) showToast(NOT_MADE, WHY.signInRefused);
  else if (failure?.response) void handleError(failure);
  else if (reason !== 'cancelled') showToast(NOT_MADE, WHY[reason ?? 'other']);
};

/** The money may have moved. Below the warning's button is the form's, which a hasty second tap would press. */
const warn = (howToCheck: string | undefined, leaveForm: () => void) => {
  emitEvent(Events.paymentUnknown, howToCheck);
  leaveForm();
};

const tell = <Answer>(
  verdict: Verdict<Answer>,
  goOn: (answer: Answer) => void,
  howToCheck: string | undefined,
  leaveForm: () => void,
) => {
  toasts.hideFailure();
  if (verdict.outcome === 'unknown') return warn(howToCheck, leaveForm);
  if (verdict.outcome !== 'answered') return tellWhyNot(verdict);
  try {
    goOn(verdict.answer);
  } catch (error) {
    void Promise.reject(error);
    warn(howToCheck, goHome);
  }
};

/**
 * The one way to move money. It asks for the code, sends the order once, keeps the customer waiting meanwhile, tells
 * them of every outcome but an answer, and has the balances loaded anew. A second call meanwhile sends nothing, nor does
 * an impatient second tap.
 *
 * Never rejects. It resolves once the customer has been told, which waits until the app is in sight and unlocked.
 */
export const sendMoney = async <Answer, Opened extends RouteName = never>(
  order: MoneyOrder<Answer>,
  { opens, onAnswered, onUnknown, howToCheck, ...payment }: Steps<Answer, Opened>,
): Promise<Verdict<Answer>> => {
  const payer = session.customer();
  if (haste.isHasty() || payers.has(payer) || !(session.isOpen() || session.isLocked())) return { outcome: 'notSent' };
  const replaceForm = replacersOfCurrentScreen();
  const customerCount = session.customerCount();
  payers.add(payer);
  const letLinksPass = holdLinks();
  showWait();

  if (opens) void whenDrawable(opens);
  const beforeSending = () => untoldPayment.note(payer, howToCheck);
  const verdict = await verdictOn(order, { ...payment, beforeSending });

  // If the bank refuses the device, the customer is signed out at once: done later, that could hit the next sign-in.
  const failure = failureOf(verdict);
  if (isDeviceRefused(failure) && customerCount === session.customerCount()) await handleError(failure);
  const hasScreen = verdict.outcome !== 'answered' || !opens || (await whenDrawable(opens));
  await untilPresent();

  payers.delete(payer);
  letLinksPass();
  showWait();
  const isPayerHere = session.customer() === payer;
  const isUntold = verdict.outcome === 'unknown' || (verdict.outcome === 'answered' && !(isPayerHere && hasScreen));
  if (!isUntold) void untoldPayment.forget(payer);
  // If somebody else has signed in meanwhile, they aren't told of it. The payer is warned at the next sign-in.
  if (!isPayerHere) return { outcome: 'unknown' };
  if (verdict.outcome !== 'notSent') changes.note(verdict.outcome === 'refused' ? undefined : order.signal);
  const goOn = (answer: Answer) => (hasScreen ? onAnswered(answer, replaceForm.onTop) : warn(howToCheck, goHome));
  tell(verdict, goOn, howToCheck, () => onUnknown?.(replaceForm.inPlace));
  if (verdict.outcome === 'answered') showBeforeLinks(opens && untilLeft(opens));
  return verdict;
};
