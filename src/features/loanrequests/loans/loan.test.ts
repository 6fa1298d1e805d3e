/*
 * Pins down the arithmetic and wording that `loan.ts` derives from a loan record: sums with the
 * penalty, the guarantee check, the rows of details and the payload of a payment. Amounts go in as
 * strings, as in the bank's record, and come out as numbers or as formatted text.
 */
import type { Deposit } from '@/core/types/deposit';
import type { LoanDetail } from '../loanTypes';
import { amountToPay, detailsOf, isGuaranteed, paymentOf } from './loan';

// Swaps the payments entry for its payload module alone, so `ownLoanPayload` still runs for real
// and the last test sees what it builds.
jest.mock('@/features/payments', () => jest.requireActual<object>('@/features/payments/check/payloads'));

const loanWith = (loanDetail: LoanDetail) => ({ loanId: '7100000000029', loanDetail });
/**
 * Gives undefined both for a row without a value and for a row name that doesn't exist, so a
 * misspelt name would satisfy the cases that expect undefined.
 */
const shown = (detail: LoanDetail, row: string) => detailsOf(loanWith(detail)).find(({ name }) => name === row)?.value;

test.each([
  [{ installmentAmount: '5000000', penaltyAmount: '250000' }, 5_250_000],
  [{ installmentAmount: '0', penaltyAmount: '250000' }, 250_000],
  [{ installmentAmount: '5000000', penaltyAmount: null }, 5_000_000],
  [{ installmentAmount: null, penaltyAmount: '250000' }, undefined],
])('the instalment of %j costs %s', (detail, amount) => {
  expect(amountToPay(loanWith(detail))).toBe(amount);
});

test.each([
  ['002', true],
  ['02', false],
  [undefined, false],
])('relation %s is a guarantee: %s', (customerRelationCode, expected) => {
  expect(isGuaranteed({ loanId: '1', customerRelationCode })).toBe(expected);
});

test.each([
  ['تعداد اقساط باقی مانده', { totalInstallmentsNo: '12', currentInstalledNo: '0' }, '12'],
  ['تعداد اقساط باقی مانده', { totalInstallmentsNo: '12', currentInstalledNo: '12' }, '0'],
  ['تعداد اقساط باقی مانده', { currentInstalledNo: '4' }, undefined],
  ['مبلغ بدهی سررسید شده', { currentInstallmentAmount: '5000000', penaltyAmount: '250000' }, '5٬250٬000 ریال'],
  ['مبلغ جریمه', { penaltyAmount: '' }, undefined],
  ['تاریخ اعطاء', {}, undefined],
])('"%s" of %j reads %s', (row, detail, value) => {
  expect(shown(detail, row)).toBe(value);
});

// Three instalments are overdue here: 15,000,000 + 250,000 is reported as due, while the amount to
// pay stays 5,000,000 + 250,000.
test('the final check asks for one instalment and the penalty, however many are overdue', () => {
  const loan = loanWith({
    installmentAmount: '5000000',
    currentInstallmentAmount: '15000000',
    penaltyAmount: '250000',
    payableAmount: '40250000',
  });
  const payload = paymentOf(loan, { accountNumber: '0100000001005' } as Deposit);
  expect(payload).toMatchObject({ amount: 5_250_000, detail: { payableAmount: '40250000' } });
  expect(payload.data.map(({ label, description }) => [label, description])).toEqual(
    expect.arrayContaining([
      ['مانده تسهیلات', '40٬250٬000 ریال'],
      ['مبلغ سر رسید شده', '15٬250٬000 ریال'],
    ]),
  );
});
