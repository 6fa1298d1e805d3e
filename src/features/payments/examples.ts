import type { Examples } from '@/core/navigation/screenExamples';
import { PaymentApi } from './api';
import { kindsOf } from './bill/kinds';
import { billPayload, thirdPartyLoanPayload } from './check/payloads';

const deposit = { accountNumber: '0101234567001', title: 'خرج خانه' };

const billOfKind = (id: string, billId?: string) => async () => {
  const billTypes = kindsOf((await PaymentApi.getBillTypes()).data);
  return { billTypes, billType: { ...billTypes.find((kind) => kind.id === id)!, billId } };
};

export const examples: Examples = {
  bill: [undefined],
  billDirectDebit: [undefined],
  billPayment: [billOfKind('water', '1234567890117'), billOfKind('mobile', '09121234567'), billOfKind('paymentNumber')],
  package: [undefined],
  paymentFinalCheck: [
    billPayload({
      deposit,
      amount: 1_234_000,
      identifier: '1234567890117',
      kind: { title: 'آب', icon: 'WaterBill' },
      billId: '1234567890117',
      paymentId: '123400158',
    }),
    thirdPartyLoanPayload({
      deposit,
      amount: 5_250_000,
      loanId: '7001',
      payableAmount: '42000000',
      borrower: 'رضا احمدی',
    }),
  ],
  receiptPayment: [{ data: { transactionDate: '۵ دی ۱۴۰۵', originKey: '502400000001' } }],
  topUp: [undefined, { voiceCommand: { amount: 100_000, destinations: [{ contact: { number: '09351234567' } }] } }],
};
