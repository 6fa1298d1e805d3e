import { useState } from 'react';
import { useChange } from './useChange';

/** The props of a `RefreshControl`. Its spinner is the answer to a pull, so a page that loads by itself shows none. */
export function usePull(loading: boolean, refresh: () => unknown) {
  const [isPulled, setPulled] = useState(false);
  useChange(loading, () => !loading && setPulled(false));
  const onRefresh = () => {
    setPulled(true);
    refresh();
  };
  return { refreshing: isPulled && loading, onRefresh };
}
