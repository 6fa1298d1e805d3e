import type { Page } from '@playwright/test';
import { PEOPLE } from '../../bank/seed/people';
import { chooseDeposit, deposit, giveCode, openService, signInAsSara } from '../payments/paying';
import { expect, test } from '../test';

const NO_UNITS = 'شما هنوز هیچ واحدی خریداری نکرده‌اید.';
const BUSY = { code: 'BUSY', title: 'سامانه پاسخ نداد', message: 'دوباره' };

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name });
const agree = (page: Page) => page.getByRole('checkbox').click();

test.beforeEach(async ({ page, bank }) => {
  await signInAsSara(page, bank);
  await openService(page, 'صندوق‌ سرمایه گذاری');
});

test('a customer registers in a fund and buys her first units', async ({ page, bank }) => {
  const before = deposit(bank).balance;
  await expect(button(page, /صندوق املاک/)).toBeDisabled();
  await button(page, /صندوق زرین/).click();
  await expect(button(page, 'پذیرش و ثبت')).toBeDisabled();
  await agree(page);
  bank.steer.next('POST /investments/sendOtp', 400, BUSY);
  await button(page, 'درخواست کد سجام').click();
  await expect(page.getByText(BUSY.title)).toBeVisible();
  await button(page, 'درخواست کد سجام').click();
  await expect(page.getByRole('timer')).toBeVisible();
  await field(page, 'کد اعتبارسنجی سجام').fill(await bank.steer.code(PEOPLE.sara.phoneNumber));
  await button(page, 'پذیرش و ثبت').click();

  await expect(page.getByText(NO_UNITS)).toBeVisible();
  await button(page, 'صدور').click();
  await field(page, 'مبلغ').fill('۲۶۳۹۹۹');
  await agree(page);
  await button(page, 'درخواست صدور').click();
  await expect(page.getByText('مبدا الزامی است.')).toBeVisible();
  await expect(page.getByText('باید بزرگتر از قیمت صدور باشد')).toBeVisible();
  await field(page, 'مبلغ').fill('۱۰۱۶۰۰۰');
  await page.getByTestId('deposit').click();
  await chooseDeposit(page, bank);
  await button(page, 'درخواست صدور').dblclick();
  await giveCode(page, bank);
  await expect(page.getByText('انتظار تایید')).toBeVisible();
  expect(deposit(bank).balance).toBe(before - 1_016_000);

  bank.steer.clock.advance({ minutes: 2 });
  await button(page, 'بازگشت').click();
  await expect(page.getByText('1٬005٬200')).toBeVisible();
  await button(page, 'بازگشت').click();
  await button(page, /صندوق زرین/).click();
  await expect(page.getByText('ارزش دارایی‌ها')).toBeVisible();
});

test('an owner is never told that she has no units, and redeems some', async ({ page, bank }) => {
  await button(page, /صندوق سهامی/).click();
  await button(page, 'صدور').click();
  await expect(page.getByText('این سرویس در حال حاضر فعال نمی‌باشد.')).toBeVisible();
  await button(page, 'بازگشت').click();

  bank.steer.next('GET /investments/licenses', 400, BUSY);
  await button(page, /صندوق نیلاوند/).click();
  await expect(button(page, 'تلاش مجدد')).toBeVisible();
  await expect(page.getByText(NO_UNITS)).toBeHidden();
  await button(page, 'تلاش مجدد').click();
  await expect(page.getByText('12٬130٬200')).toBeVisible();

  await button(page, 'ابطال').click();
  await field(page, 'تعداد ابطال').fill('۱۳');
  await agree(page);
  await button(page, 'درخواست ابطال').click();
  await expect(page.getByText('بیشتر از تعداد سهم خریداری شده است.')).toBeVisible();
  await field(page, 'تعداد ابطال').fill('۲');
  // The answer to this order is lost. The order must still be among the requests, and its sheet must be closed.
  bank.steer.cutOff('POST /investments/revoke');
  await button(page, 'درخواست ابطال').click();
  await giveCode(page, bank);
  await button(page, 'متوجه شدم').click();
  await expect(page.getByText('2٬021٬700')).toBeVisible();
  await button(page, 'بازگشت').click();
  await expect(page.getByText('10٬108٬500')).toBeVisible();
});
