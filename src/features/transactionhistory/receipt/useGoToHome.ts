import { useEffect, useState } from 'react';
import { goHome } from '@/core/navigation/goHome';
import { refreshFigures } from '@/core/statestore/refreshFigures';
import { useAppDispatch } from '@/core/statestore/store';
import { getTransferType } from '@/core/statestore/transfer/actions';

/** The new balances are requested this long before Home opens. */
const HEAD_START_MS = 300;

/** Leaves a receipt: reloads the balances, then opens Home, unless the receipt has been closed meanwhile. */
export function useGoToHome() {
  const dispatch = useAppDispatch();
  const [isLeaving, setLeaving] = useState(false);

  useEffect(() => {
    if (!isLeaving) return undefined;
    dispatch(refreshFigures());
    dispatch(getTransferType('ALL'));
    const timer = setTimeout(() => {
      setLeaving(false);
      goHome();
    }, HEAD_START_MS);
    return () => clearTimeout(timer);
  }, [isLeaving, dispatch]);

  return () => setLeaving(true);
}
