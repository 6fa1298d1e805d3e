import { useCallback, useMemo, useState } from 'react';
import { useChange } from '@/core/hooks/useChange';
import { useCurrent } from '@/core/hooks/useCurrent';
import { noteDoubt } from '@/core/net/changes';
import { reportUnlessTold } from '@/core/net/errors';
import { quietly } from '@/core/net/quietly';
import { toGroups } from '@/core/util/destinations';
import { TransferApi } from '../api';
import { applyChange, type BookChange } from './groups';

type ShownChange = BookChange & { confirmedAt?: number };

/**
 * The saved destinations. They are loaded when the sheet first opens, and again after a transfer, which may have added
 * one.
 */
export function useBook() {
  const [isWanted, setWanted] = useState(false);
  const load = useCallback(async () => {
    if (!isWanted) return undefined;
    const askedAt = performance.now();
    return { askedAt, groups: toGroups((await TransferApi.getDestinations({ amount: 0 })).data) };
  }, [isWanted]);
  const { data, loading, failed, reload } = useCurrent(load);

  const [shown, setShown] = useState<ShownChange[]>([]);
  // A list that was requested before the bank made the change doesn't have it yet.
  const isMissed = ({ confirmedAt = Infinity }: ShownChange) => !data || confirmedAt > data.askedAt;
  useChange(data, () => setShown((all) => all.filter(isMissed)));
  const groups = useMemo(() => data && shown.reduce(applyChange, data.groups), [data, shown]);

  return {
    groups,
    loading,
    failed: failed && !loading,
    reload,

    onOpen: () => {
      if (!isWanted) setWanted(true);
      else if (!loading && (failed || !groups?.length)) void quietly(reload);
    },

    /** Shows the change at once, and takes it back if its request fails. */
    change: (change: BookChange, request: Promise<unknown>) => {
      setShown((all) => [...all, change]);
      request.catch(noteDoubt).then(
        () => {
          const confirmed = { ...change, confirmedAt: performance.now() };
          setShown((all) => all.map((other) => (other === change ? confirmed : other)));
        },
        (error: unknown) => {
          reportUnlessTold(error);
          setShown((all) => all.filter((other) => other !== change));
        },
      );
    },
  };
}

export type Book = ReturnType<typeof useBook>;
