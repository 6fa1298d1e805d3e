import type { Examples } from '@/core/navigation/screenExamples';
import { billPayload, thirdPartyLoanPayload } from './check/payloads';

const deposit = { accountNumber: '0101234567001', title: 'خرج خانه' };

export const examples: Examples = {
  billDirectDebit: [undefined],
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
};
