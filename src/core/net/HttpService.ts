import { readSignIn, type Tokens } from '../storage/signIn';
import { codeFor, isPinNeeded, type CodeRequest } from './actionOtp';
import { addressOf, isBanksAddress } from './address';
import { OTP, TOKEN } from './endpoints';
import { NotSentError } from './errors';
import { handleError } from './failures';
import { encoded, type Call, type RequestOptions } from './request';
import { signApi } from './signature';
import { hasFreshToken } from './tokens';
import { HttpError, send, type HttpRequest, type HttpResponse } from './transport';

export type { RequestOptions } from './request';

const TIMEOUT = 60_000;

/** What tells the bank who asks, and that the customer wants it. */
const proofs = async (call: Call, typedCode: string | undefined): Promise<HttpRequest['headers']> => {
  const { accessToken, nationalCode } = (await readSignIn()) ?? {};
  if (!accessToken) return { actionOtp: typedCode };

  const signature = await signApi(call, nationalCode);
  if (signature === undefined) throw new NotSentError('signature undefined');
  return { actionOtp: typedCode ?? isPinNeeded(), authorization: `Bearer ${accessToken}`, signature: signature || undefined };
};

interface Attempt {
  /** The code typed for the first attempt, which may still be open at the second. */
  typedCode?: string;
  /** Whether a refused token may be renewed and the request sent again. */
  renewable: boolean;
}

const attempt = async <Data>(call: Call, { typedCode, renewable }: Attempt): Promise<HttpResponse<Data>> => {
  const code = (await codeFor(call, sendOtp)) ?? typedCode;
  const url = addressOf(call.path, call.options?.params);
  const { headers, body } = encoded(call);
  const proof: HttpRequest['headers'] = isBanksAddress(url) ? await proofs(call, code) : {};
  try {
    return await send<Data>({
      method: call.method,
      url,
      headers: { ClientId: 'mobile', 'Accept-Language': 'fa', ...headers, ...proof },
      body,
      timeout: call.options?.timeout ?? TIMEOUT,
      responseType: call.options?.responseType,
    });
  } catch (error) {
    const isTokenRefused = error instanceof HttpError && error.response?.status === 401;
    if (!isTokenRefused) void handleError(error);
    else if (renewable && proof.authorization && (await hasFreshToken(proof.authorization.slice('Bearer '.length), refreshToken)))
      return attempt<Data>(call, { typedCode: code, renewable: false });
    throw error;
  }
};

const sendOtp = (otpType: string, body: unknown) =>
  attempt<CodeRequest>({ method: 'POST', path: `${OTP}/${otpType}`, body }, { renewable: true });

// Its own refused token must not wait for itself.
const refreshToken = (token: string) =>
  attempt<Tokens>(
    { method: 'POST', path: TOKEN, body: { grantType: 'refresh_token', refreshToken: token, clientId: 'mobile' } },
    { renewable: false },
  );

const request =
  (method: Call['method']) =>
  <Data = unknown>(path: string, body?: unknown, options?: RequestOptions) =>
    attempt<Data>({ method, path, body, options }, { renewable: true });

/**
 * The one way to the bank's server: API objects call it, nobody else touches the network. It asks for one-time codes,
 * signs, renews tokens and tells the customer of failures; a caller catches one only to see to its own screen.
 */
export const HttpService = {
  get: <Data = unknown>(path: string, options?: RequestOptions) =>
    attempt<Data>({ method: 'GET', path, options }, { renewable: true }),
  post: request('POST'),
  put: request('PUT'),
  patch: request('PATCH'),
  delete: <Data = unknown>(path: string, options?: RequestOptions) =>
    attempt<Data>({ method: 'DELETE', path, options }, { renewable: true }),
};
