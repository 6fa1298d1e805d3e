import { endSession } from '../endSession';
import { ROUTE_NAMES } from '../navigation/routeNames';
import { readSignIn, renewTokens, startSignInAfresh, type Tokens } from '../storage/signIn';
import { showToast } from '../toast';
import { isBlockedByVpn, reportUnlessTold } from './errors';
import { unreadableAnswer } from './failures';
import { HttpError, type HttpResponse } from './transport';

export type SendRefresh = (refreshToken: string) => Promise<HttpResponse<Tokens>>;

const BUSY = [408, 429];

const TOKEN_NAMES = ['accessToken', 'refreshToken', 'fileToken'] as const;

/** The tokens of an answer and nothing else: its other fields must not overwrite the flags of the sign-in record. */
export const tokensOf = (answer: Partial<Tokens> | null | undefined): Partial<Tokens> =>
  Object.fromEntries(
    TOKEN_NAMES.map((name) => [name, answer?.[name]] as const).filter(
      ([, token]) => typeof token === 'string' && token,
    ),
  );

/** Whether the bank itself has refused the refresh token, rather than a gateway or a filter. */
const isRefused = (error: unknown) => {
  const response = error instanceof HttpError ? error.response : undefined;
  if (!response || isBlockedByVpn(response)) return false;
  return response.status >= 400 && response.status < 500 && !BUSY.includes(response.status);
};

/** True when there are new tokens. Only a refusal signs the customer out; a lost connection does not. */
const refresh = async (refreshToken: string, send: SendRefresh) => {
  try {
    const response = await send(refreshToken);
    const tokens = tokensOf(response.data);
    if (!tokens.accessToken) throw unreadableAnswer(response);
    return await renewTokens(tokens, refreshToken);
  } catch (error) {
    reportUnlessTold(error);
    if (isRefused(error) && (await startSignInAfresh({ refreshToken }))) {
      endSession(ROUTE_NAMES.nationalCodeScreen);
      showToast('دسترسی غیرمجاز!', 'با تیم پشتیبانی تماس بگیرید.');
    }
    return false;
  }
};

let running: Promise<boolean> | undefined;

/**
 * Whether a request that was refused for its token can be sent again with another one. However many ask at once, the
 * refresh token, which works only once, is used once.
 */
export const hasFreshToken = async (usedToken: string, send: SendRefresh) => {
  const { accessToken, refreshToken } = (await readSignIn()) ?? {};
  if (accessToken && accessToken !== usedToken) return true;
  if (!refreshToken) return false;
  running ??= refresh(refreshToken, send).finally(() => {
    running = undefined;
  });
  return running;
};
