import { session } from '../session';
import { readSignIn, type Tokens } from '../storage/signIn';
import { codeFor, isPinNeeded, type CodeRequest } from './actionOtp';
import { addressOf, isBanksAddress } from './address';
import { OTP, pathTo, TOKEN } from './endpoints';
import { NotSentError } from './errors';
import { handleError } from './failures';
import { encoded, type Call, type RequestOptions } from './request';
import { signApi } from './signature';
import { hasFreshToken } from './tokens';
import { HttpError, send, TIMEOUT_MS, type HttpRequest, type HttpResponse } from './transport';

export type { RequestOptions } from './request';

/** What tells the bank who asks, and that the customer wants it. */
const proofs = async (call: Call, typedCode: string | undefined): Promise<HttpRequest['headers']> => {
  const { accessToken, nationalCode } = (await readSignIn()) ?? {};
  if (!accessToken) return { actionOtp: typedCode };

  const signature = await signApi(call, nationalCode);
  if (signature === undefined) throw new NotSentError('signature undefined');
  return {
    actionOtp: typedCode ?? isPinNeeded(),
    authorization: `Bearer ${accessToken}`,
    signature: signature || undefined,
  };
};

interface Attempt {
  /** The session in which the customer asked for it. */
  signInCount: number;
  /** The code typed for the first attempt, which may still be open at the second. */
  typedCode?: string;
  /** Whether a refused token may be renewed and the request sent again. */
  renewable: boolean;
}

const attempt = async <Data>(
  call: Call,
  { signInCount, typedCode, renewable }: Attempt,
): Promise<HttpResponse<Data>> => {
  const code = (await codeFor(call, sendOtp)) ?? typedCode;
  const url = addressOf(call.path, call.options?.params);
  const { headers, body } = encoded(call);
  const proof: HttpRequest['headers'] = isBanksAddress(url) ? await proofs(call, code) : {};
  // A code, a signature or a renewed token can take minutes, after which the phone may be in other hands.
  if (signInCount !== session.signInCount()) throw new NotSentError('The session has ended.');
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
    if (!isTokenRefused) void handleError(error);
    else if (
      renewable &&
      proof.authorization &&
      (await hasFreshToken(proof.authorization.slice('Bearer '.length), refreshToken))
    )
      return attempt<Data>(call, { signInCount, typedCode: code, renewable: false });
    throw error;
  }
};

const request = async <Data>(call: Call, renewable = true) => {
  const customer = session.customerCount();
  const response = await attempt<Data>(call, { signInCount: session.signInCount(), renewable });
  // The store and the screens belong to the next customer now.
  if (customer !== session.customerCount()) throw new HttpError('The customer has left before the answer came.');
  return response;
};

const sendOtp = (otpType: string, body: unknown) =>
  request<CodeRequest>({ method: 'POST', path: pathTo(OTP, otpType), body });

const refreshToken = (token: string) => {
  const body = { grantType: 'refresh_token', refreshToken: token, clientId: 'mobile' };
  // Its own refused token must not wait for itself.
  return request<Tokens>({ method: 'POST', path: TOKEN, body }, false);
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
 */
export const HttpService = {
  get: withoutBody('GET'),
  post: withBody('POST'),
  put: withBody('PUT'),
  patch: withBody('PATCH'),
  delete: withoutBody('DELETE'),
};
