import { useEffect, useRef } from 'react';
import { TransactionsListTemplate } from '@/features/transactionhistory';
import { useBill } from './bill';

interface Props {
  walletID: string;
  /** Missing while it is read again. */
  balance?: number | null;
  /** The customer has pulled the list down. */
  onRefresh: () => unknown;
}

export const DigitalRialTransactionList = ({ walletID, balance, onRefresh }: Props) => {
  const bill = useBill(walletID);
  const { reload } = bill;

  // After a payment of the customer's own the list loads by itself. Any other change of the balance is somebody else's.
  const before = useRef(balance);
  useEffect(() => {
    const isPaidByOthers = before.current !== undefined && balance !== undefined && before.current !== balance;
    before.current = balance;
    if (isPaidByOthers) void reload();
  }, [balance, reload]);

  const refresh = () => {
    onRefresh();
    return bill.refresh();
  };
  return <TransactionsListTemplate {...bill} refresh={refresh} />;
};
