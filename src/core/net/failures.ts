import { ERROR_CODE, NO_TOAST_ERROR_CODE, ON_CLOSE_ERROR_CODE } from '../constants/errors';
import { emitEvent, Events } from '../events';
import { endSession, forgetCustomer } from '../endSession';
import { getCurrentRoute } from '../navigation/navigation';
import { ROUTE_NAMES } from '../navigation/routeNames';
import { session } from '../session';
import { deleteDeviceKeys } from '../storage/deviceKeys';
import { readSignIn, removeSignIn } from '../storage/signIn';
import { showOverLock, showToast, toasts } from '../toast';
import { hasContent, isBlockedByVpn, serverError } from './errors';
import { HttpError, type HttpResponse } from './transport';

const NO_CONNECTION = [
  'مشکل در برقراری ارتباط با سرور',
  'در برقراری ارتباط با سرور و یا اتصال به اینترنت تداخلی رخ داده است.',
] as const;
const VPN = [
  'خطای دسترسی به اینترنت',
  'ارتباط شما با اینترنت دچار اختلال است. به هنگام استفاده از تاورو از VPN استفاده نکنید.',
] as const;
const NO_FILE = ['خطای بارگیری فایل', 'در بارگیری فایل خطایی رخ داده است.'] as const;
const SERVER_FAULT = ['خطا سمت سرور', 'لطفا دقایقی بعد مجددا تلاش کنید.'] as const;

const DEVICE_CODES: readonly string[] = [
  ERROR_CODE.deviceNeedAuthentication,
  ERROR_CODE.deviceNotEnabled,
  ERROR_CODE.deviceNotRegister,
];

/** The bank no longer knows this device: the customer must sign in anew. */
export const onWhichErrorRefresh = (code: string | undefined) => code !== undefined && DEVICE_CODES.includes(code);

const wordsFor = (error: HttpError, response: HttpResponse): Words => {
  if (isBlockedByVpn(response)) return VPN;
  if (response.data instanceof ArrayBuffer) return NO_FILE;
  const { code, title, message } = serverError(error) ?? {};
  // A gateway answers with records of its own, which hold no words for the customer. With a 2xx only a code tells that
  // the words are the bank's.
  return (title || message) && (code || response.status >= 400) ? [title, message] : SERVER_FAULT;
};

type Words = readonly [title: string | undefined, text: string | undefined];

const tell = ([title, text]: Words, isOfLock = false, code = '') => {
  if (NO_TOAST_ERROR_CODE.includes(code)) return;
  if (ON_CLOSE_ERROR_CODE.includes(code)) toasts.show({ type: 'error', text1: title, text2: text, autoHide: false });
  else if (isOfLock) showOverLock(title, text);
  else showToast(title, text);
};

/** Forgets the customer and the keys of this device. Of several refusals at once, only the first does so. */
const refreshApp = async (isOfLock: boolean) => {
  const nationalCode = (await readSignIn())?.nationalCode;
  if (!nationalCode || !(await removeSignIn(nationalCode))) return;
  void deleteDeviceKeys(nationalCode);
  // The password step on the splash screen shows a sheet, from which the app starts anew.
  if (isOfLock && getCurrentRoute() === ROUTE_NAMES.splash) forgetCustomer();
  else endSession(ROUTE_NAMES.splash);
};

/** Who has asked for the request that failed. */
interface Listener {
  isOfLock?: boolean;
  /** No toast: the page shows the failure. A refused device is still told, since it signs the customer out. */
  isQuiet?: boolean;
}

/** For a success whose body lacks what the caller needs. Tells the customer, and returns the error to throw. */
export const unreadableAnswer = (response: HttpResponse, { isOfLock, isQuiet }: Listener = {}) => {
  if (!isQuiet) tell(SERVER_FAULT, isOfLock);
  return new HttpError('The answer lacks what it must hold.', response);
};

/** Tells the customer of a failed request, once and in one way. Callers only update their own screen. */
export const handleError = async (error: unknown, { isOfLock = false, isQuiet = false }: Listener = {}) => {
  if (!(error instanceof HttpError)) return;
  if (isQuiet && !onWhichErrorRefresh(serverError(error)?.code)) return;
  if (!error.response) {
    tell(NO_CONNECTION, isOfLock);
    return;
  }
  const refusal = serverError(error);
  // While the lock is shown, it would hide the sheet that says that the bank is busy.
  const hasSheet = !(isOfLock && session.isLocked());
  if (hasSheet && error.response.status === 503 && hasContent(error.response.data)) {
    emitEvent(Events.serverError, refusal?.additionalData);
    return;
  }
  if (onWhichErrorRefresh(refusal?.code)) await refreshApp(isOfLock);
  tell(wordsFor(error, error.response), isOfLock, refusal?.code);
};
