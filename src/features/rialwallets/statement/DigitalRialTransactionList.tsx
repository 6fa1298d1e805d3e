import { useEffect, useRef } from 'react';
import { TransactionsListTemplate } from '@/features/transactionhistory';
import { useBill } from './bill';

interface Props {
  walletID: string;
  /** Undefined while it is loaded again. */
  balance?: number | null;
  /** Called when the list is pulled down. */
  onRefresh: () => unknown;
}

export const DigitalRialTransactionList = ({ walletID, balance, onRefresh }: Props) => {
  const bill = useBill(walletID);
  const { reload } = bill;

  // After the customer's own payments the list loads again by itself. Any other change of the balance comes from
  // somebody else's payment.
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
