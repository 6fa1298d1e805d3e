import { reportUnlessTold } from '@/core/net/errors';
import { UserApi } from '@/core/net/UserApi';
import type { TransferSource } from '@/core/types/transfer';

/** A receipt doesn't tell when its card expires. If the bank doesn't either, the customer types it at the final check. */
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
