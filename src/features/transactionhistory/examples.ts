import type { Examples } from '@/core/navigation/screenExamples';
import { TransactionsApi } from './api';

async function newest(type: string) {
  const { data } = await TransactionsApi.getTavoroTransactions({ page: 0, type });
  return data?.transactions?.[0]?.receiptReference ?? '';
}

const receiptOf = (type: string, status: string) => async () => {
  const { data } = await TransactionsApi.getTransactionsDetails(await newest(type));
  return { transferDetails: { ...data, status }, destination: data?.destination, isTavoro: true, type };
};

export const examples: Examples = {
  tavoroTransactions: [undefined, { selectedTag: { name: 'خانه' } }],
  receipt: [receiptOf('PAYA', 'SUCCESS'), receiptOf('CHARGE', 'UNKNOWN'), receiptOf('BILL', 'FAILED')],
  transactionDetails: [
    async () => ({ referenceKey: await newest('CHARGE'), isTavoro: true, status: 'SUCCESS', balance: 1_000_000 }),
    async () => ({ referenceKey: await newest('CARD'), title: 'انتقال وجه' }),
  ],
};
