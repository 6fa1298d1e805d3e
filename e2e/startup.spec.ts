import type { Page } from '@playwright/test';
import { PEOPLE } from '../bank/seed/people';
import { homeHasAsked, identify, openApp, passwordField, signIn } from './signedIn';
import { expect, test } from './test';

const name = (page: Page) => page.getByRole('img', { name: 'تاورو' });
const retry = (page: Page) => page.getByRole('button', { name: 'تلاش مجدد' });
const identifier = (page: Page) => page.getByTestId('nationalCode');
const enter = (page: Page) => page.getByRole('button', { name: 'ورود به تاورو' }).first();
const versions = (latestVersion: string, url = '') =>
  [1, 2].map(() => ({ latestVersion, minimumVersion: '1.0.0', url }));

test('a new customer is shown around once and asked who they are', async ({ page }) => {
  await page.goto('/');
  const swipe = async (from: number, to: number) => {
    await page.mouse.move(from, 400);
    await page.mouse.down();
    await page.mouse.move(to, 400, { steps: 5 });
    await page.mouse.up();
  };
  await expect(page.getByText('امنیت', { exact: true })).toBeVisible();
  await swipe(80, 280);
  await expect(page.getByText('دسترسی آسان')).toBeVisible();
  await swipe(280, 80);
  await expect(page.getByText('امنیت', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: 'صفحه 5 از 5' }).press('Enter');
  await expect(page.getByText('سلوانای بزرگ در دستان کوچک')).toBeVisible();

  await enter(page).click();
  await expect(identifier(page)).toBeVisible();
  await page.reload();
  await expect(name(page)).toBeVisible();
  await expect(identifier(page)).toBeVisible();
});

test.describe('a start', () => {
  for (const width of [360, 1280]) {
    test(`goes on from the page's own picture without a jump, ${width} pixels wide`, async ({ page, bank }) => {
      await page.setViewportSize({ width, height: 740 });
      let letIn = () => {};
      const opened = new Promise<void>((done) => (letIn = done));
      await page.route('**/*.js', (route) => opened.then(() => route.continue()));
      const configuration = bank.steer.hold('GET /config');
      const opening = openApp(page);
      const before = await page.locator('#root > svg').boundingBox();

      letIn();
      await opening;
      await configuration.arrived;
      expect(await name(page).boundingBox()).toEqual(before);
      configuration.release();
    });
  }

  test('tells what is in the way and goes on at the next try', async ({ page, bank, context }) => {
    bank.steer.configure({ transferReasons: undefined });
    await openApp(page);
    await expect(page.getByText('تاورو الان در دسترس نیست.')).toBeVisible();

    bank.steer.cutOff('GET /config');
    await retry(page).click();
    await expect(page.getByText('پاسخی از بانک نرسید.')).toBeVisible();

    await context.setOffline(true);
    await retry(page).click();
    await expect(page.getByText('به اینترنت وصل نیستید.')).toBeVisible();

    await context.setOffline(false);
    bank.steer.reset();
    const answer = bank.steer.hold('GET /config');
    await retry(page).click();
    await answer.arrived;
    await expect(retry(page)).toHaveCount(0);
    answer.release();
    await expect(identifier(page)).toBeVisible();
    expect(bank.steer.requestsTo('GET /config')).toHaveLength(1);
  });

  test('keeps the customer signed in when the bank refuses the token and its renewal is lost', async ({
    page,
    bank,
  }) => {
    await openApp(page);
    await signIn(page, bank, PEOPLE.sara);
    await homeHasAsked(bank);
    bank.steer.next('GET /config', 401);
    bank.steer.cutOff('POST /auth/token');
    await page.reload();
    await retry(page).click();
    await expect(passwordField(page)).toBeVisible();
  });

  test('offers a newer app once a day', async ({ page, bank }) => {
    bank.steer.configure({ forceUpdate: versions('1.11.0') });
    await openApp(page);
    const later = page.getByText('فعلا نیاز ندارم!');
    await expect(later).toBeVisible();
    await page.keyboard.press('Escape');
    await later.click();
    await expect(identifier(page)).toBeVisible();

    await page.reload();
    await expect(identifier(page)).toBeVisible();
    await expect(later).toHaveCount(0);
  });

  test('ends at an update without which the bank serves nobody', async ({ page, bank, context }) => {
    const shop = `${bank.url}/api/contents/page/about`;
    bank.steer.configure({ forceUpdate: versions('2.0.0', shop) });
    await openApp(page);
    const opened = context.waitForEvent('page');
    await page.getByText('به‌روزرسانی نرم افزار').click();
    expect((await opened).url()).toBe(shop);
    await expect(page.getByText('تاورو نیاز به نوسازی دارد!')).toBeVisible();
    await expect(page.getByText('فعلا نیاز ندارم!')).toHaveCount(0);
  });

  test('asks a customer who is known on the device for the password only', async ({ page, bank }) => {
    await openApp(page);
    await identify(page, bank, PEOPLE.sara);
    await expect(passwordField(page)).toBeVisible();

    await page.reload();
    await expect(passwordField(page)).toBeVisible();
    await expect(name(page)).toHaveCount(1);
    await expect(identifier(page)).toHaveCount(0);
  });
});
