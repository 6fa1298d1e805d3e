import type { Query } from '@/core/net/address';
import {
  AUTOMATIC_TRANSFER,
  pathTo,
  SUGGESTED_TAGS,
  TAGS,
  TAVORO_TRANSACTION,
  TRANSACTION_DETAIL,
  TRANSACTIONS,
} from '@/core/net/endpoints';
import { HttpService } from '@/core/net/HttpService';
import { moneyOrderWithoutAnswer } from '@/core/net/moneyOrder';
import { tagCalls } from '@/core/net/tagCalls';
import type { Id } from '@/core/types/common';
import type { InAppTransferRow, StatementRow } from '@/core/types/transaction';
import type { AutomaticTransferRequest, TransactionDetail, TransactionsPage } from './types';

/** An empty parameter such as "type=" must not be sent: the bank would find no transaction for it. */
const withoutEmpty = (query: Query) => Object.fromEntries(Object.entries(query).filter(([, value]) => value !== ''));

export const TransactionsApi = {
  /** The first page is 1. An answer without a body means that there are no more pages. */
  getTransactionsList: (params: { page: number; accountNumber: string }) =>
    HttpService.get<TransactionsPage<StatementRow>>(TRANSACTIONS, { params, none: {} }),

  getTransactionsDetails: (referenceKey: string, params?: Query) =>
    HttpService.get<TransactionDetail | undefined>(pathTo(TRANSACTION_DETAIL, referenceKey), { params }),

  /** The first page is 0. Filters: `accountNumber`, `destination`, `tagNames`, `from`, `to`, `type`. */
  getTavoroTransactions: (params: Query & { page: number }) =>
    HttpService.get<TransactionsPage<InAppTransferRow>>(TAVORO_TRANSACTION, {
      params: withoutEmpty(params),
      none: {},
    }),

  getReceiptPdf: (receiptPdfUrl: string) =>
    HttpService.get<ArrayBuffer | undefined>(receiptPdfUrl, { responseType: 'arraybuffer' }),

  createAutomaticTransfer: (body: AutomaticTransferRequest) => moneyOrderWithoutAnswer(AUTOMATIC_TRANSFER, body),

  /** Cancels all future runs. */
  cancelAutomaticTransfer: (id: Id) =>
    moneyOrderWithoutAnswer(pathTo(AUTOMATIC_TRANSFER, id), undefined, { method: 'DELETE' }),
};

interface TagBody {
  name: string;
  color: string;
}

export const TagsApi = {
  ...tagCalls,

  createTag: (body: TagBody) => HttpService.post(TAGS, body),
  updateTag: (body: TagBody) => HttpService.put(TAGS, body),
  deleteTag: () => HttpService.delete(TAGS),
  getDefaultTags: () => HttpService.get<unknown>(SUGGESTED_TAGS),

  /** `tags` replaces all tags of the transaction. */
  appendTagToTransaction: (id: Id, body: { tags: TagBody[] }) =>
    HttpService.post(pathTo(TRANSACTIONS, id, 'tag'), body),
};
