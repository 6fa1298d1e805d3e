import { useChange } from '@/core/hooks/useChange';
import { TransactionsListTemplate } from '@/features/transactionhistory';
import { useBill } from './bill';

interface Props {
  walletID: string;
  /** Another balance means that entries are missing. */
  balance?: number | null;
  /** The customer has pulled the list down. */
  onRefresh: () => unknown;
}

export const DigitalRialTransactionList = ({ walletID, balance, onRefresh }: Props) => {
  const bill = useBill(walletID);
  useChange(balance, () => void bill.reload());
  const refresh = () => {
    onRefresh();
    return bill.refresh();
  };
  return <TransactionsListTemplate {...bill} refresh={refresh} />;
};
