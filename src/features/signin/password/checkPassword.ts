import { unreadableAnswer } from '@/core/net/failures';
import { tokensOf } from '@/core/net/tokens';
import { AuthApi } from '../api';
import type { LoginAnswer } from '../types';

/**
 * Resolves only if the bank has accepted the password, and its answer contains the customer and a token. `code` is the
 * customer's national code or identity number.
 */
export const checkPassword = async (password: string) => {
  const response = await AuthApi.login({ password });
  const data = response.data as LoginAnswer | null;
  const code = data?.nationalCode || data?.foreignId;
  if (!code || !tokensOf(data.token).accessToken) throw unreadableAnswer(response, { isOfLock: true });
  return { data, code };
};
