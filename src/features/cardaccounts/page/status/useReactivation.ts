import { useIsMounted } from '@/core/hooks/useIsMounted';
import { useLockedRequest } from '@/core/hooks/useLocked';
import { changes } from '@/core/net/changes';
import { getCardFlag } from '@/core/statestore/app/actions';
import { useAppDispatch } from '@/core/statestore/store';
import type { Card } from '@/core/types/card';
import { CardsApi } from '../../api';

/** The bank answers before its card system shows the card as active. */
const TAKES_EFFECT_MS = 5000;

/** Activates a "WARM" card. The customer already has it, so its number needn't be typed. */
export function useReactivation({ id, pan }: Card, reload: () => Promise<void>) {
  const dispatch = useAppDispatch();
  const isMounted = useIsMounted();
  return useLockedRequest(async () => {
    await CardsApi.activeCard(id, { pan });
    dispatch(getCardFlag());
    await new Promise<void>((resolve) => setTimeout(resolve, TAKES_EFFECT_MS));
    // What was read at once may still show the card as inactive, also where the customer has gone since.
    changes.note();
    dispatch(getCardFlag());
    if (isMounted.current) await reload();
  });
}
