import { endUnlessStored } from '../endSession';
import { session } from '../session';
import { readSignIn, type Tokens } from '../storage/signIn';
import { codeFor, isPinNeeded, type CodeRequest, type SendOtp } from './actionOtp';
import { addressOf, isBanksAddress } from './address';
import { dataOf } from './answers';
import { changes } from './changes';
import { CONFIG, OTP, pathTo, SEND_OTP, TOKEN } from './endpoints';
import { NotSentError, UnheardError } from './errors';
import { handleError } from './failures';
import { news } from './news';
import { isAskedQuietly } from './quietly';
import { encoded, type Call, type ReadOptions, type RequestOptions } from './request';
import { signApi } from './signature';
import { isRenewalRefused, replaceRefusedToken } from './tokens';
import { HttpError, send, TIMEOUT_MS, type HttpRequest, type HttpResponse } from './transport';

export type { RequestOptions } from './request';

/** The requests that lead to a token, and so are sent without one. */
const BEFORE_SIGN_IN: readonly string[] = [CONFIG, SEND_OTP, TOKEN];

/** The headers that prove who asks: the token, the one-time code and the signature. */
const proofs = async (call: Call, typedCode: string | undefined): Promise<HttpRequest['headers']> => {
  const stored = await readSignIn();
  // All tabs of a browser share the stored record, and somebody else may have signed in in another tab.
  if (endUnlessStored(stored))
    throw new NotSentError('The stored sign-in is no longer that of this customer.', 'sessionClosed');
  const { accessToken, nationalCode } = stored ?? {};
  if (!accessToken) return { actionOtp: typedCode };

  const signature = await signApi(call, nationalCode);
  return { actionOtp: typedCode ?? isPinNeeded(), authorization: `Bearer ${accessToken}`, signature };
};

/**
 * Returns a function that tells whether the customer who makes this request is still there. It returns false once they
 * have to sign in again; with `outlivesSignIn`, only once somebody else may sign in.
 */
const presenceFor = ({ options }: Call) => {
  const count = options?.outlivesSignIn ? session.customerCount : session.signInCount;
  const before = count();
  return () => count() === before;
};

interface Attempt {
  /** Whether the customer who has asked for the request is still there. */
  isWanted: () => boolean;
  /** The code typed for the first attempt, which may still be valid at the second. */
  typedCode?: string;
  /** What to do when the bank refuses the access token (401). */
  ifTokenRefused: 'renew' | 'tell' | 'keep quiet';
}

/**
 * For the second attempt: the customer had confirmed the first one, so they are told that closing another code sheet has
 * cancelled it.
 */
const giveUp = (error: unknown) => {
  if (error instanceof NotSentError && error.reason === 'cancelled') throw new NotSentError(error.message, 'givenUp');
  throw error;
};

/** Rises whenever a payment, or the request for its code, has ended, whatever became of it. */
let payments = 0;

const attempt = async <Data>(call: Call, thisAttempt: Attempt): Promise<HttpResponse<Data>> => {
  const { isWanted, typedCode, ifTokenRefused } = thisAttempt;
  const isRepeated = typedCode !== undefined;
  const paymentsBefore = payments;
  const code = (await codeFor(call, call.payment ? sendOtpOfPayment : sendOtp, isRepeated)) ?? typedCode;
  const url = addressOf(call.path, call.options?.params);
  const currentBody = call.options?.currentBody;
  const { headers, body } = encoded(currentBody ? { ...call, body: await currentBody() } : call);
  const proof: HttpRequest['headers'] = isBanksAddress(url) ? await proofs(call, code) : {};
  await call.payment?.beforeSending?.();
  // Getting a code, a signature or a new token can take minutes, and the session may have ended meanwhile.
  if (!isWanted() || (call.payment && !session.isOpen()))
    throw new NotSentError('The session has ended.', 'sessionClosed');
  try {
    const response = await send<Data>({
      method: call.method,
      url,
      headers: { ClientId: 'mobile', 'Accept-Language': 'fa', ...headers, ...proof },
      body,
      timeout: call.options?.timeout ?? TIMEOUT_MS,
      responseType: call.options?.responseType,
    });
    return { ...response, data: dataOf(call, response) };
  } catch (error) {
    // The next customer must not be told of this error, nor signed out if it refuses the device. `sendMoney` checks
    // that itself.
    if (!isWanted() && !call.payment) throw new UnheardError();
    const isTokenRefused = error instanceof HttpError && error.response?.status === 401;
    const token = proof.authorization?.slice('Bearer '.length);
    const mayRenew = ifTokenRefused === 'renew' && (token !== undefined || !BEFORE_SIGN_IN.includes(call.path));
    // If the renewal fails, the customer has been told by then.
    if (isTokenRefused && mayRenew && (await replaceRefusedToken(token, refreshToken))) {
      // The next attempt may ask for a code, in a sheet that shows this customer's phone number.
      if (!isWanted()) throw new NotSentError('The session has ended.', 'sessionClosed');
      return attempt<Data>(call, { isWanted, typedCode: code, ifTokenRefused: 'tell' }).catch(giveUp);
    }
    // Of a refused renewal `tokens.ts` tells the customer.
    const isUntold = ifTokenRefused === 'keep quiet' ? !isRenewalRefused(error) : !isTokenRefused || !mayRenew;
    // Over the receipt of a payment that was made meanwhile, a toast saying "try again" would seem to be about that.
    const isQuiet = call.isQuiet || (call.method === 'GET' && paymentsBefore !== payments);
    // The sheet that tells of a refused device opens after this: the end of a session closes all sheets.
    if (!call.payment && isUntold) await handleError(error, { isOfLock: call.options?.isOfLock, isQuiet });
    throw error;
  }
};

