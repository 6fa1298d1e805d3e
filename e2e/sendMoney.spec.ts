import type { Page, Route } from '@playwright/test';
import { fillGiftCardTransfer } from './moneytransfer/choose';
import { expect, galleryTest, STILL, test } from './test';

const wait = (page: Page) => page.getByRole('progressbar', { name: 'در حال انجام درخواست شما' });
const form = (page: Page) => page.getByText('انتقال پایا');
const unknown = (page: Page) => page.getByText('وضعیت تراکنش نامشخص می باشد.');

/** Pays with a code. Returns the payment requests that have arrived and haven't been answered. */
const pay = async (page: Page) => {
  const payments: Route[] = [];
  await page.route('**/api/sms/otp/*', (route) => route.fulfill({ json: { otpIsRequired: true, remainingTtl: 120 } }));
  await page.route('**/api/transfer/paya', (route) => void payments.push(route));
  await page.goto('/#PaymentSheets/from a sheet');
  await page.getByRole('button', { name: 'تایید و انتقال' }).click();
  await page.getByLabel('کد تایید', { exact: true }).fill('12345');
  await expect.poll(() => payments.length).toBe(1);
  // The sheet for the code has interrupted the fade animation of the loading layer.
  await expect(wait(page).locator('..')).toHaveCSS('opacity', '1');
  return payments;
};

/** Everything that an impatient customer may try. */
const insist = async (page: Page) => {
  await page.keyboard.press('Escape');
  await page.goBack();
  await page.mouse.click(100, 20);
};

galleryTest(
  'while a payment is on its way nothing can be pressed or left, by finger, key or Back',
  async ({ page }) => {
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
  },
);

galleryTest(
  'a payment whose answer is lost is told of without a connection, until the customer has read it',
  async ({ page, context }) => {
    const [payment] = await pay(page);
    await context.setOffline(true);
    await payment?.abort();
    await expect(unknown(page)).toBeInViewport();
    await insist(page);
    await page.getByRole('button', { name: 'متوجه شدم' }).click();
    await expect(unknown(page)).toHaveCount(0);
    await expect(form(page)).toBeInViewport();
    await expect(page.getByText('مشکل در برقراری ارتباط با سرور')).toHaveCount(0);
  },
);

const payButton = (page: Page) => page.getByRole('button', { name: 'تأیید نهایی و انتقال' });
const understood = (page: Page) => page.getByRole('button', { name: 'متوجه شدم' });

test.describe('an impatient finger', () => {
  test.use(STILL);

  test('goes on tapping where it has paid, and neither pays again nor closes the warning', async ({ page, bank }) => {
    await fillGiftCardTransfer(page, bank);
    // The bank books the transfer, but its gateway reports a timeout.
    await page.route('**/api/transfer/card', async (route) => {
      await route.fetch();
      await route.fulfill({ status: 504 });
    });
    // For a moment after a sheet has closed, the page takes no taps. The journey fills in the form that quickly.
    await payButton(page).click({ trial: true });
    const { x, y, width, height } = (await payButton(page).boundingBox())!;
    // The clock stands still between two taps, however slow the machine is.
    await page.clock.install();
    await page.clock.pauseAt(Date.now() + 1000);
    const tap = async () => {
      await page.touchscreen.tap(x + width / 2, y + height / 2);
      await page.clock.runFor(700);
    };
    await tap();
    await expect(unknown(page)).toBeInViewport();
    for (let taps = 0; taps < 8; taps++) await tap();
    await expect(unknown(page)).toBeInViewport();

    await page.clock.resume();
    await understood(page).click();
    await expect(unknown(page)).toHaveCount(0);
    // The form is gone too. Its button was in the same place as the warning's, where a second tap would have paid
    // again.
    await expect(payButton(page)).toHaveCount(0);
    await expect(page.getByRole('tab', { name: 'تاورو' })).toBeVisible();
    expect(bank.steer.requestsTo('POST /transfer/card')).toHaveLength(1);
  });
});

test('the wait stays until the receipt’s code has come, and Back leads nowhere meanwhile', async ({ page, bank }) => {
  await fillGiftCardTransfer(page, bank);
  await page.route('**/*.js', (route) => route.abort());
  await payButton(page).click();
  await expect.poll(() => bank.steer.requestsTo('POST /transfer/card')[0]?.status).toBe(200);
  await insist(page);
  await expect(wait(page)).toBeVisible();
  await page.unroute('**/*.js');
  await expect(page.getByText('تراکنش با موفقیت انجام شد.')).toBeVisible();
  await expect(wait(page)).toHaveCount(0);
});

test('without its receipt’s code a payment is called unknown, and Back doesn’t lead to its form', async ({
  page,
  bank,
}) => {
  await fillGiftCardTransfer(page, bank);
  await page.route('**/*.js', (route) => route.abort());
  await payButton(page).click();
  await expect(unknown(page)).toBeInViewport({ timeout: 40_000 });
  await understood(page).click();
  await expect(page.getByRole('tab', { name: 'انتقال وجه', exact: true })).toBeVisible();
  await page.goBack();
  await expect(payButton(page)).toHaveCount(0);
});
