import { descriptionOf, detailsOf, hasDetails, isDebit, type TransactionRow } from './transactionRow';

const booking = (values: Partial<TransactionRow>): TransactionRow => ({ transactionDate: '2026-12-20', ...values });

test.each<[Partial<TransactionRow>, boolean]>([
  [{ transactionAmountDebit: 5_000_000, transactionAmountCredit: 0 }, true],
  [{ transactionAmountDebit: 0, transactionAmountCredit: 5_000_000 }, false],
  [{ transactionAmountDebit: null, transactionAmountCredit: 5_000_000 }, false],
  [{ transactionAmountCredit: 5_000_000 }, false],
  [{}, true],
])('%j went out: %s', (row, expected) => {
  expect(isDebit(booking(row))).toBe(expected);
});

const inApp = (tavoroTransaction: TransactionRow['tavoroTransaction']) => ({ isTavoro: true, tavoroTransaction });

test.each<[Partial<TransactionRow>, string]>([
  [{ extraInformation: 'A1234فروشگاه محله' }, 'فروشگاه محله'],
  [{ extraInformation: 'ATM شعبه مرکزی' }, 'ATM شعبه مرکزی'],
  [{ extraInformation: 'ا'.repeat(33) }, `${'ا'.repeat(29)}...`],
  [inApp({ userDescription: '', extraDescription: 'اجاره' }), 'اجاره'],
  [inApp({ userDescription: 'اجاره آذر', extraDescription: 'اجاره' }), 'اجاره آذر'],
  [{}, ''],
])('%j is described as "%s"', (row, expected) => {
  expect(descriptionOf(booking(row), 32)).toBe(expected);
});

test.each<[string, Partial<TransactionRow>, string[], boolean]>([
  ['a booking, to a customer who may see them', {}, ['supplementary_bill'], true],
  ['a booking, to another', {}, ['login'], false],
  ['a transfer of the app, to everybody', inApp({ type: 'PAYA' }), [], true],
  ['an internet package', inApp({ type: 'PACKAGE' }), ['supplementary_bill'], false],
  ['a booking without details', { hasDetail: false }, ['supplementary_bill'], false],
])('details open for %s', (_, row, permissions, expected) => {
  expect(hasDetails(booking(row), permissions)).toBe(expected);
});

test('the details of a transfer of the app are those of its receipt', () => {
  const row = booking({
    ...inApp({ receiptReference: 'R7', status: 'SUCCESSFUL' }),
    referenceKey: '881',
    status: 'BOOKED',
    type: { code: 'PAYA', desc: 'پایا' },
  });
  expect(detailsOf(row)).toMatchObject({ referenceKey: 'R7', status: 'SUCCESSFUL', title: 'پایا', code: 'PAYA' });
  expect(detailsOf({ ...row, isTavoro: false })).toMatchObject({ referenceKey: '881', status: 'BOOKED' });
});
