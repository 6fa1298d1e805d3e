/*
 * Checks which amounts `rowOf` puts in the debit and credit columns, for either name of the
 * direction field and for an unknown or absent direction.
 */
import { rowOf } from './bill';

// `rowOf` needs neither module, so empty objects replace them and their code isn't loaded.
jest.mock('@/core/net/HttpService', () => ({}));
jest.mock('@/features/transactionhistory', () => ({}));

it.each([
  [{ billType: 'WITHDRAW' }, 500, 0],
  [{ type: 'WITHDRAW' }, 500, 0],
  [{ billType: 'DEPOSIT' }, 0, 500],
  [{ billType: 'OTHER' }, 0, 500],
  [{}, 0, 500],
])('shows an entry with %j as a debit of %i and a credit of %i', (direction, debit, credit) => {
  expect(rowOf({ amount: 500, transactionDate: 0, ...direction })).toMatchObject({
    transactionAmountDebit: debit,
    transactionAmountCredit: credit,
  });
});
