import type { Page } from '@playwright/test';
import sharp from 'sharp';
import { devicesOf } from '../../bank/books/devices';
import { messagesOf } from '../../bank/books/messages';
import { feedbackOf } from '../../bank/routes/user';
import { DEPOSITS } from '../../bank/seed/depositaccounts';
import { PASSWORD, PEOPLE } from '../../bank/seed/people';
import { avatarOf, referralOf } from '../../bank/views/user';
import type { Bank } from '../../bank/serve';
import type { Controls } from '../../src/platform/practicephone/types';
import { openApp, passwordField, remembered, signIn } from '../signedIn';
import { expect, STILL, test } from '../test';

declare const window: { device: Controls };

const { parisa, sara } = PEOPLE;

const button = (page: Page, name: string) => page.getByRole('button', { name });
const exactly = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const sheet = (page: Page, name: string) => page.getByRole('dialog', { name });
const close = async (page: Page, name: string) => {
  await sheet(page, name).getByRole('button', { name: 'بستن' }).click();
  await expect(sheet(page, name)).toHaveCount(0);
};
const signOut = async (page: Page) => {
  await button(page, 'خروج از تاورو').click();
  await button(page, 'خروج از برنامه').click();
};
const tapPush = async (page: Page, data: Record<string, string>) => {
  await page.evaluate((fields) => window.device.push({ title: 'خبر تازه', data: fields }), data);
  await page.getByText('خبر تازه').last().click();
};

// On a busy machine a sheet that still moves seems to stand, and the press misses its row.
test.use(STILL);

test.beforeEach(async ({ page, bank }) => {
  await openApp(page);
  await signIn(page, bank, parisa);
  await expect(exactly(page, 'تنظیمات')).toBeVisible();
});

test('a customer enlarges the texts and signs out with an expired token; the next one sees nothing of it', async ({
  page,
  bank,
}) => {
  await exactly(page, 'تنظیمات').click();
  const sizeOfARow = page.getByText('درباره ما');
  await button(page, 'تغییر اندازه فونت').click();
  // The focus is still on the sheet, and this click moves it.
  await page.getByRole('slider').click({ position: { x: 12, y: 20 } });
  await expect(sizeOfARow).toHaveCSS('font-size', '12px');
  await button(page, 'ذخیره').click();
  await expect(sizeOfARow).toHaveCSS('font-size', '14.4px');
  await expect
    .poll(() => bank.steer.requestsTo('PUT /preference/:key').map(({ body }) => body))
    .toEqual([{ value: 1.2 }]);

  bank.steer.next('POST /auth/logout', 400, { title: 'خطا', message: 'اکنون ممکن نیست.' });
  await signOut(page);
  await expect(page.getByText('اکنون ممکن نیست.')).toBeVisible();
  expect(await remembered(page)).toContain('tokens');

  // The bank refuses a refresh token that has already been used.
  bank.steer.expire(parisa.nationalCode);
  await signOut(page);
  await expect(page.getByTestId('nationalCode')).toBeVisible();
  expect(await remembered(page)).not.toContain('tokens');

  bank.steer.next('GET /preference', 500, {});
  await signIn(page, bank, sara);
  // It slides over the button that is pressed next.
  await expect(page.getByText('خطا سمت سرور')).toBeVisible();
  await exactly(page, 'تنظیمات').click();
  await expect(page.getByText('سارا محمدی').last()).toBeVisible();
  await expect(page.getByText(parisa.firstName)).toHaveCount(0);
  await expect(sizeOfARow).toHaveCSS('font-size', '12px');
});

test('a sign-out whose answer was lost leaves no widgets on the device either', async ({ page, bank }) => {
  await exactly(page, 'تنظیمات').click();
  bank.steer.cutOff('POST /auth/logout');
  await signOut(page);
  await expect(page.getByText('مشکل در برقراری ارتباط با سرور')).toBeVisible();
  await signOut(page);
  await expect(page.getByTestId('nationalCode')).toBeVisible();
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).not.toMatch(/accessToken|CACHE/);
});

