import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { refreshFigures } from '@/core/statestore/refreshFigures';
import { store } from '@/core/statestore/store';
import type { Card } from '@/core/types/card';
import { CardsApi } from '../../api';

/** How long the bank's card system may still show a card as inactive after the bank has confirmed its activation. */
const TAKES_EFFECT_MS = 5000;

/** Activates a "WARM" card. The customer already has it, so its number needn't be typed. */
export function useReactivation({ id, pan }: Card, reload: () => Promise<void>) {
  const isMounted = useIsMounted();
  return useLockedRequest(async () => {
    await CardsApi.activeCard(id, { pan });
    await new Promise<void>((resolve) => setTimeout(resolve, TAKES_EFFECT_MS));
    // A list that was loaded during this time may still show the card as inactive.
    store.dispatch(refreshFigures());
    if (isMounted.current) await reload();
  });
}
