import { useEffect } from 'react';
import { useChange } from '@/core/hooks/useChange';
import type { ScreenProps } from '@/core/navigation/routeNames';
import { TavoroTransactionsTemplate } from './TavoroTransactionsTemplate';
import { useHistory } from './useHistory';

/** Everything that the customer has paid or sent in the app. */
export const TavoroTransactions = ({ route, navigation }: ScreenProps<'tavoroTransactions'>) => {
  const tagName = route.params?.selectedTag?.name;
  const history = useHistory(tagName ? { tagNames: [tagName] } : {});

  useChange(tagName, (name) => {
    if (name) history.onFilter({ tagNames: [name] });
  });
  // Left in the route, the same tag pressed again after a reset would be no change.
  useEffect(() => {
    if (tagName) navigation.setParams({ selectedTag: undefined });
  }, [navigation, tagName]);

  return <TavoroTransactionsTemplate {...history} />;
};