test('a kept credit report opens without a fee; where the bank wants a code, that confirms the sign-out', async ({
  page,
  bank,
}) => {
  await exactly(page, 'تنظیمات').click();
  bank.steer.next('GET /iranian-inquiry/cache/inquiry', 200, {
    getGeneratedReportV2DTO: { score: { Score: { _text: 613 } } },
  });
  await button(page, 'رتبه بندی ایرانیان').click();
  await expect(page.getByText('613').first()).toBeVisible();

  const codes = { '/api/auth/logout': 'LOGOUT' } as const;
  bank.steer.configure({ actionOtpTypes: { android: ['LOGOUT'], ios: [] }, needOtpUrls: { android: codes, ios: {} } });
  await page.evaluate(() => (window.device.biometry = null));
  await page.reload();
  await passwordField(page).fill(PASSWORD);
  await passwordField(page).press('Enter');
  await exactly(page, 'تنظیمات').click();
  // The request for the code renews the tokens, so the token from before the press is no longer valid.
  bank.steer.expire(parisa.nationalCode);
  await button(page, 'خروج از تاورو').click();
  await page.getByRole('textbox', { name: 'کد تایید' }).fill(await bank.steer.code(parisa.phoneNumber));
  await expect(page.getByTestId('nationalCode')).toBeVisible();
});

test('a device goes only by its delete button, and stays gone when the list cannot be loaded again', async ({
  page,
  bank,
}) => {
  await exactly(page, 'تنظیمات').click();
  bank.steer.next('GET /devices/mine', 500, {});
  await button(page, 'دستگاه‌های متصل به من').click();
  await button(page, 'تلاش مجدد').click();
  await button(page, 'Galaxy A52').click();
  await close(page, 'جزئیات دستگاه');
  await button(page, 'تاورو 1.10.0').click();
  await expect(page.getByText('دستگاه فعلی')).toBeVisible();
  await expect(button(page, 'حذف این دستگاه')).toHaveCount(0);
  await close(page, 'جزئیات دستگاه');

  await button(page, 'iPhone 13').click();
  bank.steer.next('GET /devices/mine', 500, {});
  await button(page, 'حذف این دستگاه').click();
  await expect(page.getByText('iPhone 13')).toHaveCount(0);
  await expect(button(page, 'Galaxy A52')).toBeVisible();
  expect(bank.steer.requestsTo('DELETE /devices/terminate/:id')).toHaveLength(1);
  expect(devicesOf(bank.steer.customer(parisa.nationalCode)).map(({ platform }) => platform)).not.toContain('ios');
});

test('the bell counts down for a pushed message that the list already calls read', async ({ page, bank }) => {
  await expect(button(page, 'پیام‌ها، 3 پیام خوانده‌نشده')).toBeVisible();
  const isRead = () => bank.steer.requestsTo('GET /messages/:uniqueId')[0]?.status;
  await page.route(/\/messages\?/, async (route) => {
    await expect.poll(isRead).toBe(200);
    await route.continue();
  });
  await tapPush(page, { messageUniqueId: 'tip-1' });
  await close(page, 'نکته امنیتی شماره 1');
  await button(page, 'بازگشت').click();
  await expect(button(page, 'پیام‌ها، 2 پیام خوانده‌نشده')).toBeVisible();
});

test('the inbox counts a pushed message once, and keeps its rows when a page fails or shifts', async ({
  page,
  bank,
}) => {
  await expect(button(page, 'پیام‌ها، 3 پیام خوانده‌نشده')).toBeVisible();
  const firstPage = bank.steer.hold('GET /messages');
  const slow = bank.steer.hold('GET /messages/:uniqueId');
  // The bank makes the list while the message is still unread, and the list arrives after it was read.
  await page.route('**/messages/tip-1', (route) => firstPage.arrived.then(() => route.continue()));
  await tapPush(page, { messageUniqueId: 'tip-1' });
  await Promise.all([firstPage.arrived, slow.arrived]);
  slow.release();
  await close(page, 'نکته امنیتی شماره 1');
  firstPage.release();
  await tapPush(page, { messageUniqueId: 'tip-1' });
  await expect(sheet(page, 'نکته امنیتی شماره 1')).toBeVisible();
  await expect(button(page, 'مشاهده جزئیات')).toHaveCount(0);
  await close(page, 'نکته امنیتی شماره 1');

  const scroll = async (by: number) => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, by);
  };
  bank.steer.next('GET /messages', 400, { title: 'خطا', message: 'صفحه دوم نرسید.' });
  await expect(async () => {
    await scroll(600);
    await expect(page.getByText('صفحه دوم نرسید.')).toBeVisible({ timeout: 300 });
  }).toPass();
  await expect(page.getByText('پیامی جهت نمایش وجود ندارد.')).toHaveCount(0);

  const inbox = messagesOf(bank.steer.customer(parisa.nationalCode));
  inbox.push({ uniqueId: 'new', title: 'تازه', description: '', createdDate: bank.steer.clock.now(), readAt: null });
  await expect(async () => {
    await scroll(-600);
    await scroll(3000);
    await expect(button(page, 'شماره 29')).toBeVisible({ timeout: 300 });
  }).toPass();
  await scroll(-9000);
  await page.getByPlaceholder('جستجو').fill('شماره ۱۹');
  await expect(button(page, 'نکته امنیتی')).toHaveCount(1);

  await page.getByPlaceholder('جستجو').fill('دعوت');
  await button(page, 'دوستانتان را').click();
  await button(page, 'مشاهده جزئیات').click();
  await expect(page.getByRole('heading', { name: 'دعوت از دوستان' })).toBeVisible();
  await page.goBack();
  await button(page, 'بازگشت').click();
  await expect(button(page, 'پیام‌ها، 1 پیام خوانده‌نشده')).toBeVisible();
});

