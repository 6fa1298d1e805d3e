import type { ScreenProps } from '@/core/navigation/routeNames';
import { TavoroTransactionsTemplate } from './TavoroTransactionsTemplate';
import { useHistory } from './useHistory';

/** The history of all payments and transfers that were made in the app, or of those with one tag. */
export const TavoroTransactions = ({ route }: ScreenProps<'tavoroTransactions'>) => {
  const tagName = route.params?.selectedTag?.name;
  const history = useHistory(tagName ? { tagNames: [tagName] } : {});
  return <TavoroTransactionsTemplate {...history} />;
};
