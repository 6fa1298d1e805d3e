/*
 * Follows a signed-in customer through the history of her payments: filters, a load that fails,
 * and answers that come out of order. The tests prepare the practice bank through `bank.steer`,
 * act in the app, and compare the rows on the screen with the bank's books or with the last query
 * it received. Since each journey has a bank of its own, changes to the books don't carry over to
 * the next.
 */
import type { Page } from '@playwright/test';
import { tagsOf } from '../../bank/routes/tags';
import { OUTSIDERS } from '../../bank/seed/month';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { openApp, signIn } from '../signedIn';
import { expect, test } from '../test';

const HISTORY = 'GET /transactions/tavoro';
const DAY_MS = 86_400_000;

const rows = (page: Page) => page.getByRole('button', { name: /پیش$/ });
const bar = (page: Page) => page.getByRole('button', { name: /^فیلترها،/ });
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Goes from the field to the element around it, whose last button clears the filter.
 */
const clear = (page: Page, key: string) => page.getByTestId(`filter-${key}`).locator('..').getByRole('button').last();
const lastQuery = (bank: Bank) => bank.steer.requestsTo(HISTORY).at(-1)?.query;
const openHistory = (page: Page) => button(page, 'مشاهده تراکنش‌های تاورویی').click();

test.beforeEach(async ({ page, bank }) => {
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
});

test('a payment of three months ago is found by its destination and by its tag, and opened', async ({ page, bank }) => {
  const { ledger, clock } = bank.steer.books;
  const toMother = ledger.moves.filter(({ to }) => to.number === OUTSIDERS.mother.number);
  const sought = toMother.filter(({ at }) => at < clock.now() - 92 * DAY_MS).at(-1);
  const { own, onTransactions } = tagsOf(bank.steer.customer(PEOPLE.sara.nationalCode));
  // Afterwards a single payment has a tag, so the filter by tag must find exactly one row.
  onTransactions.clear();
  onTransactions.set(sought?.reference ?? '', own.slice(0, 1));

  await openHistory(page);
  await bar(page).click();
  // With a start date in force, the payment of more than 92 days ago could be left out.
  await clear(page, 'from').click();
  await page.getByTestId('filter-destination').click();
  await page.getByRole('dialog').last().getByRole('button', { name: OUTSIDERS.mother.name }).click();
  await button(page, 'اعمال فیلتر').click();
  await expect(rows(page)).toHaveCount(toMother.length);
  await expect(bar(page)).toContainText(`مقصد: ${OUTSIDERS.mother.number}`);

  await bar(page).click();
  await clear(page, 'destination').click();
  await page.getByTestId('filter-tagNames').click();
  await page.getByRole('checkbox', { name: 'خانواده' }).click();
  await button(page, 'انتخاب').click();
  await button(page, 'اعمال فیلتر').click();
  await expect(rows(page)).toHaveCount(1);
  // Neither the cleared start date nor the cleared destination may linger in the query.
  expect(Object.keys(lastQuery(bank) ?? {}).sort()).toEqual(['page', 'tagNames[0]', 'to']);

  const details = page.waitForRequest(`**/transactions/${sought?.reference}`);
  await rows(page).click();
  await details;
});

test('a failure is not told as an empty history, and a late answer does not undo a newer filter', async ({
  page,
  bank,
}) => {
  bank.steer.next(HISTORY, 500, {});
  await openHistory(page);
  await button(page, 'تلاش مجدد، تراکنش‌ها').click();
  await expect(rows(page).first()).toBeVisible();

  const late = bank.steer.hold(HISTORY);
  await page.getByRole('checkbox', { name: 'کارت' }).click();
  // Without this wait, the request of the second filter might be the one that is held.
  await late.arrived;
  await page.getByRole('checkbox', { name: 'ساتنا' }).click();
  await expect(page.getByText('تراکنشی با این فیلتر پیدا نشد.')).toBeVisible();
  const answer = page.waitForResponse(/type=CARD/);
  late.release();
  // Waits for the whole body, so that the app has received the late answer before the rows are
  // counted.
  await (await answer).finished();
  await expect(rows(page)).toHaveCount(0);

  await page.getByRole('checkbox', { name: 'ساتنا' }).click();
  await expect(rows(page).first()).toBeVisible();
  // The first load had the same query, but this is a new request, since two filtered ones came in
  // between. That no `type` is left also shows that the second choice had replaced the first
  // instead of joining it.
  expect(lastQuery(bank)).toEqual({ page: '0' });
});
