/** @jest-environment node */
import { PEOPLE } from '../seed/people';
import { partyOf } from '../views/parties';
import { statementRow } from '../views/receipts';
import { Books } from '.';
import { Clock } from './clock';
import type { Account, Order } from './ledger';

/**
 * Has no `account`, so the ledger books this side of a move to `outside`. `as const` keeps
 * `contactType` narrow enough for a `Party`.
 */
const outsider = { name: 'پروین احمدی', number: '6037997012345610', contactType: 'CARD' } as const;

/**
 * Builds new books at each call, so that moves and blocks of one test don't change the balances of
 * another.
 */
function open() {
  const books = new Books(new Clock(new Date('2026-03-01T09:00:00Z')));
  const { ledger, register } = books;
  const sara = register.find(PEOPLE.sara.nationalCode);
  // Relies on the household's seed opening these two accounts before all others.
  const [daily, house] = ledger.accounts;
  if (!sara || !daily || !house) throw new Error('The household is missing.');
  // By default a valid payment of 1,000,000 rials; `changes` come last and so replace single
  // fields.
  const order = (changes: Partial<Order> = {}): Order => ({
    kind: 'NORMAL',
    amount: 1_000_000,
    from: partyOf(daily),
    to: partyOf(house),
    orderedBy: sara,
    ...changes,
  });
  const balances = () => ledger.accounts.map(({ balance }) => balance);
  // Starts from `outside`, which is the negative sum of all accounts, so the result must be zero.
  const total = () => balances().reduce((sum, balance) => sum + balance, ledger.outside);
  return { ledger, daily, house, order, balances, total };
}

it('neither makes nor loses money, whoever pays whom', () => {
  const { ledger, order, balances, total } = open();
  expect(Math.min(...balances())).toBeGreaterThanOrEqual(0);
  expect(total()).toBe(0);
  // Inside the bank, then out, then in: the first account loses 2,000,000 in all, the second gains
  // as much, and `outside` ends where it began.
  for (const changes of [{}, { to: outsider }, { from: outsider }]) ledger.move(order(changes));
  expect(total()).toBe(0);
});

it('writes a move into both accounts under one reference', () => {
  const { ledger, daily, house, order } = open();
  // Copies the numbers, because the move changes the account objects in place.
  const before = { daily: daily.balance, house: house.balance };
  const { reference } = ledger.move(order());
  const last = ({ entries }: Account) => entries.slice(-1).map(statementRow)[0];
  expect(last(daily)).toMatchObject({
    referenceKey: reference,
    transactionAmountDebit: 1_000_000,
    transactionAmountCredit: 0,
    balance: before.daily - 1_000_000,
    isTavoro: true,
  });
  expect(last(house)).toMatchObject({
    referenceKey: reference,
    transactionAmountDebit: 0,
    transactionAmountCredit: 1_000_000,
    balance: before.house + 1_000_000,
  });
});

// The changes are functions because some need the opened accounts, such as a balance plus one
// rial. The limit's maximum of 999,999 is one rial below the default amount.
it.each<[string, (state: ReturnType<typeof open>) => Partial<Order>, string]>([
  ['half a rial', () => ({ amount: 0.5 }), 'INVALID_AMOUNT'],
  ['nothing', () => ({ amount: 0 }), 'INVALID_AMOUNT'],
  ['less than nothing', () => ({ amount: -5000 }), 'INVALID_AMOUNT'],
  ['more than there is', ({ daily }) => ({ amount: daily.balance + 1 }), 'INSUFFICIENT_BALANCE'],
  ['more than is allowed', () => ({ limit: { min: 10_000, max: 999_999 } }), 'AMOUNT_OUT_OF_RANGE'],
  ['money to the account it comes from', ({ daily }) => ({ to: partyOf(daily) }), 'SAME_ACCOUNT'],
])('refuses to move %s and changes nothing', (_, changes, code) => {
  const state = open();
  const before = state.balances();
  expect(() => state.ledger.move(state.order(changes(state)))).toThrow(expect.objectContaining({ code }));
  expect(state.balances()).toEqual(before);
});

// With 5000 blocked, a payment of the balance less 4999 is one rial too much, while the balance
// less 5000 is just allowed and leaves exactly the blocked sum.
it('never spends what is blocked', () => {
  const { ledger, daily, order } = open();
  daily.blocked.push({ amount: 5000, description: 'وثیقه', timestamp: 0 });
  expect(() => ledger.move(order({ amount: daily.balance - 4999 }))).toThrow(
    expect.objectContaining({ code: 'INSUFFICIENT_BALANCE' }),
  );
  ledger.move(order({ amount: daily.balance - 5000 }));
  expect(daily.balance).toBe(5000);
});

it('tells the same household the same past at every start, and never the future', () => {
  // Picks plain values, since whole moves lead to accounts whose entries lead back to the moves.
  const past = ({ ledger }: ReturnType<typeof open>) =>
    ledger.moves.map(({ reference, at, amount }) => ({ reference, at, amount }));
  const moves = past(open());
  expect(past(open())).toEqual(moves);
  for (const { entries } of open().ledger.accounts) {
    const times = entries.map(({ move }) => move.at);
    // Sorts a copy: `sort` works in place, and `times` would otherwise be compared with itself.
    expect(times).toEqual([...times].sort((a, b) => a - b));
  }
  // The same moment as the clock's start in `open`; the two must be changed together.
  expect(Math.max(...moves.map(({ at }) => at))).toBeLessThan(Date.parse('2026-03-01T09:00:00Z'));
});
