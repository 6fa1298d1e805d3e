import type { Page } from '@playwright/test';
import { newPassword } from '../bank/books/customers';
import { PASSWORD, PEOPLE } from '../bank/seed/people';
import type { Controls } from '../src/platform/practicephone/types';
import { homeHasAsked, leaveFor, openApp, passwordField, signIn } from './signedIn';
import { expect, test } from './test';

declare const window: { device: Controls };

const { sara, omid } = PEOPLE;
const A_DAY_SECONDS = 86_400;

const home = (page: Page) => page.getByRole('tab', { name: 'تاورو' });
const enter = async (page: Page, password: string) => {
  await passwordField(page).fill(password);
  await passwordField(page).press('Enter');
};
const show = (page: Page, visibilityState: 'hidden' | 'visible', laterSeconds = 0) =>
  page.evaluate(
    ([value, seconds]) => {
      const now = Date.now;
      Date.now = () => now() + seconds * 1000;
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    },
    [visibilityState, laterSeconds] as const,
  );

test.beforeEach(async ({ page, bank }) => {
  await openApp(page);
  await signIn(page, bank, sara);
  await expect(home(page)).toBeVisible();
  await page.evaluate(() => void (window.device.prompt = 'cancel'));
});

for (const [place, seconds] of [
  ['over the page', 200],
  ['at the start', 500],
] as const) {
  test(`a page that answers 200 in place of the bank proves no password, ${place}`, async ({ page }) => {
    await leaveFor(page, seconds);
    await page.route('**/api/auth/login', (route) => route.fulfill({ contentType: 'text/html', body: '<p>Wi-Fi</p>' }));
    await enter(page, 'wrong');
    await expect(page.getByText('خطا سمت سرور')).toBeVisible();
    await expect(passwordField(page)).toBeVisible();
    await expect(page.getByRole('tab')).toHaveCount(0);
  });

  test(`a password that was sent a day ago opens nothing and is gone from its field, ${place}`, async ({
    page,
    bank,
  }) => {
    await leaveFor(page, seconds);
    const login = bank.steer.hold('POST /auth/login');
    await enter(page, PASSWORD);
    await login.arrived;
    await leaveFor(page, place === 'at the start' ? A_DAY_SECONDS : seconds);
    const answered = page.waitForResponse('**/api/auth/login');
    login.release();
    await answered;
    await expect(passwordField(page)).toBeEditable();
    await expect(passwordField(page)).toHaveValue('');
    await expect(page.getByRole('tab')).toHaveCount(0);

    await enter(page, PASSWORD);
    await expect(home(page)).toBeVisible();
  });
}

test('a sign-in that was completed out of sight is locked like any other', async ({ page, bank }) => {
  await leaveFor(page, 500);
  const login = bank.steer.hold('POST /auth/login');
  await enter(page, PASSWORD);
  await login.arrived;
  await show(page, 'hidden');
  login.release();
  await expect(home(page)).toBeVisible();
  await show(page, 'visible', A_DAY_SECONDS);
  await expect(passwordField(page)).toBeVisible();
  await expect(page.getByRole('tab', { includeHidden: true })).toHaveCount(0);
});

test('a computer that has slept with the page in sight wakes with it locked', async ({ page }) => {
  await page.evaluate((awayMs) => {
    const now = Date.now;
    Date.now = () => now() + awayMs;
  }, A_DAY_SECONDS * 1000);
  await expect(passwordField(page)).toBeVisible();
  await expect(page.getByRole('tab', { includeHidden: true })).toHaveCount(0);
});

test('two tabs that renew the expired sign-in at the same moment both stay signed in', async ({
  page,
  context,
  bank,
}) => {
  const other = await context.newPage();
  await openApp(other);
  await enter(other, PASSWORD);
  await expect(home(other)).toBeVisible();
  await expect.poll(() => bank.steer.requestsTo('GET /landing-page').map(({ status }) => status)).toEqual([200, 200]);

  bank.steer.expire(sara.nationalCode);
  const refusals = [bank.steer.hold('GET /deposits'), bank.steer.hold('GET /deposits')];
  for (const tab of [page, other]) await tab.getByRole('tab', { name: 'کارت و سپرده' }).click();
  for (const { arrived } of refusals) await arrived;
  bank.steer.delay('POST /auth/token', 300);
  for (const { release } of refusals) release();
  for (const tab of [page, other]) await expect(tab.getByRole('button', { name: 'خرج خانه' })).toBeVisible();
  const renewals = bank.steer.requestsTo('POST /auth/token').filter(({ body }) => body.grantType === 'refresh_token');
  expect(renewals.map(({ status }) => status)).toEqual([200]);
});

test('a tab that fell asleep while it renewed the sign-in lets the others renew it, one after another', async ({
  page,
  context,
  bank,
}) => {
  const other = await context.newPage();
  await openApp(other);
  await enter(other, PASSWORD);
  await expect(home(other)).toBeVisible();
  await expect.poll(() => bank.steer.requestsTo('GET /messages/info').map(({ status }) => status)).toEqual([200, 200]);
  const asleep = await context.newPage();
  await asleep.goto('/');
  await asleep.evaluate(() => {
    const sleep = () => new Promise(() => undefined);
    navigator.locks.request('renewal of tokens', sleep).catch(() => undefined);
  });
  // All tabs have the same clock.
  await page.clock.install();
  bank.steer.expire(sara.nationalCode);
  for (const tab of [page, other]) await tab.getByRole('tab', { name: 'کارت و سپرده' }).click();
  await expect.poll(() => page.evaluate(async () => (await navigator.locks.query()).pending?.length)).toBe(2);
  bank.steer.delay('POST /auth/token', 300);
  await page.clock.runFor(31_000);
  for (const tab of [page, other]) await expect(tab.getByRole('button', { name: 'خرج خانه' })).toBeVisible();
});

test('a tab leaves what it shows when somebody else signs in on another, and spoils nothing there', async ({
  page,
  context,
  bank,
}) => {
  await homeHasAsked(bank);
  bank.steer.customer(omid.nationalCode).password = newPassword('omid 12345');
  await page.evaluate(() => localStorage.setItem('@CONFIG_DEVELOPMENT', '{}'));
  const other = await context.newPage();
  await openApp(other);
  await signIn(other, bank, omid, 'omid 12345');
  await expect(home(other)).toBeVisible();

  await expect(page.getByTestId('nationalCode')).toBeVisible();
  await expect(page.getByRole('tab', { includeHidden: true })).toHaveCount(0);
  await other.reload();
  await expect(passwordField(other)).toBeVisible();
});
