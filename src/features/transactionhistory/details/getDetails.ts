import type { Query } from '@/core/net/address';
import { isRecord } from '@/core/util/records';
import { TransactionsApi } from '../api';
import type { TransactionDetailsParams } from '../types';

/**
 * To find a transaction of a statement, the bank also needs the data of its row. For one that was made in the app, the
 * reference is enough.
 */
export async function getDetails(params: TransactionDetailsParams) {
  const { referenceKey, isTavoro, accountNumber, transactionDate, code, additionalParams } = params;
  if (!referenceKey) return undefined;
  const query = isTavoro ? undefined : { accountNumber, time: transactionDate, code, ...(additionalParams as Query) };
  const { data } = await TransactionsApi.getTransactionsDetails(referenceKey, query);
  return isRecord(data) ? data : undefined;
}