test('a customer changes picture and mobile number', async ({ page, bank }) => {
  const customer = bank.steer.customer(parisa.nationalCode);
  await exactly(page, 'تنظیمات').click();
  await button(page, 'تغییر شماره موبایل').click();
  await button(page, 'ارسال کد تایید').click();
  await expect(page.getByText('وارد کردن شماره تلفن همراه الزامی است.')).toBeVisible();
  await page.getByRole('textbox').fill('+98 912 345 6789');
  await button(page, 'ارسال کد تایید').click();
  await page.getByRole('textbox', { name: 'کد تایید' }).fill(await bank.steer.code(parisa.phoneNumber));
  await button(page, 'جزئیات حساب کاربری').click();
  await expect(page.getByText('09123456789')).toBeVisible();
  expect(customer.phoneNumber).toBe('09123456789');

  await button(page, 'ویرایش عکس').click();
  await expect(exactly(page, 'حذف')).toHaveCount(0);
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'انتخاب از گالری').click();
  const buffer = await sharp({ create: { width: 600, height: 400, channels: 3, background: 'teal' } })
    .png()
    .toBuffer();
  await (await chooser).setFiles({ name: 'me.png', mimeType: 'image/png', buffer });
  await exactly(page, 'انتخاب').click();
  const picture = button(page, 'ویرایش عکس').locator('img');
  await expect(picture).toHaveAttribute('src', /\/user\/profile\/avatar\/\d+\?fileToken=/);

  bank.steer.next('GET /auth/whoami', 500, {});
  await button(page, 'ویرایش عکس').click();
  await exactly(page, 'حذف').click();
  await expect.poll(() => avatarOf(customer).id).toBeNull();
  await expect(button(page, 'ویرایش عکس')).toBeEnabled();
  await expect(picture).toHaveCount(0);

  const byCamera = async () => {
    await button(page, 'ویرایش عکس').click();
    await button(page, 'گرفتن عکس با دوربین').click();
  };
  await page.context().grantPermissions(['camera']);
  await byCamera();
  await exactly(page, 'گرفتن عکس').click();
  await exactly(page, 'انتخاب').click();
  await expect(picture).toHaveCount(1);

  await page.evaluate(() => {
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotAllowedError'));
  });
  await byCamera();
  await expect(page.getByText('خطای دوربین')).toBeVisible();
});

const changeNumber = async (page: Page, bank: Bank, number: string) => {
  await button(page, 'تغییر شماره موبایل').click();
  await page.getByRole('textbox').fill(number);
  const code = bank.steer.code(bank.steer.customer(parisa.nationalCode).phoneNumber);
  await button(page, 'ارسال کد تایید').click();
  await page.getByRole('textbox', { name: 'کد تایید' }).fill(await code);
};

