/*
 * Walks through the app with the browser's Back, with links and notifications from outside, and
 * with absences, and checks which page is there afterwards. The app is opened before each test,
 * and the group below signs in as well. `window.device` plays the phone and delivers links and
 * messages. The number given to `leaveFor` decides what the return looks like: after 100 the app
 * is as it was, after 200 the password stands over it, and after 500 nothing of the earlier
 * screens is left in the page.
 */
import type { Page } from '@playwright/test';
import { PASSWORD, PEOPLE } from '../bank/seed/people';
import type { Controls } from '../src/platform/practicephone/types';
import { identify, leaveFor, openApp, passwordField, signIn, tapNotification } from './signedIn';
import { expect, test } from './test';

declare const window: { device: Controls };

const { sara } = PEOPLE;

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const settings = (page: Page) => page.getByRole('heading', { name: 'تنظیمات' });
const openSettings = (page: Page) => page.getByRole('button', { name: 'تنظیمات' }).click();

test.beforeEach(({ page }) => openApp(page));

/**
 * Each entry tells how something from outside arrives and by what its page is recognised. The loop
 * below makes one test of each.
 */
const FROM_OUTSIDE = {
  link: {
    bring: (page: Page) => page.evaluate(() => window.device.openLink('tavoro://auth/done')),
    opened: (page: Page) => page.getByRole('button', { name: 'بستن' }),
  },
  'notification that opened the app': {
    bring: (page: Page) => tapNotification(page, { internalPage: 'settings' }),
    opened: settings,
  },
};

for (const [what, { bring, opened }] of Object.entries(FROM_OUTSIDE))
  test(`a ${what} opens nothing before the sign-in, and its page once afterwards`, async ({ page, bank }) => {
    await identify(page, bank, sara);
    await expect(passwordField(page)).toBeVisible();
    await bring(page);
    // A failed sign-in must neither open the waiting page nor use it up, since the right password
    // has to lead to it afterwards.
    await passwordField(page).fill('wrong');
    await passwordField(page).press('Enter');
    await expect(page.getByText('کلمه عبور نادرست است')).toBeVisible();
    await expect(opened(page)).toHaveCount(0);

    await passwordField(page).fill(PASSWORD);
    await passwordField(page).press('Enter');
    await expect(opened(page)).toBeVisible();
    await page.goBack();
    await expect(tab(page, 'تاورو')).toBeVisible();
    await expect(opened(page)).toHaveCount(0);
  });

test.describe('a customer who has signed in', () => {
  test.beforeEach(async ({ page, bank }) => {
    await signIn(page, bank, sara);
    await expect(tab(page, 'تاورو')).toHaveAttribute('aria-selected', 'true');
  });

  test('goes back from a screen to its tab, from every tab to Home, and from Home nowhere', async ({ page }) => {
    await openSettings(page);
    await expect(settings(page)).toBeVisible();
    await page.goBack();
    await expect(tab(page, 'تاورو')).toHaveAttribute('aria-selected', 'true');

    await tab(page, 'کارت و سپرده').click();
    await page.getByRole('tab', { name: 'کارت‌ها' }).click();
    await expect(page.getByRole('tab', { name: 'کارت‌ها' })).toHaveAttribute('aria-selected', 'true');
    // The inner tab is no step of its own: one Back leads from the cards straight to Home.
    await page.goBack();
    await expect(tab(page, 'تاورو')).toHaveAttribute('aria-selected', 'true');
    await page.goBack();
    await page.goBack();
    await expect(tab(page, 'تاورو')).toBeVisible();
  });

  test('finds a short absence without effect, and after a long one no way back to what was open', async ({ page }) => {
    await page.evaluate(() => void (window.device.prompt = 'cancel'));
    await tab(page, 'انتقال وجه').click();
    await leaveFor(page, 100);
    await expect(tab(page, 'انتقال وجه')).toHaveAttribute('aria-selected', 'true');

    await leaveFor(page, 500);
    await expect(passwordField(page)).toBeVisible();
    await page.goBack();
    await page.goForward();
    await page.keyboard.press('Escape');
    await expect(passwordField(page)).toBeVisible();
    // Hidden tabs count too, so the old screens must be gone from the page, not merely covered.
    await expect(page.getByRole('tab', { includeHidden: true })).toHaveCount(0);
  });

  test('finds the password at the lock, though the line is dead on the return', async ({ page }) => {
    await page.evaluate(() => void (window.device.prompt = 'cancel'));
    const isLoaded = () =>
      page.evaluate(() => performance.getEntriesByType('resource').some(({ name }) => name.includes('Authentication')));
    await expect.poll(isLoaded).toBe(true);
    // The handler neither answers nor aborts, so scripts requested from here on never arrive. The
    // wait above is needed because the lock has to come from code that is already loaded.
    await page.route('**/*.js', () => {});
    await leaveFor(page, 200);
    await expect(passwordField(page)).toBeVisible();
  });

  test('is led to the page of a tapped notification at once, and after a long absence behind the password', async ({
    page,
  }) => {
    const tap = FROM_OUTSIDE['notification that opened the app'].bring;
    await page.evaluate(() => void (window.device.prompt = 'cancel'));
    await tap(page);
    await expect(settings(page)).toBeVisible();
    await page.goBack();

    // The tap has to come while the document calls itself hidden, before the absence is dealt
    // with. A property on the document itself covers the browser's own value, and `configurable`
    // allows it to be replaced again.
    await page.evaluate(() =>
      Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true }),
    );
    await tap(page);
    await leaveFor(page, 500);
    await expect(passwordField(page)).toBeVisible();
    await expect(settings(page)).toHaveCount(0);
    await passwordField(page).fill(PASSWORD);
    await passwordField(page).press('Enter');
    await expect(settings(page)).toBeVisible();
  });

  test('reads a message that comes under the lock only after the password', async ({ page }) => {
    await page.evaluate(() => void (window.device.prompt = 'cancel'));
    await leaveFor(page, 200);
    await page.evaluate(() => window.device.push({ title: 'واریز به حساب' }));
    await passwordField(page).fill(PASSWORD);
    // `count` looks once, at this moment. An expectation that retries would also pass if the
    // message showed for a while and then left.
    expect(await page.getByText('واریز به حساب').count()).toBe(0);
    await passwordField(page).press('Enter');
    await expect(page.getByText('واریز به حساب')).toBeVisible();
  });

  test('finds no way back past the password from a start that a notification led to', async ({ page }) => {
    await page.evaluate(() => {
      window.device.prompt = 'cancel';
      window.device.push({ title: 'خبر', data: { internalPage: 'Splash' } });
    });
    await page.getByText('خبر', { exact: true }).click();
    // The tap leads to the password, and Back from there must not bring the tabs back, not even
    // hidden ones.
    await expect(passwordField(page)).toBeVisible();
    await page.goBack();
    await expect(page.getByRole('tab', { includeHidden: true })).toHaveCount(0);
  });

  test('is told that a screen did not open without a connection, and opens it later', async ({ page }) => {
    // Aborted requests fail at once, so the app can tell of it. Home is loaded by now, while the
    // settings still have to fetch a script when they are opened.
    await page.route('**/*.js', (route) => route.abort());
    await openSettings(page);
    await expect(page.getByText('این صفحه باز نشد.')).toBeVisible();

    await page.unroute('**/*.js');
    await page.getByRole('button', { name: 'تلاش مجدد' }).click();
    await expect(settings(page)).toBeVisible();
  });
});
