import { endSession } from '../endSession';
import { ROUTE_NAMES } from '../navigation/routeNames';
import { session } from '../session';
import { readSignIn, type Tokens } from '../storage/signIn';
import { codeFor, isPinNeeded, type CodeRequest, type SendOtp } from './actionOtp';
import { addressOf, isBanksAddress } from './address';
import { OTP, pathTo, TOKEN } from './endpoints';
import { NotSentError } from './errors';
import { handleError, unreadableAnswer } from './failures';
import { encoded, type Call, type RequestOptions } from './request';
import { signApi } from './signature';
import { hasFreshToken } from './tokens';
import { HttpError, send, TIMEOUT_MS, type HttpRequest, type HttpResponse } from './transport';

export type { RequestOptions } from './request';

/** The headers that prove who asks: the token, the one-time code and the signature. */
const proofs = async (call: Call, typedCode: string | undefined): Promise<HttpRequest['headers']> => {
  const { accessToken, nationalCode } = (await readSignIn()) ?? {};
  const customer = session.customer();
  // The tabs of a browser share the stored record, and somebody else may have signed in on another.
  if (customer !== undefined && customer !== nationalCode) {
    endSession(ROUTE_NAMES.splash);
    throw new NotSentError('The stored sign-in is no longer that of this customer.', 'sessionClosed');
  }
  if (!accessToken) return { actionOtp: typedCode };

  const signature = await signApi(call, nationalCode);
  return { actionOtp: typedCode ?? isPinNeeded(), authorization: `Bearer ${accessToken}`, signature };
};

interface Attempt {
  /** That of the session in which the customer asked for the request. */
  signInCount: number;
  /** The code typed for the first attempt, which may still be valid at the second. */
  typedCode?: string;
  /** What a 401 leads to. */
  ifTokenRefused: 'renew' | 'tell' | 'keep quiet';
}

const attempt = async <Data>(call: Call, thisAttempt: Attempt): Promise<HttpResponse<Data>> => {
  const { signInCount, typedCode, ifTokenRefused } = thisAttempt;
  const code = (await codeFor(call, call.payment ? sendOtpOfPayment : sendOtp)) ?? typedCode;
  const url = addressOf(call.path, call.options?.params);
  const currentBody = call.options?.currentBody;
  const { headers, body } = encoded(currentBody ? { ...call, body: await currentBody() } : call);
  const proof: HttpRequest['headers'] = isBanksAddress(url) ? await proofs(call, code) : {};
  // A code, a signature or a renewed token can take minutes, after which the phone may be in other hands.
  if (signInCount !== session.signInCount() || (call.payment && !session.isOpen()))
    throw new NotSentError('The session has ended.', 'sessionClosed');
  try {
    return await send<Data>({
      method: call.method,
      url,
      headers: { ClientId: 'mobile', 'Accept-Language': 'fa', ...headers, ...proof },
      body,
      timeout: call.options?.timeout ?? TIMEOUT_MS,
      responseType: call.options?.responseType,
    });
  } catch (error) {
    const isTokenRefused = error instanceof HttpError && error.response?.status === 401;
    const token = proof.authorization?.slice('Bearer '.length);
    // A renewal that fails tells the customer itself.
    if (isTokenRefused && ifTokenRefused === 'renew' && token && (await hasFreshToken(token, refreshToken)))
      return attempt<Data>(call, { signInCount, typedCode: code, ifTokenRefused: 'tell' });
    const isUntold = !isTokenRefused || ifTokenRefused === 'tell' || (ifTokenRefused === 'renew' && !token);
    if (!call.payment && isUntold) void handleError(error);
    throw error;
  }
};

/** Read as an empty list, it would tell the customer that he has no loans or no bounced cheques. 204 does say so. */
const lacksBody = ({ method, options }: Call, { status, data }: HttpResponse) =>
  method === 'GET' && status !== 204 && !options?.mayBeEmpty && (data === null || data === '');

const request = async <Data>(call: Call, ifTokenRefused: Attempt['ifTokenRefused'] = 'renew') => {
  const customer = session.customerCount();
  const response = await attempt<Data>(call, { signInCount: session.signInCount(), ifTokenRefused });
  // The store and the screens belong to the next customer now.
  if (customer !== session.customerCount()) throw new HttpError('The customer has left before the answer came.');
  if (lacksBody(call, response)) throw unreadableAnswer(response);
  return response;
};

/**
 * For `sendMoney` alone. It tells the customer nothing, and its answer outlives the session. An `HttpError` is always
 * that of the payment itself: whatever fails earlier rejects with another error.
 */
export const requestPayment = <Data>(call: Call & Required<Pick<Call, 'payment'>>) =>
  attempt<Data>(call, { signInCount: session.signInCount(), ifTokenRefused: 'renew' });

const codeRequest = (otpType: string, body: unknown): Call => ({ method: 'POST', path: pathTo(OTP, otpType), body });

const sendOtp: SendOtp = (otpType, body) => request<CodeRequest>(codeRequest(otpType, body));

const sendOtpOfPayment: SendOtp = (otpType, body) =>
  requestPayment<CodeRequest>({ ...codeRequest(otpType, body), payment: {} }).catch((error: unknown) => {
    throw error instanceof HttpError ? new NotSentError('The code request has failed.', 'noCode', error) : error;
  });

const refreshToken = (token: string) => {
  const body = { grantType: 'refresh_token', refreshToken: token, clientId: 'mobile' };
  // A 401 to the renewal must not start a renewal, which would wait for this one for ever.
  return request<Tokens>({ method: 'POST', path: TOKEN, body }, 'keep quiet');
};

const withBody =
  (method: Call['method']) =>
  <Data = unknown>(path: string, body?: unknown, options?: RequestOptions) =>
    request<Data>({ method, path, body, options });

const withoutBody =
  (method: Call['method']) =>
  <Data = unknown>(path: string, options?: RequestOptions) =>
    request<Data>({ method, path, options });

/**
 * The one way to the bank's server: API objects call it, nobody else touches the network. It asks for one-time codes,
 * signs, renews tokens and tells the customer of failures; a caller catches one only to see to its own screen.
 * Whatever moves money goes through `sendMoney` instead.
 */
export const HttpService = {
  get: withoutBody('GET'),
  post: withBody('POST'),
  put: withBody('PUT'),
  patch: withBody('PATCH'),
  delete: withoutBody('DELETE'),
};
