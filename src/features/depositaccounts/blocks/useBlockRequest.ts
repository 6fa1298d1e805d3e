import { useLockedRequest } from '@/core/hooks/useLocked';
import { getDepositFlag } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';
import { DepositsApi } from '../api';
import type { BlockRequest } from '../types';

/** Blocks or releases an amount. Resolves with true if the bank has confirmed it. */
export function useBlockRequest() {
  const dispatch = useAppDispatch();
  return useLockedRequest(async (body: BlockRequest) => {
    await DepositsApi.blockDeposit(body);
    dispatch(getDepositFlag());
    return true;
  });
}
