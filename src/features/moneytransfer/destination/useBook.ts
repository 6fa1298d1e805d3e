import { useCallback, useMemo, useState } from 'react';
import { useChange } from '@/core/hooks/useChange';
import { useLoad } from '@/core/hooks/useLoad';
import { reportUnlessTold } from '@/core/net/errors';
import { TransferApi } from '../api';
import { useAccountsVersion } from '../parts/useAccountsVersion';
import { applyChange, toGroups, type BookChange } from './groups';

type ShownChange = BookChange & { isConfirmed?: boolean };

/** The saved destinations. They are loaded when first wanted, and again after a transfer, which may have added one. */
export function useBook() {
  const [isWanted, setWanted] = useState(false);
  const load = useCallback(
    async () => (isWanted ? toGroups((await TransferApi.getDestinations({ amount: 0 })).data) : undefined),
    [isWanted],
  );
  const { data, loading, failed, reload } = useLoad(load);
  useChange(useAccountsVersion(), () => void reload());

  const [changes, setChanges] = useState<ShownChange[]>([]);
  useChange(data, () => setChanges((all) => all.filter(({ isConfirmed }) => !isConfirmed)));
  const groups = useMemo(() => data && changes.reduce(applyChange, data), [data, changes]);

  return {
    groups,
    loading,
    failed: failed && !loading,
    reload,

    onOpen: () => {
      if (!isWanted) setWanted(true);
      else if (!loading && (failed || !groups?.length)) void reload();
    },

    /** Shows the change at once, and takes it back if its request fails. */
    change: (change: BookChange, request: Promise<unknown>) => {
      setChanges((all) => [...all, change]);
      request.then(
        () => setChanges((all) => all.map((other) => (other === change ? { ...change, isConfirmed: true } : other))),
        (error: unknown) => {
          reportUnlessTold(error);
          setChanges((all) => all.filter((other) => other !== change));
          // An answer that was lost leaves open what the bank did.
          void reload();
        },
      );
    },
  };
}

export type Book = ReturnType<typeof useBook>;
