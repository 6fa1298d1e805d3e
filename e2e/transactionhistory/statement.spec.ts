/*
 * Tests how the statement of a deposit loads page by page while the customer scrolls. The helpers
 * work on both sides: `payIn` books a payment straight into the bank's ledger, without the app,
 * and `scrollUntil` turns the wheel in the app. What counts in the end is which pages the bank was
 * asked for, since a gap would mean missing rows.
 */
import type { Page } from '@playwright/test';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { partyOf } from '../../bank/views/parties';
import { openApp, signIn } from '../signedIn';
import { expect, test } from '../test';

const STATEMENT = 'GET /transactions';

const sarasAccount = (bank: Bank) => {
  const [account] = bank.steer.books.ledger.accountsOf(bank.steer.customer(PEOPLE.sara.nationalCode));
  if (!account) throw new Error('She has no deposit.');
  return account;
};

const payIn = (bank: Bank, description: string) => {
  const from = { number: '', name: 'کارفرما', contactType: 'IBAN' } as const;
  bank.steer.books.ledger.move({ kind: 'SALARY', amount: 1000, from, to: partyOf(sarasAccount(bank)), description });
};

/** Scrolls down, one screen at a time, until `isThere` returns true. */
const scrollUntil = async (page: Page, isThere: () => Promise<boolean> | boolean) => {
  // The wheel acts on what lies under the mouse, so the mouse has to be over the list first.
  await page.mouse.move(180, 600);
  await expect.poll(() => page.mouse.wheel(0, 2000).then(isThere), { intervals: [50], timeout: 20_000 }).toBe(true);
};

test('a statement pages to its end, past a page that a refresh overtook and one that failed', async ({
  page,
  bank,
}) => {
  const asked = () => bank.steer.requestsTo(STATEMENT).map(({ query }) => Number(query.page));
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
  await page.getByRole('button', { name: /^صورتحساب سپرده‌ی/ }).click();
  await expect(page.getByText(/از تاریخ .* تا /)).toBeVisible();
  await expect(page.getByRole('button', { name: /^(برداشت|واریز) .* مانده / }).first()).toBeVisible();

  const overtaken = bank.steer.hold(STATEMENT);
  let isHeld = false;
  // Not awaited, since the request only comes once the list is scrolled. The flag tells
  // `scrollUntil` when to stop.
  void overtaken.arrived.then(() => (isHeld = true));
  await scrollUntil(page, () => isHeld);
  // From here on, requests belong to the refreshed list. The one being held has arrived already
  // and isn't counted.
  const before = asked().length;
  // After the refresh the list is still at its end, so it requests further pages by itself.
  await page.route('**/transactions?page=3&*', (route) => route.fulfill({ status: 500, json: {} }));
  // The new row moves all older ones down by one, so the page still being held no longer fits the
  // refreshed list.
  payIn(bank, 'پاداش');
  await page.getByRole('button', { name: 'به‌روزرسانی' }).last().press('Enter');
  await expect(page.getByText('پاداش').filter({ visible: true })).toHaveCount(1);
  overtaken.release();

  const retry = page.getByRole('button', { name: 'تلاش مجدد', exact: true });
  await scrollUntil(page, () => retry.isVisible());
  // A trial checks that the button can be pressed, without pressing it. Only then is the failing
  // route removed.
  await retry.click({ trial: true });
  await page.unrouteAll();
  await retry.click();

  await scrollUntil(page, () => page.getByText('افتتاح سپرده').last().isVisible());
  const lastPage = Math.ceil(sarasAccount(bank).entries.length / 20);
  // Pages count from 1 here, so 45 entries at 20 a page give 1, 2 and 3. The set drops repeats but
  // keeps the order of first requests, so a page skipped or fetched too early fails.
  expect([...new Set(asked().slice(before))]).toEqual(Array.from({ length: lastPage }, (_, index) => index + 1));
});

test('one leap to the end of what has come brings the next page too', async ({ page, bank }) => {
  // Counts down, so that row 1 is booked last and is the newest. With 20 rows a page, 25 payments
  // are sure to need a second one.
  for (let row = 25; row > 0; row -= 1) payIn(bank, `ردیف ${row}`);
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
  await page.getByRole('button', { name: /^صورتحساب سپرده‌ی/ }).click();

  // In the page itself, since the list must not have drawn its last rows yet.
  await page.evaluate(async () => {
    const find = () => [...document.querySelectorAll('*')].find((element) => element.textContent === 'ردیف 6');
    while (!find()?.checkVisibility()) await new Promise(requestAnimationFrame);
    let list = find()!;
    // Climbs from the row to the nearest ancestor that scrolls, which is the list itself.
    while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!;
    // The browser limits this to the lowest possible position, so the list reaches its end in one
    // step, with no scrolling in between that could trigger the load.
    list.scrollTop = list.scrollHeight;
  });
  await expect.poll(() => bank.steer.requestsTo(STATEMENT).some(({ query }) => query.page === '2')).toBe(true);
});
