import { os } from '@/platform/os';
import { eventEmitter, Events } from '../events';
import { holdLinks } from '../navigation/followLink';
import { session } from '../session';
import { store } from '../statestore/store';
import { BASE_URL } from '../settings';
import { NotSentError, reportUnlessTold } from './errors';
import type { Call } from './request';

/** The bank's answer when it is asked whether an action needs a code. */
export interface CodeRequest {
  otpIsRequired: boolean;
  phoneNumber?: string;
  /** Seconds for which the code stays valid. */
  remainingTtl?: number;
  /** Texts for the code sheet. */
  info?: { title?: string; message?: string; subtitle?: string };
}

/** What the code sheet is opened with. */
export interface CodeSheet {
  data: Partial<CodeRequest> & {
    /**
     * Set only by `useOTP`. The sheet calls it once a code has been typed, and the requests that it sends carry the
     * code.
     */
    action?: () => void;
    /** Runs when the customer closes the sheet. */
    closeModal?: () => void;
  };
  /** The body of the code request, with which the sheet asks for another code. */
  body: unknown;
  otpType: string;
  /** Why the sheet opens a second time for the same request. */
  notice?: string;
}

export type SendOtp = (otpType: string, body: unknown) => Promise<{ data: CodeRequest | null }>;

/** The kind of code that the bank wants for a path, if any. */
export const checkActionOtp = (path: string) =>
  store.getState().app.otpUrls?.[os]?.[`/api${path.startsWith(BASE_URL) ? path.slice(BASE_URL.length) : path}`];

const getValueInputAfterClosingModal = () =>
  new Promise<string>((resolve, reject) => {
    const stop = () => {
      eventEmitter.off('otpSubmitted', submitted);
      eventEmitter.off('dismissModal', dismissed);
    };
    const submitted = (code: unknown) => {
      stop();
      resolve(String(code ?? ''));
    };
    const dismissed = (reason: NotSentError['reason'] = 'cancelled') => {
      stop();
      reject(new NotSentError('OTP modal closed without submitting value.', reason));
    };
    eventEmitter.on('otpSubmitted', submitted);
    eventEmitter.on('dismissModal', dismissed);
  });

const typedInto = (sheet: CodeSheet) => {
  const answer = getValueInputAfterClosingModal();
  eventEmitter.emit(Events.otp, sheet);
  return answer;
};

let last: Promise<unknown> = Promise.resolve();

/** One sheet after another: a code must never confirm a request whose sheet the customer hasn't seen. */
const inTurn = <Result>(work: () => Promise<Result>): Promise<Result> => {
  // The page of a link would lie beneath the code sheet, and the request's own page beneath that.
  const turn = last.then(work).finally(holdLinks());
  last = turn.catch(() => undefined);
  return turn;
};

/** For `useOTP`. Resolves when the sheet has closed, with a code or without. */
export const openCodeSheet = (sheet: CodeSheet) => inTurn(() => typedInto(sheet)).catch(reportUnlessTold);

const ask = (otpType: string, body: unknown, sendOtp: SendOtp, notice: string | undefined) => {
  const signInCount = session.signInCount();
  // The sheet names the customer's number and action, and must not open over the next sign-in.
  const requireSameSignIn = () => {
    if (signInCount !== session.signInCount()) throw new NotSentError('The session has ended.', 'sessionClosed');
  };
  return inTurn(async () => {
    requireSameSignIn();
    const { data } = await sendOtp(otpType, body);
    requireSameSignIn();
    // After an empty answer the request goes without a code, and the bank says if it wanted one.
    return data?.otpIsRequired ? (await typedInto({ data, body, otpType, notice })) || undefined : undefined;
  });
};

const TOKEN_REFUSED = 'بانک ورود شما را تایید نکرد';

/**
 * The code that the customer types for this very request, where the bank wants one. `isRepeated`: the bank has refused
 * the token with which the first code was sent.
 */
export const codeFor = (
  { method, path, body, payment }: Call,
  sendOtp: SendOtp,
  isRepeated: boolean,
): Promise<string | undefined> => {
  const otpType = method === 'GET' ? undefined : (checkActionOtp(path) ?? payment?.otpType);
  if (!otpType) return Promise.resolve(undefined);
  const notice = payment ? `${TOKEN_REFUSED} و مبلغی برداشت نشده است.` : `${TOKEN_REFUSED}.`;
  return ask(otpType, payment?.otpBody ?? body, sendOtp, isRepeated ? notice : undefined);
};

/** The code that was typed a moment ago for an action with several requests; undefined once it has expired. */
export const isPinNeeded = () => {
  const { pin } = store.getState().app;
  if (!pin.code || !pin.date) return undefined;
  const age = (Date.now() - new Date(pin.date).getTime()) / 1000;
  return age >= 0 && age <= (pin.duration ?? 0) ? pin.code : undefined;
};
