import type { Page } from '@playwright/test';
import { issuedBillsOf } from '../../bank/books/directdebits';
import { savedOf } from '../../bank/books/saved';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { openApp, signIn, tapNotification } from '../signedIn';
import { expect, test } from '../test';
import { customer, giveCode, repeatTopUp } from './paying';

const { sara } = PEOPLE;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const balance = (bank: Bank) => bank.steer.books.ledger.accountsOf(customer(bank))[0]!.balance;

test.beforeEach(async ({ page, bank }) => {
  await openApp(page);
  await signIn(page, bank, sara);
  await expect(page.getByRole('tab', { name: 'پرداخت' })).toBeVisible();
});

test('a top-up that was refused is paid at the second try, once, and its number saved', async ({ page, bank }) => {
  const before = balance(bank);
  const past = bank.steer.books.ledger.moves.filter(({ kind }) => kind === 'CHARGE').at(-1)!;
  await repeatTopUp(page);

  bank.steer.next('POST /topup/buy', 400, { code: 'BUSY', title: 'اپراتور پاسخ نداد', message: 'دوباره تلاش کنید.' });
  await button(page, 'تایید و پرداخت').click();
  await giveCode(page, bank);
  await expect(page.getByText('اپراتور پاسخ نداد')).toBeVisible();
  expect(balance(bank)).toBe(before);

  await button(page, 'تایید و پرداخت').dblclick();
  await giveCode(page, bank);
  await expect(button(page, 'بازگشت به خانه')).toBeVisible();
  await expect(page.getByText('تایید و پرداخت')).toHaveCount(0);
  expect(balance(bank)).toBe(before - past.amount);
  expect(savedOf(customer(bank)).at(-1)).toMatchObject({ contactType: 'PHONE_CHARGE', number: sara.phoneNumber });
});

test('a payment whose answer was lost leads to Home, which shows it, and Back to no filled form', async ({
  page,
  bank,
}) => {
  await repeatTopUp(page);
  bank.steer.cutOff('POST /topup/buy');
  await button(page, 'تایید و پرداخت').click();
  await giveCode(page, bank);
  await button(page, 'متوجه شدم').click();
  await expect(button(page, /خرید شارژ.*چند ثانیه پیش/)).toHaveCount(1);
  await page.goBack();
  await expect(button(page, 'تایید و پرداخت')).toHaveCount(0);
});

test('the bills of direct debits are cancelled, looked into and paid, even when the answer is lost', async ({
  page,
  bank,
}) => {
  const before = balance(bank);
  const waiting = issuedBillsOf(customer(bank)).find(({ status }) => status === 'WAITING')!;
  const card = button(page, new RegExp(waiting.paymentId));
  bank.steer.next('GET /bill', 500, {});
  await tapNotification(page, { internalPage: 'billDirectDebit' });
  await button(page, 'تلاش مجدد، لیست پرداخت خودکار').click();

  await card.click();
  await button(page, 'لفو پرداخت خودکار این دوره').click();
  await expect(card).toContainText('لغو شده');

  await card.click();
  await expect(button(page, 'لفو پرداخت خودکار این دوره')).toBeDisabled();
  bank.steer.cutOff('POST /payment-transaction');
  bank.steer.next('GET /bill', 500, {});
  await button(page, 'پرداخت لحظه‌ای').click();
  await giveCode(page, bank);
  await button(page, 'متوجه شدم').click();
  await expect(card).toHaveCount(0);
  await button(page, 'تلاش مجدد، لیست پرداخت خودکار').click();
  await expect(page.getByText('پراخت شده')).toHaveCount(2);
  expect(balance(bank)).toBe(before - 3_240_000);

  await card.click();
  await expect(page.getByText('موفق', { exact: true })).toBeVisible();
});
