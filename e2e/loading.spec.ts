import { PEOPLE } from '../bank/seed/people';
import { identify, openApp, passwordField, signIn } from './signedIn';
import { expect, test } from './test';

// tools/shared-code.mjs cuts the code that screens share into the parts "signin", "home" and "rest".

test('the password is asked for without the code that Home and later screens share', async ({ page, bank }) => {
  await page.route(/shared-(home|rest)-/, () => {});
  await openApp(page);
  await identify(page, bank, PEOPLE.sara);
  await expect(passwordField(page)).toBeVisible();
  await page.reload();
  await expect(passwordField(page)).toBeVisible();
});

test('Home shows the money without the code that later screens share', async ({ page, bank }) => {
  await page.route(/shared-rest-/, () => {});
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
  const [account] = bank.steer.books.ledger.accountsOf(bank.steer.customer(PEOPLE.sara.nationalCode));
  await expect(page.getByText(account!.title).first()).toBeVisible();
});

test('a screen that came without its shared code opens at the next try', async ({ page }) => {
  await page.route(/shared-signin-/, (route) => route.abort());
  const ownCode = page.waitForEvent('requestfinished', (request) => request.url().includes('/GetNationalCode-'));
  await openApp(page);
  await ownCode;
  await expect(page.getByText('این صفحه باز نشد.')).toBeVisible();

  await page.unroute(/shared-signin-/);
  await page.getByRole('button', { name: 'تلاش مجدد' }).click();
  await expect(page.getByTestId('nationalCode')).toBeVisible();
});

test('the page itself asks for what the password step needs, while the app is still on its way', async ({ page }) => {
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await page.route(/\/index-\w+\.js$/, () => {});
  await page.goto('/', { waitUntil: 'commit' });
  const NEEDED = ['/cipher-', '/shared-signin-', '/PasswordStep-', '/Vazir-Medium-FD', '/Vazir-Light-FD'];
  await expect.poll(() => NEEDED.filter((name) => !asked.some((url) => url.includes(name)))).toEqual([]);
});

test('a file whose preload has failed is asked for again when it is needed', async ({ page, bank }) => {
  const asked = new Set<string>();
  await page.route(/\/(cipher|shared-signin|PasswordStep)-/, (route) => {
    const url = route.request().url();
    if (asked.has(url)) return route.continue();
    asked.add(url);
    return route.abort();
  });
  await openApp(page);
  await identify(page, bank, PEOPLE.sara);
  await expect(passwordField(page)).toBeVisible();
  expect(asked.size).toBe(3);
});

test("Home asks for its widgets' data before the number of messages, and fetches no animation for a bell at rest", async ({
  page,
  bank,
}) => {
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  const placeOf = (name: string) => asked.findIndex((url) => url.includes(name));
  const messages = bank.steer.hold('GET /messages/info');
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
  await messages.arrived;
  await expect(page.getByRole('button', { name: 'پیام‌ها' }).locator('path')).toBeVisible();

  const lastWidget = asked.map((url) => url.includes('/widgets/data/')).lastIndexOf(true);
  expect(lastWidget).toBeGreaterThan(0);
  expect(lastWidget).toBeLessThan(placeOf('/messages/info'));
  expect(asked.filter((url) => /\/notification-\w+\.js$/.test(url))).toEqual([]);
});
