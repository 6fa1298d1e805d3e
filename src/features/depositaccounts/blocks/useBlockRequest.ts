import { useLockedRequest } from '@/core/hooks/useLocked';
import { DepositsApi } from '../api';
import type { BlockRequest } from '../types';

/** Blocks or releases an amount. Resolves with true if the bank has confirmed it. */
export function useBlockRequest() {
  return useLockedRequest(async (body: BlockRequest) => {
    await DepositsApi.blockDeposit(body);
    return true;
  });
}
