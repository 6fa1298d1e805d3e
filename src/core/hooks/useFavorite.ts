import { useState } from 'react';
import type { Id } from '../types/common';
import { favoriteMessage } from '../util/favoriteMessage';
import { useLockedRequest } from './useLocked';

/**
 * The star that marks a deposit or a card as a favourite. The bank's request toggles the star, so it is never repeated.
 * `becomeFavorite` sends it, and resolves with true if it succeeded. `favorite` then has the new value, until `account`
 * is loaded again.
 */
export function useFavorite(
  kind: 'card' | 'deposit',
  account: { id: Id; favorite?: boolean },
  send: (id: Id) => Promise<unknown>,
) {
  const [switched, setSwitched] = useState<{ account: object; favorite: boolean }>();
  const favorite = switched?.account === account ? switched.favorite : !!account.favorite;

  const [becomeFavorite, isSwitching] = useLockedRequest(async () => {
    await send(account.id);
    setSwitched({ account, favorite: !favorite });
    favoriteMessage(favorite, kind);
    return true;
  });
  return { favorite, becomeFavorite, isSwitching };
}
