import { useAppSelector } from '@/core/statestore/store';

/** Changes whenever money has moved, or a card or a deposit has changed. */
export const useAccountsVersion = () =>
  useAppSelector(({ app }) => `${app.transactionsFLag}/${app.cardFlag}/${app.depositFlag}`);
