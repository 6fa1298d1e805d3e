import { isDebit } from '@/components/rows/transactionRow';
import { rowOf } from './bill';

it.each([
  [{ billType: 'WITHDRAW' }, true],
  [{ type: 'WITHDRAW' }, true],
  [{ billType: 'DEPOSIT' }, false],
  [{ billType: 'OTHER' }, false],
  [{}, false],
])('shows an entry with %j as a debit: %s', (direction, debit) => {
  expect(isDebit(rowOf({ amount: 500, transactionDate: 0, ...direction }))).toBe(debit);
});
