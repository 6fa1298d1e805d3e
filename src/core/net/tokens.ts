import { endSession } from '../endSession';
import { ROUTE_NAMES } from '../navigation/routeNames';
import { readSignIn, renewTokens, startSignInAfresh, type Tokens } from '../storage/signIn';
import { showToast } from '../toast';
import { isBlockedByVpn } from './errors';
import { HttpError, type HttpResponse } from './transport';

export type SendRefresh = (refreshToken: string) => Promise<HttpResponse<Tokens>>;

const BUSY = [408, 429];

/** The bank itself says no to this token. */
const isRefused = (error: unknown) => {
  const response = error instanceof HttpError ? error.response : undefined;
  return (
    response !== undefined && response.status < 500 && !BUSY.includes(response.status) && !isBlockedByVpn(response)
  );
};

/** True when there are new tokens. Only a refusal signs the customer out; a lost connection does not. */
const refresh = async (refreshToken: string, send: SendRefresh) => {
  try {
    const { data } = await send(refreshToken);
    return await renewTokens(data, refreshToken);
  } catch (error) {
    if (isRefused(error) && (await startSignInAfresh(refreshToken))) {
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
