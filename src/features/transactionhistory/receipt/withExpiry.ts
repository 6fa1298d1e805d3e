import { reportUnlessTold } from '@/core/net/errors';
import { UserApi } from '@/core/net/UserApi';
import type { TransferSource } from '@/core/types/transfer';

/**
 * Adds the expiry date of the paying card, which a receipt doesn't contain. If the bank doesn't know it either, the
 * customer types it on the final check.
 */
export async function withExpiry(source: TransferSource): Promise<TransferSource> {
  const { pan } = source.info;
  if (source.type !== 'CARD' || !pan || source.expireMonth || source.info.expireMonth) return source;
  try {
    const { data } = await UserApi.getUserInfo(pan);
    return { ...source, expireMonth: data?.expireMonth, expireYear: data?.expireYear };
  } catch (error) {
    reportUnlessTold(error);
    return source;
  }
}
