import { useEffect } from 'react';
import { useChange } from '@/core/hooks/useChange';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { TavoroTransactionsTemplate } from './TavoroTransactionsTemplate';
import { useHistory } from './useHistory';

/** The history of all payments and transfers that were made in the app. */
export const TavoroTransactions = ({ route, navigation }: ScreenProps<'tavoroTransactions'>) => {
  const tagName = route.params?.selectedTag?.name;
  const history = useHistory(tagName ? { tagNames: [tagName] } : {});

  useChange(tagName, (name) => {
    if (name) history.onFilter({ tagNames: [name] });
  });
  // If the tag stayed in the route's parameters, choosing it again after a reset would be no change, and do nothing.
  useEffect(() => {
    if (tagName) navigation.setParams({ selectedTag: undefined });
  }, [navigation, tagName]);

  return <TavoroTransactionsTemplate {...history} />;
};
