import type { Page } from '@playwright/test';
import { devicesOf } from '../../bank/books/devices';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { openApp, passwordField } from '../signedIn';
import { expect, test } from '../test';

const { sara, omid, amir } = PEOPLE;

const identifier = (page: Page) => page.getByTestId('nationalCode');
const submit = (page: Page) => page.getByTestId('submit');
const codeField = (page: Page) => page.getByLabel('کد تایید');
const back = (page: Page) => page.getByRole('button', { name: 'بازگشت' });
const passwordStep = (page: Page) => page.getByText('کلمه عبور را وارد کنید');

const enterCode = async (page: Page, bank: Bank, phoneNumber: string) =>
  codeField(page).pressSequentially(await bank.steer.code(phoneNumber));

const bodiesOf = (bank: Bank, route: 'POST /auth/sendOtp' | 'POST /auth/token') =>
  bank.steer.requestsTo(route).map(({ body }) => body);

test.beforeEach(({ page }) => openApp(page));

test('a customer types the national code and the code from the SMS, hastily, and is asked for the password', async ({
  page,
  bank,
}) => {
  await identifier(page).fill('۰۰۱۲۳۴۵۶۷۸');
  await expect(page.getByRole('alert')).toHaveText('کد ملی وارد شده اشتباه است');
  await identifier(page).fill('۰۰۱۲۳۴۵۶۷۹');
  await expect(page.getByRole('alert')).toBeEmpty();

  const sending = bank.steer.hold('POST /auth/sendOtp');
  await identifier(page).press('Enter');
  await sending.arrived;
  await identifier(page).press('Enter');
  sending.release();
  await expect(page.getByText('0912***0001')).toBeVisible();
  await expect(codeField(page)).toHaveAttribute('autocomplete', 'one-time-code');
  await expect(codeField(page)).toBeFocused();

  await page.keyboard.type(await bank.steer.code(sara.phoneNumber));
  await expect(passwordStep(page)).toBeVisible();
  await expect(passwordField(page)).toBeFocused();
  expect(bodiesOf(bank, 'POST /auth/sendOtp')).toEqual([{ nationalCode: sara.nationalCode }]);
  expect(bodiesOf(bank, 'POST /auth/token')).toMatchObject([
    { nationalCode: sara.nationalCode, hasPublicKey: false, phoneNumber: null },
  ]);
  expect(devicesOf(bank.steer.customer(sara.nationalCode))).toHaveLength(1);
});

test('somebody whom the bank does not know gives a mobile number and chooses a password', async ({ page, bank }) => {
  await identifier(page).fill('1111111111');
  await submit(page).click();
  await expect(page.getByText('تلفن همراه', { exact: true })).toBeVisible();

  const number = identifier(page).last();
  await number.fill('0935123456');
  await number.press('Enter');
  await expect(page.getByRole('alert').last()).toHaveText('شماره تلفن وارد شده اشتباه است');
  await number.fill('+۹۸ ۹۳۵ ۱۲۳ ۴۵۶۷');
  await number.press('Enter');
  await enterCode(page, bank, '09351234567');

  await expect(page.getByText('کلمه عبور / تکرار')).toBeVisible();
  expect(bodiesOf(bank, 'POST /auth/sendOtp')).toEqual([
    { nationalCode: '1111111111' },
    { nationalCode: '1111111111', phoneNumber: '09351234567' },
  ]);
});

test('a foreigner signs in with an identity number, and sends nothing without one', async ({ page, bank }) => {
  await page.getByRole('button', { name: 'ورود اتباع' }).click();
  await identifier(page).press('Enter');
  await identifier(page).fill(amir.foreignId ?? '');
  await identifier(page).press('Enter');
  await enterCode(page, bank, amir.phoneNumber);
  await expect(passwordStep(page)).toBeVisible();
  expect(bodiesOf(bank, 'POST /auth/sendOtp')).toEqual([{ foreignId: amir.foreignId }]);
  expect(bodiesOf(bank, 'POST /auth/token')).toMatchObject([{ foreignId: amir.foreignId }]);
});

test('who closes the sheet is not signed in by a late answer, and somebody else can be', async ({ page, bank }) => {
  await identifier(page).fill(sara.nationalCode);
  await submit(page).click();
  const exchange = bank.steer.hold('POST /auth/token');
  await enterCode(page, bank, sara.phoneNumber);
  await exchange.arrived;
  await back(page).click();
  await expect(codeField(page)).toHaveCount(0);
  exchange.release();

  await identifier(page).fill(omid.nationalCode);
  await submit(page).click();
  await enterCode(page, bank, omid.phoneNumber);
  await expect(passwordStep(page)).toBeVisible();
  expect(devicesOf(bank.steer.customer(sara.nationalCode))).toHaveLength(0);
  expect(devicesOf(bank.steer.customer(omid.nationalCode))).toHaveLength(1);
});

test('a lost connection costs a new code, not the way in', async ({ page, bank }) => {
  bank.steer.configure({ otpTtl: 2 });
  await page.reload();
  await identifier(page).fill(sara.nationalCode);
  await submit(page).click();
  bank.steer.cutOff('POST /devices/register');
  await enterCode(page, bank, sara.phoneNumber);
  await expect(page.getByText('مشکل در برقراری ارتباط با سرور')).toBeVisible();
  await expect(passwordStep(page)).toHaveCount(0);

  const sending = bank.steer.hold('POST /auth/sendOtp');
  await page.getByRole('button', { name: 'ارسال مجدد کد' }).click();
  await codeField(page).fill(await bank.steer.code(sara.phoneNumber));
  await expect(passwordStep(page)).toBeVisible();
  sending.release();
  await expect(submit(page).first()).not.toHaveAttribute('aria-busy', 'true');
  await expect(codeField(page)).toHaveCount(0);
  expect(bodiesOf(bank, 'POST /auth/token').map(({ hasPublicKey }) => hasPublicKey)).toEqual([false, false]);
});

test('after a wrong code or an unreadable answer the customer is told, and types again at once', async ({
  page,
  bank,
}) => {
  await identifier(page).fill(sara.nationalCode);
  await submit(page).click();
  const code = await bank.steer.code(sara.phoneNumber);
  await codeField(page).pressSequentially(code === '0000' ? '1111' : '0000');
  await expect(codeField(page)).toHaveAttribute('aria-invalid', 'true');
  await expect(codeField(page)).toHaveValue('');
  await expect(codeField(page)).toBeFocused();

  bank.steer.next('POST /auth/token', 200, {});
  await page.keyboard.type(code);
  await expect(page.getByText('خطا سمت سرور')).toBeVisible();
  await expect(codeField(page)).toHaveAttribute('aria-invalid', 'false');
  await expect(codeField(page)).toBeFocused();

  // There is no token yet that could be renewed.
  bank.steer.next('POST /auth/token', 401, { title: 'دسترسی غیرمجاز' });
  await page.keyboard.type(code);
  await expect(page.getByText('دسترسی غیرمجاز')).toBeVisible();
  await expect(codeField(page)).toBeFocused();

  await page.keyboard.type(code);
  await expect(passwordStep(page)).toBeVisible();
});
