import { changes } from './changes';
import { news } from './news';

const deposit = (currentBalance: number) => ({ accountNumber: '0200123456707', currentBalance });
const card = (currentBalance: number) => ({ ...deposit(currentBalance), pan: '6815301012345678' });

/** Waits for the next moment, then asks for this answer. Returns when that was. */
const ask = async (answer: unknown) => {
  await Promise.resolve();
  const asked = news.now();
  news.read(answer, asked);
  return asked;
};

beforeEach(() => changes.note());

it.each([
  ['a page that names another balance', { accountList: [deposit(100)] }, deposit(150), true],
  ['a page that names the same balance', { accountList: [deposit(100)] }, { otherItems: [deposit(100)] }, false],
  ['a card whose balance differs from its deposit’s', [deposit(100)], [card(90)], false],
  ['another deposit', deposit(100), { ...deposit(70), accountNumber: '0200123456715' }, false],
])('what was read before %s', async (_later, first, second, isOutdated) => {
  const asked = await ask(first);
  const askedLater = await ask(second);
  expect([news.isSince(asked), news.isSince(askedLater)]).toEqual([isOutdated, false]);
});

it('takes no older balance from a late answer', async () => {
  await ask(deposit(100));
  const late = news.now();
  const newer = await ask(deposit(150));
  news.read(deposit(100), late);
  expect([news.isSince(late), news.isSince(newer)]).toEqual([true, false]);
  await ask(deposit(150));
  expect(news.isSince(newer)).toBe(false);
});

it('does not count what the customer has changed', async () => {
  await ask(deposit(100));
  await Promise.resolve();
  changes.note();
  const [widget, tab] = [await ask([deposit(40)]), await ask(deposit(40))];
  expect([news.isSince(widget), news.isSince(tab)]).toEqual([false, false]);
});

it('still knows the balances after a pull', async () => {
  await ask(deposit(100));
  await Promise.resolve();
  news.note();
  const cards = await ask(card(100));
  await ask(deposit(150));
  expect(news.isSince(cards)).toBe(true);
});
