import { cardCalls } from '@/core/net/cardCalls';
import { depositCalls } from '@/core/net/depositCalls';
import { send } from '@/core/net/transport';
import { widgetCalls } from '@/core/net/widgetCalls';
import { getBoughtReport } from '@/features/extraservices/credit/api';
import { InvestmentApi } from '@/features/extraservices/funds/api';
import { PresentApi } from '@/features/gifts/api';
import { BpmsApi } from '@/features/loanrequests/api';
import { TransferApi } from '@/features/moneytransfer/api';
import { ContactsApi, MyBillsApi, PaymentApi } from '@/features/payments/api';
import { DigitalRialApi } from '@/features/rialwallets/api';
import { TransactionsApi } from '@/features/transactionhistory/api';

jest.mock('@/platform/storage', () => jest.requireActual<object>('@/platform/storage/testStorage'));
jest.mock('@/core/net/transport', () => ({
  ...jest.requireActual<object>('@/core/net/transport'),
  send: jest.fn(),
}));

const answer = (status: number, data: unknown) => jest.mocked(send).mockResolvedValue({ status, headers: {}, data });

/** Where customers look whether an order was carried out. If it seems that it wasn't, they order again. */
it.each<[string, () => Promise<unknown>]>([
  ['a due bill', () => PaymentApi.inquiryBill('TEL', '1')],
  ['automatic transfers', () => TransferApi.getAutoTransferList({ hasMoreData: false, page: 0, size: 1 })],
  ['bills of direct debits', () => MyBillsApi.getMyBills({ page: 0, size: 1 })],
  ['cards', cardCalls.getCards],
  ['credit reports', getBoughtReport],
  ['deposits', depositCalls.getDeposits],
  ['direct debits', () => ContactsApi.getContacts({ contactType: 'BILL' })],
  ['fund orders', () => InvestmentApi.investments(1)],
  ['gifts', () => PresentApi.getListOfDigitalGift({ presentType: 'SENT_PRESENT', size: 1, page: 0 })],
  ['loans', BpmsApi.getCustomerFacilities],
  ['the history', () => TransactionsApi.getTavoroTransactions({ page: 0 })],
  ['the latest payments at Home', () => widgetCalls.getWidgetData(1)],
  ['the statement', () => TransactionsApi.getTransactionsList({ page: 1, accountNumber: '1' })],
  ['wallets', DigitalRialApi.getDigitalRialWallet],
  ["a wallet's statement", () => DigitalRialApi.getDigitalRialBill({ page: 0, walletId: '1' })],
])('an empty answer says that there are none, the words of a gateway never do: %s', async (_, read) => {
  answer(200, { message: 'ok' });
  await expect(read()).rejects.toThrow('no answer');
  answer(200, '');
  await expect(read()).resolves.toBeDefined();
});
