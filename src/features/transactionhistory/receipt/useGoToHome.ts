import { useEffect, useState } from 'react';
import { goHome } from '@/core/navigation/goHome';
import { refreshWidgets, updateDepositsAndCards } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';
import { getTransferType } from '@/core/statestore/transfer/actions';

/** The new balances are on their way before Home is shown. */
const HEAD_START_MS = 300;

/** The way out of a receipt: has the balances loaded anew, then opens Home unless the screen has gone meanwhile. */
export function useGoToHome() {
  const dispatch = useAppDispatch();
  const [isLeaving, setLeaving] = useState(false);

  useEffect(() => {
    if (!isLeaving) return undefined;
    dispatch(refreshWidgets());
    dispatch(updateDepositsAndCards());
    dispatch(getTransferType('ALL'));
    const timer = setTimeout(() => {
      setLeaving(false);
      goHome();
    }, HEAD_START_MS);
    return () => clearTimeout(timer);
  }, [isLeaving, dispatch]);

  return () => setLeaving(true);
}
