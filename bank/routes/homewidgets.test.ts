/** @jest-environment node */
import { PEOPLE } from '../seed/people';
import { serve, type Bank } from '../serve';
import { Phone } from '../testing/phone';

let bank: Bank;
let phone: Phone;
beforeAll(async () => (bank = await serve()));
afterAll(() => bank.close());
beforeEach(async () => {
  bank.steer.reset();
  phone = await new Phone(bank, PEOPLE.sara).signIn();
});

/**
 * The type argument is a plain cast. Nothing checks the body at run time, so a wrong shape shows
 * up only in the expectations.
 */
const get = async <Body>(path: string) => (await phone.send('GET', path)).body as Body;

type Entry = { id: number; widget: { type: string; defaultConfig: { availableSizes: string[] } } };

it('has data for every widget of the catalogue', async () => {
  const catalogue = await get<{ id: number }[]>('/widgets');
  // Puts the whole catalogue on the customer's home screen, so that the loop below can ask each
  // widget for its data.
  await phone.send('POST', '/widgets/mine', { changedWidgets: catalogue.map(({ id }) => ({ id, type: 'widget' })) });
  const mine = await get<Entry[]>('/widgets/mine');
  // The fixed count also guards the loop, which would pass without checking anything if the list
  // were empty.
  expect(mine).toHaveLength(17);
  for (const { id, widget } of mine) {
    expect(widget.defaultConfig.availableSizes).not.toHaveLength(0);
    expect(await phone.send('GET', `/widgets/data/${id}`)).toMatchObject({ status: 200 });
  }
});

it('shows in a widget what the customer has chosen for it', async () => {
  const id = (await get<Entry[]>('/widgets/mine')).find(({ widget }) => widget.type === 'deposit')?.id;
  // The choice is deliberately out of numeric order. The widget must keep 3 before 1, and the
  // options must then offer just the deposits left over, 2 and 4.
  await phone.send('PUT', `/widgets/${id}`, { userConfig: { size: 'L', choice: [3, 1] } });
  const { accountList } = await get<{ accountList: { id: number }[] }>(`/widgets/data/${id}`);
  expect(accountList.map((account) => account.id)).toEqual([3, 1]);
  const options = await get<{ otherItems: { id: number }[] }>(`/widgets/option/${id}`);
  expect(options.otherItems.map((account) => account.id)).toEqual([2, 4]);
});

it('finds a payment again by account, by page, by tag and in detail', async () => {
  type Page = { transactions: { receiptReference: string; referenceKey: string }[]; hasMoreData: boolean };
  const [first] = (await get<Page>('/transactions/tavoro?page=0')).transactions;
  const reference = first?.receiptReference ?? '';
  await phone.send('POST', `/transactions/${reference}/tag`, { tags: [{ name: 'سفر', color: 'ORANGE' }] });
  // %5B0%5D is the encoded form of [0], the way a list is written in a query. The Persian tag name
  // needs encoding too.
  const tagged = await get<Page>(`/transactions/tavoro?page=0&tagNames%5B0%5D=${encodeURIComponent('سفر')}`);
  expect(tagged.transactions.map((row) => row.receiptReference)).toEqual([reference]);
  const detail = await get<{ receiptPdfUrl: string }>(`/transactions/${reference}`);
  expect(detail).toMatchObject({ id: reference, tags: [{ name: 'سفر' }] });
  // request is used in place of send because the answer is a document and not JSON. A PDF file
  // starts with the characters %PDF-.
  expect((await phone.request('GET', detail.receiptPdfUrl)).text).toMatch(/^%PDF-/);

  const { favoriteItems } = await get<{ favoriteItems: { accountNumber: string }[] }>('/deposits');
  const account = favoriteItems[0]?.accountNumber;
  const pages = await Promise.all(
    [1, 2].map((page) => get<Page>(`/transactions?page=${page}&accountNumber=${account}`)),
  );
  const keys = pages.flatMap((page) => page.transactions.map((row) => row.referenceKey));
  // A row that appeared on both pages would count once in the Set and bring the number below 40.
  expect(new Set(keys).size).toBe(40);
  // What one list calls receiptReference must be the referenceKey of the same payment in the
  // other.
  expect(keys).toContain(reference);
});

it("keeps other people's deposits, cards and payments to themselves", async () => {
  const { accounts, moves } = bank.steer.books.ledger;
  const his = accounts.find(({ owner }) => owner.nationalCode === PEOPLE.reza.nationalCode);
  const card = bank.steer.books.cards.find(({ holder }) => holder.nationalCode === PEOPLE.reza.nationalCode);
  // Compares the account objects themselves, so the move found is one that paid into this very
  // deposit.
  const opening = moves.find(({ to }) => to.account === his);
  for (const path of [
    `/deposits/${his?.accountNumber}`,
    `/transactions?accountNumber=${his?.accountNumber}`,
    `/cards/${card?.id}`,
    `/transactions/${opening?.reference}`,
  ]) {
    // These things exist but belong to somebody else. The answer is 404, as for something unknown,
    // so it doesn't reveal that they exist.
    expect(await phone.send('GET', path)).toMatchObject({ status: 404 });
  }
});
