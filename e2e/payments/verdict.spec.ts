import type { Page } from '@playwright/test';
import { PASSWORD, PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import type { Controls } from '../../src/platform/practicephone/types';
import { leaveFor, openApp, passwordField, signIn } from '../signedIn';
import { expect, test } from '../test';
import { repeatTopUp } from './paying';

declare const window: { device: Controls };

const { sara } = PEOPLE;
const TOP_UP = 'POST /topup/buy';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

const pay = async (page: Page, bank: Bank) => {
  await button(page, 'تایید و پرداخت').click();
  await page.getByLabel('کد تایید', { exact: true }).fill(await bank.steer.code(sara.phoneNumber));
};

const startAnew = async (page: Page) => {
  await leaveFor(page, 500);
  await expect(passwordField(page)).toBeVisible();
};

const givePassword = async (page: Page) => {
  await passwordField(page).fill(PASSWORD);
  await passwordField(page).press('Enter');
};

test.beforeEach(async ({ page, bank }) => {
  await openApp(page);
  await signIn(page, bank, sara);
  await expect(page.getByRole('tab', { name: 'پرداخت' })).toBeVisible();
  await page.evaluate(() => void (window.device.prompt = 'cancel'));
  await repeatTopUp(page);
});

test('an answer that comes after a long absence opens its receipt after the password', async ({ page, bank }) => {
  const payment = bank.steer.hold(TOP_UP);
  await pay(page, bank);
  await payment.arrived;
  await startAnew(page);
  const answered = page.waitForResponse('**/api/topup/buy');
  payment.release();
  await answered;
  await expect(button(page, 'بازگشت به خانه')).toHaveCount(0);

  await givePassword(page);
  await button(page, 'بازگشت به خانه').click();
  await expect(page.getByRole('tab', { name: 'تاورو' })).toBeVisible();
  expect(bank.steer.requestsTo(TOP_UP)).toHaveLength(1);
});

test('the warning of an unknown fate outlasts a long absence, but not in sight of a stranger', async ({
  page,
  bank,
}) => {
  bank.steer.cutOff(TOP_UP);
  await pay(page, bank);
  await expect(button(page, 'متوجه شدم')).toBeVisible();
  await startAnew(page);
  await expect(button(page, 'متوجه شدم')).toHaveCount(0);

  await givePassword(page);
  await button(page, 'متوجه شدم').click();
  await expect(page.getByRole('tab', { name: 'تاورو' })).toBeVisible();
});

test('who reloads the page while it pays is warned after the password, until they have confirmed', async ({
  page,
  bank,
}) => {
  const payment = bank.steer.hold(TOP_UP);
  await pay(page, bank);
  await payment.arrived;
  for (const _ of ['while it pays', 'in place of confirming']) {
    await page.reload();
    await givePassword(page);
    await expect(button(page, 'متوجه شدم')).toBeVisible();
  }
  await button(page, 'متوجه شدم').click();
  await expect(page.getByRole('tab', { name: 'تاورو' })).toBeVisible();
});

test('the toast of a payment that was not sent does not swallow a press on the arrow', async ({ page, bank }) => {
  bank.steer.cutOff('POST /sms/otp/:type');
  await button(page, 'تایید و پرداخت').click({ trial: true });
  const arrow = (await page.getByRole('button', { name: 'بازگشت', exact: true }).boundingBox())!;
  await button(page, 'تایید و پرداخت').click();
  await page.getByText('درخواست شما انجام نشد').click({ trial: true });
  await page.touchscreen.tap(arrow.x + arrow.width / 2, arrow.y + arrow.height / 2);
  await expect(page.getByText('تایید و پرداخت')).toHaveCount(0);
  expect(bank.steer.requestsTo(TOP_UP)).toHaveLength(0);
});
