import type { Query } from '@/core/net/address';
import { isRecord } from '@/core/util/records';
import { TransactionsApi } from '../api';
import type { TransactionDetailsParams } from '../types';

/** A booking of a statement is found by what its row said. What the app made needs only its reference. */
export async function getDetails(params: TransactionDetailsParams) {
  const { referenceKey, isTavoro, accountNumber, transactionDate, code, additionalParams } = params;
  if (!referenceKey) return undefined;
  const query = isTavoro ? undefined : { accountNumber, time: transactionDate, code, ...(additionalParams as Query) };
  const { data } = await TransactionsApi.getTransactionsDetails(referenceKey, query);
  return isRecord(data) ? data : undefined;
}