const request = async <Data>(call: Call, ifTokenRefused: Attempt['ifTokenRefused'] = 'renew') => {
  const isWanted = presenceFor(call);
  const asked = changes.count();
  const moment = news.now();
  const response = await attempt<Data>(call, { isWanted, ifTokenRefused });
  // The store and the screens belong to the next customer now, or to nobody yet.
  if (!isWanted()) throw new UnheardError();
  changes.date(response.data, asked);
  news.read(response.data, moment);
  return response;
};

/**
 * Only for `sendMoney`. It shows the customer no errors, and returns the answer even if the session has ended
 * meanwhile. An `HttpError` always comes from the payment itself: whatever fails earlier rejects with another error.
 */
export const requestPayment = <Data>(call: Call & Required<Pick<Call, 'payment'>>) =>
  attempt<Data>(call, { isWanted: presenceFor(call), ifTokenRefused: 'renew' }).finally(() => {
    payments += 1;
  });

const codeRequest = (otpType: string, body: unknown): Call => ({ method: 'POST', path: pathTo(OTP, otpType), body });

const sendOtp: SendOtp = (otpType, body) => request<CodeRequest>(codeRequest(otpType, body));

const sendOtpOfPayment: SendOtp = (otpType, body) =>
  requestPayment<CodeRequest>({ ...codeRequest(otpType, body), payment: {} }).catch((error: unknown) => {
    throw error instanceof HttpError ? new NotSentError('The code request has failed.', 'noCode', error) : error;
  });

const refreshToken = (token: string) => {
  const body = { grantType: 'refresh_token', refreshToken: token, clientId: 'mobile' };
  // A 401 to this request must not start another renewal, which would wait for this one for ever; `tokens.ts` deals with
  // it. A refresh token works only once, so the new tokens must be stored, however late they come.
  const options: RequestOptions = {
    outlivesSignIn: true,
    // The lock may close only while the renewal runs.
    get isOfLock() {
      return session.isLocked();
    },
  };
  return request<Tokens>({ method: 'POST', path: TOKEN, body, options }, 'keep quiet');
};

const withBody =
  (method: Call['method']) =>
  <Data = unknown>(path: string, body?: unknown, options?: RequestOptions) =>
    request<Data>({ method, path, body, options });

const withoutBody =
  (method: Call['method']) =>
  <Data = unknown>(path: string, options?: ReadOptions<Data>) =>
    request<Data>({ method, path, options, isQuiet: method === 'GET' && isAskedQuietly() });

/**
 * The only way to the bank's server: API objects call it, and nothing else uses the network. It asks for one-time
 * codes, signs requests, renews tokens and tells the customer of failures. Callers catch a failure only to update their
 * own screen. Whatever moves money goes through `sendMoney` instead.
 */
export const HttpService = {
  get: withoutBody('GET'),
  post: withBody('POST'),
  put: withBody('PUT'),
  patch: withBody('PATCH'),
  delete: withoutBody('DELETE'),
};
