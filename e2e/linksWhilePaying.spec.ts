import type { Page } from '@playwright/test';
import { PEOPLE } from '../bank/seed/people';
import type { Bank } from '../bank/serve';
import { LATE_TAP_MS } from '../src/core/navigation/followLink';
import { leaveFor, openApp, signIn, tapNotification } from './signedIn';
import { chooseDeposit, inSheet, openService, signInAsSara } from './payments/paying';
import { expect, test } from './test';

const { sara } = PEOPLE;
const WALLET = /آدرس کیف پول.*16200000012345/;
const CODE = 'POST /sms/otp/:type';
const PAYMENT = 'POST /digital-rial/purchase';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const code = (page: Page) => page.getByLabel('کد تایید', { exact: true });
const receipt = (page: Page) => button(page, 'بازگشت به خانه');
const settings = (page: Page) => page.getByRole('heading', { name: 'تنظیمات' });
const tapLink = (page: Page) => tapNotification(page, { internalPage: 'settings' });
const typeCode = async (page: Page, bank: Bank) => code(page).fill(await bank.steer.code(sara.phoneNumber));

/** Opens the form for a deposit to the wallet, and the sheet over it that asks for a confirmation. */
const fillForm = async (page: Page, bank: Bank) => {
  await openApp(page);
  await signIn(page, bank, sara);
  await expect(page.getByRole('tab', { name: 'پرداخت' })).toBeVisible();
  await tapNotification(page, { internalPage: 'digitalWalletList' });
  await button(page, WALLET).click();
  await button(page, 'واریز').click();
  await page.getByTestId('deposit').click();
  await button(page, /خرج خانه/).click();
  await page.getByRole('textbox', { name: 'مبلغ', exact: true }).fill('500000');
  await button(page, 'تایید و واریز').click();
  await expect(button(page, 'انصراف')).toBeVisible();
};
const confirm = (page: Page) => button(page, 'تایید و واریز').click();

/** Taps a notification at one moment of a payment, and completes the payment. */
const MOMENTS: Record<string, (page: Page, bank: Bank) => Promise<void>> = {
  'while the code is requested': async (page, bank) => {
    const sms = bank.steer.hold(CODE);
    await confirm(page);
    await sms.arrived;
    await tapLink(page);
    sms.release();
    await typeCode(page, bank);
  },
  'while the code is typed': async (page, bank) => {
    await confirm(page);
    await code(page).fill('12');
    await tapLink(page);
    await typeCode(page, bank);
  },
  'just after the last digit': async (page, bank) => {
    await confirm(page);
    await typeCode(page, bank);
    await tapLink(page);
  },
  'while the payment is on its way': async (page, bank) => {
    const payment = bank.steer.hold(PAYMENT);
    await confirm(page);
    await typeCode(page, bank);
    await payment.arrived;
    await tapLink(page);
    payment.release();
  },
  'to come back after the answer': async (page, bank) => {
    const payment = bank.steer.hold(PAYMENT);
    await confirm(page);
    await typeCode(page, bank);
    await payment.arrived;
    await page.evaluate(() => {
      Object.defineProperty(document, 'visibilityState', { value: 'hidden', configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    });
    const answered = page.waitForResponse('**/digital-rial/purchase');
    payment.release();
    await answered;
    await leaveFor(page, 10);
    await tapLink(page);
  },
};

for (const [moment, pay] of Object.entries(MOMENTS))
  test(`a notification tapped ${moment} opens its page once the receipt has been seen`, async ({ page, bank }) => {
    await fillForm(page, bank);
    await pay(page, bank);
    await expect(receipt(page)).toBeVisible();
    await page.waitForTimeout(LATE_TAP_MS + 500);
    await expect(receipt(page)).toBeInViewport();
    await receipt(page).click();
    await expect(settings(page)).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    expect(bank.steer.requestsTo(PAYMENT)).toHaveLength(1);
  });

test('a notification tapped over a payment’s sheets closes them; once a code is asked, the customer does so', async ({
  page,
  bank,
}) => {
  await fillForm(page, bank);
  await tapLink(page);
  await expect(settings(page)).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.goBack();

  await button(page, 'واریز').click();
  await page.getByTestId('deposit').click();
  await button(page, /خرج خانه/).click();
  await page.getByRole('textbox', { name: 'مبلغ', exact: true }).fill('500000');
  await button(page, 'تایید و واریز').click();
  await expect(button(page, 'انصراف')).toBeVisible();
  await confirm(page);
  await expect(code(page)).toBeVisible();
  await tapLink(page);
  // The sheets with the code, the confirmation and the form.
  for (const sheet of [code(page), button(page, 'انصراف'), page.getByRole('dialog')]) {
    await expect(settings(page)).toHaveCount(0);
    await page.goBack();
    await expect(sheet).toHaveCount(0);
  }
  await expect(settings(page)).toBeVisible();
  expect(bank.steer.requestsTo(PAYMENT)).toHaveLength(0);
});

test('a result that was paid for is read in its sheet before the page of a notification opens', async ({
  page,
  bank,
}) => {
  await signInAsSara(page, bank);
  await openService(page, 'رانندگی و خودرو');
  await button(page, /^استعلام نمره منفی/).click();
  await page.getByRole('textbox', { name: 'شماره گواهینامه' }).fill('9800123450');
  await button(page, 'شماره خودم').click();
  await page.getByTestId('deposit').click();
  await chooseDeposit(page, bank);
  await button(page, 'استعلام').click();
  await expect(page.getByTestId('negativeScore')).toBeVisible();
  await tapLink(page);
  await page.waitForTimeout(LATE_TAP_MS + 500);
  await expect(page.getByTestId('negativeScore')).toBeVisible();
  await inSheet(page, 'بستن').last().click();
  await expect(settings(page)).toBeVisible();
});
