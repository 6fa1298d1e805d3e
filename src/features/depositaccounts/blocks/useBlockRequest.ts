import { reportUnlessTold } from '@/core/net/errors';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { getDepositFlag } from '@/core/statestore/app/actions';
import { fetchDepositDetail } from '@/core/statestore/deposit/fetchDepositDetail';
import { useAppDispatch } from '@/core/statestore/store';
import { DepositsApi } from '../api';
import type { BlockRequest } from '../types';

/**
 * Blocks or releases, and resolves with true if the bank says that it has. The deposit is read again after a failure
 * too: the bank may have done the work and its answer been lost, and the customer must see that before trying again.
 */
export function useBlockRequest() {
  const dispatch = useAppDispatch();
  return useLockedRequest(async (body: BlockRequest) => {
    try {
      await DepositsApi.blockDeposit(body);
      dispatch(getDepositFlag());
      return true;
    } finally {
      dispatch(fetchDepositDetail(body.accountNumber)).catch(reportUnlessTold);
    }
  });
}
