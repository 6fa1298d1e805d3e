import type { Page, Route } from '@playwright/test';
import { expect, galleryTest as test } from './test';

const wait = (page: Page) => page.getByRole('progressbar', { name: 'در حال انجام تراکنش' });
const form = (page: Page) => page.getByText('انتقال پایا');
const unknown = (page: Page) => page.getByText('وضعیت تراکنش نامشخص می باشد.');

/** Pays with a code, and gives the payments that have arrived, still unanswered. */
const pay = async (page: Page) => {
  const payments: Route[] = [];
  await page.route('**/api/sms/otp/*', (route) => route.fulfill({ json: { otpIsRequired: true, remainingTtl: 120 } }));
  await page.route('**/api/transfer/paya', (route) => void payments.push(route));
  await page.goto('/#PaymentSheets/from a sheet');
  await page.getByRole('button', { name: 'تایید و انتقال' }).click();
  await page.getByLabel('کد تایید', { exact: true }).fill('12345');
  await expect.poll(() => payments.length).toBe(1);
  // The code sheet has interrupted the veil's fade.
  await expect(wait(page).locator('..')).toHaveCSS('opacity', '1');
  return payments;
};

/** All that an impatient customer may try. */
const insist = async (page: Page) => {
  await page.keyboard.press('Escape');
  await page.goBack();
  await page.mouse.click(100, 20);
};

test('while a payment is on its way nothing can be pressed or left, by finger, key or Back', async ({ page }) => {
  const payments = await pay(page);
  await insist(page);
  await page.getByTestId('modal-close-button').click({ force: true });
  for (const key of ['Tab', 'Enter', 'Tab', 'Enter']) await page.keyboard.press(key);
  await expect(wait(page)).toBeVisible();
  await expect(form(page)).toBeInViewport();

  await payments[0]?.fulfill({ json: { originKey: '42' } });
  await expect(page.getByText('شماره پیگیری 42')).toBeVisible();
  await expect(wait(page)).toHaveCount(0);
  expect(payments.map((payment) => payment.request().headers().actionotp)).toEqual(['12345']);
});

test('a payment whose answer is lost is told of without a connection, until the customer has read it', async ({
  page,
  context,
}) => {
  const [payment] = await pay(page);
  await context.setOffline(true);
  await payment?.abort();
  await expect(unknown(page)).toBeInViewport();
  await insist(page);
  await page.getByRole('button', { name: 'متوجه شدم' }).click();
  await expect(unknown(page)).toHaveCount(0);
  await expect(form(page)).toBeInViewport();
  await expect(page.getByText('مشکل در برقراری ارتباط با سرور')).toHaveCount(0);
});
