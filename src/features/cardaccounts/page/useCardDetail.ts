import { useCallback, useState } from 'react';
import { useCurrent, useStillTrue } from '@/core/hooks/useCurrent';
import { changes } from '@/core/net/changes';
import { getCardDetail } from '@/core/statestore/card/actions';
import { refreshFigures } from '@/core/statestore/refreshFigures';
import { store } from '@/core/statestore/store';
import type { Card } from '@/core/types/card';
import type { Id } from '@/core/types/common';
import { CardsApi } from '../api';

/**
 * The card of an open page. After a change at the bank, `card` is outdated until `isCurrent` is true: open sheets may
 * still use it, but the page must not show it. It isn't read from the store, where a late answer for another card could
 * replace it.
 */
export function useCardDetail(cardID: Id) {
  const { data, loading, reload } = useCurrent(
    useCallback(async () => {
      const { data: record } = await CardsApi.getCardDetails(cardID);
      if (!record?.pan || String(record.id) !== String(cardID)) return undefined;
      store.dispatch(getCardDetail(record));
      return record;
    }, [cardID]),
  );
  const [known, keep] = useState<Card>();
  const accepted = useStillTrue(known);
  const current = data ?? accepted;
  if (current && current !== known) keep(current);

  const refresh = () => {
    store.dispatch(refreshFigures());
    void reload();
  };

  /** Puts what the bank has just accepted into the record, until a newer one has been loaded. */
  const amend = (fields: Partial<Card>) => keep((latest) => latest && changes.amended(latest, fields));
  return { card: current ?? known, isCurrent: !!current, failed: !current && !loading, reload, refresh, amend };
}

export type LoadedCard = ReturnType<typeof useCardDetail> & { card: Card };
