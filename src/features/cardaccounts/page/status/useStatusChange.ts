import { getCardFlag } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';

/**
 * Awaits a request that blocks or activates a card, then has the lists loaded anew. After a failure the page is loaded
 * anew too: the bank may have made the change though its answer was lost.
 */
export function useStatusChange(reload: () => Promise<void>) {
  const dispatch = useAppDispatch();
  return async (request: Promise<unknown>) => {
    try {
      await request;
    } catch (error) {
      void reload();
      throw error;
    } finally {
      dispatch(getCardFlag());
    }
  };
}
