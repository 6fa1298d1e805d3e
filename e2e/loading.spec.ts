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
