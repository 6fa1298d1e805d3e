import type { Page } from '@playwright/test';
import { smsServiceOf } from '../../bank/routes/extraservicesSms';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { openApp, signIn, tapNotification } from '../signedIn';
import { expect, test } from '../test';

const { sara } = PEOPLE;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const sheet = (page: Page) => page.getByRole('dialog').last();
const customer = (bank: Bank) => bank.steer.customer(sara.nationalCode);
const deposit = (bank: Bank) => bank.steer.books.ledger.accountsOf(customer(bank))[0]!;
const chooseDeposit = (page: Page, bank: Bank) => sheet(page).getByText(deposit(bank).title, { exact: true }).click();

test.beforeEach(async ({ page, bank }) => {
  await openApp(page);
  await signIn(page, bank, sara);
  await page.getByRole('tab', { name: 'سرویس‌ها' }).click();
});

test('a customer finds the credit report and pays for it once, after a failed and a wrong code', async ({
  page,
  bank,
}) => {
  const before = deposit(bank).balance;
  await expect(button(page, /چک صیادی/)).toBeVisible();
  await page.getByPlaceholder('جستجو').fill('اعتبار');
  await expect(button(page, /چک صیادی/)).toBeHidden();
  await button(page, /رتبه اعتباری/).click();

  await expect(page.getByText('10٬000 تومان')).toBeVisible();
  await button(page, 'دریافت فایل').click();
  await expect(page.getByText('سپرده انتخابی برای پرداخت هزینه گزارش الزامی است.')).toBeVisible();
  await page.getByTestId('deposit').click();
  await chooseDeposit(page, bank);
  await button(page, 'دریافت فایل').click();

  const askForCode = button(page, 'درخواست کد سامانه رتبه بندی ایرانیان');
  bank.steer.next('POST /iranian-inquiry/sendOtp', 400, { code: 'BUSY', title: 'سامانه پاسخ نداد', message: 'دوباره' });
  await askForCode.click();
  await expect(page.getByText('سامانه پاسخ نداد')).toBeVisible();
  await askForCode.click();
  await expect(page.getByRole('timer')).toBeVisible();
  const code = await bank.steer.code(sara.phoneNumber);
  const field = page.getByRole('textbox', { name: 'کد تایید' });
  await field.fill('1');
  await button(page, 'ادامه').click();
  await expect(page.getByText('کد پیامک نادرست است')).toBeVisible();
  await field.fill(code);
  // An order that is lost before it reaches the bank can be sent again, as the warning says.
  bank.steer.next('POST /iranian-inquiry/inquiry', 502, {});
  await button(page, 'ادامه').click();
  await button(page, 'متوجه شدم').click();
  await button(page, 'ادامه').click();

  await expect(page.getByText('A2', { exact: true })).toBeVisible();
  await expect(page.getByText(sara.nationalCode)).toBeVisible();
  expect(deposit(bank).balance).toBe(before - 100_000);

  await button(page, 'بازگشت').click();
  await expect(page.getByPlaceholder('جستجو')).toHaveValue('');
  await expect(button(page, /چک صیادی/)).toBeVisible();

  // While the bank has a stored report, the customer needn't pay again, even if the bank fails to say so at first.
  bank.steer.next('GET /iranian-inquiry/cache/inquiry', 400, { code: 'BUSY', title: 'سامانه پاسخ نداد' });
  await button(page, /رتبه اعتباری/).click();
  await button(page, /تلاش مجدد/).click();
  await expect(page.getByText('A2', { exact: true })).toBeVisible();
});

test('a credit report whose answer was lost is shown without a second fee, on whichever page', async ({
  page,
  bank,
}) => {
  const before = deposit(bank).balance;
  await button(page, /رتبه اعتباری/).click();
  await page.getByTestId('deposit').click();
  await chooseDeposit(page, bank);
  await button(page, 'دریافت فایل').click();
  await button(page, 'درخواست کد سامانه رتبه بندی ایرانیان').click();
  await page.getByRole('textbox', { name: 'کد تایید' }).fill(await bank.steer.code(sara.phoneNumber));
  bank.steer.cutOff('POST /iranian-inquiry/inquiry');
  await button(page, 'ادامه').click();
  await button(page, 'متوجه شدم').click();
  // The sign-in page of a public network answers in the bank's place.
  bank.steer.next('GET /iranian-inquiry/cache/inquiry', 200, { message: 'ok' });
  await button(page, 'ادامه').click();
  await expect(page.getByText('خطا سمت سرور')).toBeVisible();

  const check = bank.steer.hold('GET /iranian-inquiry/cache/inquiry');
  await page.goBack();
  await check.arrived;
  await expect(page.getByRole('heading', { name: /^صورتحساب/ })).toBeVisible();
  await expect(button(page, 'دریافت فایل')).toHaveCount(0);
  check.release();
  await expect(page.getByText('A2', { exact: true })).toBeVisible();
  expect(deposit(bank).balance).toBe(before - 100_000);
});

