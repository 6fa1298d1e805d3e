import { paymentOrder } from './orders';
import {
  billPayload,
  openDepositPayload,
  ownLoanPayload,
  packagePayload,
  thirdPartyLoanPayload,
  topUpPayload,
} from './payloads';

jest.mock('@/core/net/HttpService', () => ({ HttpService: {} }));

const deposit = { accountNumber: '111' };
const phone = { deposit, phoneNumber: '09351234567', operator: 'IRANCELL' };
const purchase = { account: '111', cellNumber: '09351234567', operatorCode: 'IRANCELL', saveContact: false };
const loan = { deposit, amount: '5250000', loanId: 7001 };

it.each([
  [
    '/topup/buy',
    topUpPayload({ ...phone, amount: 50_000, chargeType: { id: 'NORMAL_ALL' } }),
    { ...purchase, amount: 50_000, chargeType: 'NORMAL_ALL' },
  ],
  [
    '/package/buy',
    packagePayload({
      ...phone,
      amount: 99_000,
      simType: { id: 'CREDIT', title: 'اعتباری' },
      package: { id: 8, title: 'روزانه' },
    }),
    { ...purchase, amount: 99_000, chargeType: 'CREDIT', packageId: 8 },
  ],
  [
    '/refund/bill/payment',
    billPayload({
      deposit,
      amount: '1234000',
      identifier: '02188888888',
      kind: { title: 'تلفن' },
      billId: '0456789012344',
      paymentId: '123400158',
    }),
    {
      account: '111',
      amount: '1234000',
      phoneNumber: '02188888888',
      billId: '0456789012344',
      paymentId: '123400158',
      saveContact: false,
    },
  ],
  [
    '/loans/payment/selvane',
    ownLoanPayload({ ...loan, showMoreDetail: true }),
    { fromAccount: '111', loanId: 7001, amount: 0 },
  ],
  [
    '/loans/payment/selvane',
    thirdPartyLoanPayload(loan),
    { fromAccount: '111', loanId: 7001, amount: 0, saveContact: false },
  ],
])('sends %s what it needs', (path, payload, body) => {
  const call = paymentOrder(payload, { saveContact: false })?.call;
  expect([call?.path, call?.body]).toEqual([path, body]);
});

describe('opening a deposit', () => {
  const opening = {
    offer: { id: 3, title: 'بلندمدت' },
    deposit,
    amount: 9_000_000,
    interestDeposit: { accountNumber: '222' },
    interestDay: { id: 15, title: 'پانزدهم' },
    signers: [{ signSerial: 1 }, { signSerial: 2 }],
  };
  const always = {
    accountNumberToChargeFees: '111',
    accountNumberToDepositInterest: '222',
    accountOpeningOfferId: 3,
    interestPayingDayOfMonth: 15,
    signers: [{ signSerial: 1 }],
  };

  it.each([
    [
      { haveAmount: true, group: { id: '44' } },
      { accountNumberToWithdrawInitialDepositAmount: '111', initialDepositAmount: 9_000_000, depositGroup: '44' },
    ],
    [
      { haveAmount: false, group: { id: '' } },
      { accountNumberToWithdrawInitialDepositAmount: null, initialDepositAmount: null },
    ],
  ])('with %j', (choice, body) => {
    expect(openDepositPayload({ ...opening, ...choice }).order).toStrictEqual({ ...always, ...body });
  });
});