test('a change whose answer was lost is read again, and the old state is not shown when that fails too', async ({
  page,
  bank,
}) => {
  const customer = bank.steer.customer(parisa.nationalCode);
  await page.evaluate(() => (window.device.prompt = 'accept'));
  await exactly(page, 'تنظیمات').click();
  bank.steer.cutOff('POST /user/changePhoneNumber');
  await changeNumber(page, bank, '09123456789');
  await expect(page.getByText('شماره تلفن با موفقیت تغییر کرد.')).toBeVisible();

  bank.steer.cutOff('POST /user/changePhoneNumber');
  bank.steer.next('GET /auth/whoami', 500, {});
  await changeNumber(page, bank, '09123456780');
  await expect.poll(() => bank.steer.requestsTo('GET /auth/whoami').length).toBe(2);
  await page.goBack();
  const record = bank.steer.hold('GET /auth/whoami');
  await button(page, 'جزئیات حساب کاربری').click();
  await record.arrived;
  await expect(page.getByRole('progressbar', { name: 'اطلاعات حساب کاربری' })).toBeVisible();
  await expect(page.getByText('09123456789')).toHaveCount(0);
  record.release();
  await expect(page.getByText('09123456780')).toBeVisible();
  await page.goBack();

  const choice = page.getByRole('switch', { name: 'فعال یا عدم فعال‌سازی اثرانگشت' });
  await expect(choice).not.toBeChecked();
  bank.steer.cutOff('PUT /preference/:key');
  bank.steer.next('GET /preference', 500, {});
  const code = bank.steer.code(customer.phoneNumber);
  await choice.click();
  await page.getByRole('textbox', { name: 'کد تایید' }).fill(await code);
  await exactly(page, 'تلاش مجدد').click();
  await expect(choice).toBeChecked();

  await button(page, 'دستگاه‌های متصل به من').click();
  await button(page, 'iPhone 13').click();
  bank.steer.cutOff('DELETE /devices/terminate/:id');
  bank.steer.next('GET /devices/mine', 500, {});
  await button(page, 'حذف این دستگاه').click();
  await button(page, 'تلاش مجدد، فهرست دستگاه‌ها').click();
  await expect(button(page, 'Galaxy A52')).toBeVisible();
  await expect(page.getByText('iPhone 13')).toHaveCount(0);
});

test('of two changes of the number the one that the bank has is shown, in whichever order the answers come', async ({
  page,
  bank,
}) => {
  const customer = bank.steer.customer(parisa.nationalCode);
  await exactly(page, 'تنظیمات').click();
  const showsLast = async (number: string) => {
    await button(page, 'جزئیات حساب کاربری').click();
    await expect(page.getByText(number)).toBeVisible();
    await page.goBack();
  };
  const first = bank.steer.hold('POST /user/changePhoneNumber');
  await changeNumber(page, bank, '09123456781');
  await first.arrived;
  await page.goBack();
  await changeNumber(page, bank, '09123456782');
  await showsLast('09123456782');
  const record = bank.steer.hold('GET /auth/whoami');
  first.release();
  await record.arrived;

  await changeNumber(page, bank, '09123456783');
  await expect.poll(() => customer.phoneNumber).toBe('09123456783');
  record.release();
  await showsLast('09123456783');
});

test('a customer invites a friend and sends feedback, whose late answer closes no other page', async ({
  page,
  bank,
  context,
}) => {
  const customer = bank.steer.customer(parisa.nationalCode);
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await exactly(page, 'تنظیمات').click();
  await button(page, 'دعوت دوستان').click();
  await expect(button(page, 'اشتراک‌گذاری کدمعرف')).toBeDisabled();
  await button(page, 'برای دریافت کد معرف').click();
  bank.steer.next('GET /auth/whoami', 500, {});
  await button(page, DEPOSITS.free).click();
  await expect.poll(() => bank.steer.requestsTo('GET /auth/whoami').length).toBeGreaterThan(0);
  await button(page, 'برای دریافت کد معرف').click();
  const { referralCode, giftReceivedDeposit } = referralOf(customer);
  expect(giftReceivedDeposit).toBe(DEPOSITS.free);
  await button(page, String(referralCode)).click();
  await expect(page.getByText('کد معرف کپی شد.')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toContain(`کرده‌است.\nکد معرف: ${referralCode}`);

  await tapPush(page, { internalPage: 'feedback' });
  await page.getByRole('textbox').fill('خوب است.\nسپاس');
  const slow = bank.steer.hold('POST /contents/feedback');
  await button(page, 'ثبت نظر').click();
  await slow.arrived;
  await page.goBack();
  await expect(page.getByRole('textbox')).toHaveCount(0);
  slow.release();
  await expect(page.getByText('نظر شما با موفقیت ثبت شد.')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'دعوت از دوستان' })).toBeVisible();
  expect(feedbackOf(customer)).toEqual(['خوب است.\nسپاس']);
});
