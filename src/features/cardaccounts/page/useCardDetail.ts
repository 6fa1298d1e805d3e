import { useCallback, useState } from 'react';
import { useLoad } from '@/core/hooks/useLoad';
import type { Card } from '@/core/types/card';
import type { Id } from '@/core/types/common';
import { CardsApi } from '../api';

export interface LoadedCard {
  card: Card;
  reload: () => Promise<void>;
  /** Puts what the bank has just accepted into the record, until a newer one has been loaded. */
  amend: (changes: Partial<Card>) => void;
}

/** The record of one page. It is kept out of the store, where a late answer for another card could replace it. */
export function useCardDetail(cardID: Id) {
  const { data, loading, reload } = useLoad(
    useCallback(async () => {
      const { data: record } = await CardsApi.getCardDetails(cardID);
      return record?.pan && String(record.id) === String(cardID) ? record : undefined;
    }, [cardID]),
  );
  const [amended, setAmended] = useState<{ loaded?: Card; card?: Card }>({});
  const card = amended.loaded === data ? amended.card : data;
  const amend = (changes: Partial<Card>) => setAmended({ loaded: data, card: card && { ...card, ...changes } });
  return { card, failed: !card && !loading, reload, amend };
}
