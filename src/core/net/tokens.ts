import { inTurn } from '@/platform/turns';
import { endRefusedSignIn } from '../endSession';
import { session } from '../session';
import { readSignIn, renewTokens, type Tokens } from '../storage/signIn';
import { isBlockedByVpn, reportUnlessTold, serverError } from './errors';
import { onWhichErrorRefresh, unreadableAnswer } from './failures';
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

/**
 * Whether the bank itself has refused the refresh token, rather than a gateway or a filter. If it refuses the device,
 * `handleError` ends the sign-in.
 */
export const isRenewalRefused = (error: unknown) => {
  const response = error instanceof HttpError ? error.response : undefined;
  if (!response || isBlockedByVpn(response) || onWhichErrorRefresh(serverError(error)?.code)) return false;
  return response.status >= 400 && response.status < 500 && !BUSY.includes(response.status);
};

/** True if the device now has another access token than the refused one. */
const renew = async (refused: string | undefined, send: SendRefresh) => {
  const { accessToken, refreshToken } = (await readSignIn()) ?? {};
  // Another tab of the browser may have renewed or ended the sign-in meanwhile.
  if (accessToken !== refused) return Boolean(accessToken);
  try {
    if (refreshToken) {
      const response = await send(refreshToken);
      const tokens = tokensOf(response.data);
      if (!tokens.accessToken) throw unreadableAnswer(response, { isOfLock: session.isLocked() });
      return await renewTokens(tokens, refreshToken);
    }
  } catch (error) {
    reportUnlessTold(error);
    // Only a refusal signs the customer out; a lost connection does not.
    if (!isRenewalRefused(error)) return false;
  }
  if (await endRefusedSignIn({ refreshToken })) return false;
  // Where a browser can't keep its tabs from renewing at once, another one has been faster.
  return Boolean((await readSignIn())?.accessToken);
};

let running: Promise<boolean> | undefined;

/**
 * Gets another token for a request that was refused for its own, or for having none. Resolves with whether it can be
 * sent again. However many ask at once, also in several tabs, the refresh token, which works only once, is used once.
 */
export const replaceRefusedToken = (refused: string | undefined, send: SendRefresh) =>
  (running ??= inTurn('renewal of tokens', () => renew(refused, send)).finally(() => {
    running = undefined;
  }));
