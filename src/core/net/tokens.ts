import { endSession } from '../endSession';
import { ROUTE_NAMES } from '../navigation/routeNames';
import { readSignIn, renewTokens, startSignInAfresh, type Tokens } from '../storage/signIn';
import { showToast } from '../toast';
import { HttpError, type HttpResponse } from './transport';

export type SendRefresh = (refreshToken: string) => Promise<HttpResponse<Tokens>>;

const refused = (error: unknown) => error instanceof HttpError && error.response !== undefined && error.response.status < 500;

/** True when there are new tokens. Only a refusal signs the customer out; a lost connection does not. */
const refresh = async (refreshToken: string, send: SendRefresh) => {
  try {
    const { data } = await send(refreshToken);
    await renewTokens(data, refreshToken);
    return true;
  } catch (error) {
    if (refused(error) && (await readSignIn())?.refreshToken === refreshToken) {
      await startSignInAfresh();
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