test('a customer buys an SMS package and chooses who gets a deposit’s messages', async ({ page, bank }) => {
  const { balance: before, accountNumber } = deposit(bank);
  bank.steer.next('GET /tesmo/inquiry', 400, { code: 'BUSY', title: 'سامانه پاسخ نداد', message: 'دوباره' });
  await button(page, /^سرویس پیامک/).click();
  await button(page, /تلاش مجدد/).click();
  await expect(button(page, 'ادامه')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await button(page, 'ادامه').click();

  await button(page, /بسته ۶ ماهه/).click();
  await sheet(page).getByText('بسته ۱۲ ماهه').click();
  await button(page, 'خرید بسته و ادامه').click();
  await expect(page.getByText('برای ادامه، انتخاب سپرده لازم است.')).toBeVisible();
  await page.getByTestId('deposit').click();
  await expect(sheet(page).getByText(/مبلغ 350٬000 ریال/)).toBeVisible();
  await chooseDeposit(page, bank);
  await button(page, 'خرید بسته و ادامه').click();
  await button(page, 'تایید و پرداخت').click();
  await expect(page.getByText('بسته پیامک با موفقیت فعال شد')).toBeVisible();
  expect(deposit(bank).balance).toBe(before - 350_000);

  await button(page, 'تنظیمات شماره').first().click();
  await page.getByRole('checkbox', { name: sara.phoneNumber }).click();
  await expect(page.getByText('تنظیمات شماره با موفقیت ذخیره شد')).toBeVisible();
  await button(page, 'اضافه کردن شماره').click();
  const field = sheet(page).getByRole('textbox');
  await field.fill(sara.phoneNumber);
  await button(page, 'تایید').click();
  await expect(page.getByText('این شماره موبایل اضافه شده‌است.')).toBeVisible();
  await field.fill('+98 935 ۱۱۱ 2233');
  await button(page, 'تایید').click();
  // The bank registers the number, so the page must show it although the answer is lost.
  bank.steer.cutOff('POST /tesmo/addPhoneNumber');
  await button(page, 'تایید و ادامه').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText('09351112233')).toHaveCount(1);
  const receivers = smsServiceOf(customer(bank)).numbers.filter(({ deposits }) => deposits.has(accountNumber));
  expect(receivers.map(({ phoneNumber }) => phoneNumber)).toEqual(['09351112233']);

  await button(page, 'خرید بسته جدید').click();
  await expect(button(page, /بسته ۶ ماهه/)).toBeVisible();
  await button(page, 'بازگشت').click();

  // After a purchase whose answer was lost, neither this page nor the one beneath may show the old end date.
  const lastDay = page.getByText(/^بسته پیامک تا تاریخ/);
  const formerDay = await lastDay.innerText();
  await button(page, 'خرید بسته جدید').click();
  await page.getByTestId('deposit').click();
  await chooseDeposit(page, bank);
  await button(page, 'خرید بسته و ادامه').click();
  bank.steer.cutOff('POST /tesmo/purchase');
  bank.steer.next('GET /tesmo/inquiry', 500, {});
  await button(page, 'تایید و پرداخت').click();
  await button(page, 'متوجه شدم').click();
  await button(page, /تلاش مجدد/).click({ trial: true });
  await expect(page.getByText('خطا سمت سرور')).toHaveCount(0);
  await button(page, /تلاش مجدد/).click();
  await expect(lastDay).toBeVisible();
  await expect(lastDay).not.toHaveText(formerDay);

  // Back goes through the settings to the tabs, and never to the form that was used for paying.
  await page.goBack();
  await expect(page.getByRole('heading', { name: 'تنظیمات', exact: true })).toBeVisible();
  await page.goBack();
  await expect(page.getByPlaceholder('جستجو')).toBeVisible();
});

test('a lost purchase leaves neither its form nor the former last day behind the page of a notification', async ({
  page,
  bank,
}) => {
  await button(page, /^سرویس پیامک/).click();
  await page.getByRole('checkbox').click();
  await button(page, 'ادامه').click();
  const buy = async () => {
    await page.getByTestId('deposit').click();
    await chooseDeposit(page, bank);
    await button(page, 'خرید بسته و ادامه').click();
    await button(page, 'تایید و پرداخت').click();
  };
  await buy();
  const lastDay = page.getByText(/^بسته پیامک تا تاریخ/);
  const formerDay = await lastDay.innerText();

  await button(page, 'خرید بسته جدید').click();
  const purchase = bank.steer.hold('POST /tesmo/purchase');
  bank.steer.cutOff('POST /tesmo/purchase');
  await buy();
  await purchase.arrived;
  await tapNotification(page, { internalPage: 'tavoroTransactions' });
  purchase.release();
  await button(page, 'متوجه شدم').click();
  await expect(page.getByText('تراکنش‌های تاورویی', { exact: true })).toBeVisible();
  await button(page, 'بازگشت').click();
  await expect(lastDay).toBeVisible();
  await expect(lastDay).not.toHaveText(formerDay);
});
