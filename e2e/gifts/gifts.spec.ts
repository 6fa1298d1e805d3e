import type { Page } from '@playwright/test';
import { sendGift } from '../../bank/books/gifts';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { openApp, signIn } from '../signedIn';
import { expect, test } from '../test';

type Friend = 'shirin' | 'babak';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const sheet = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });
const confirm = (page: Page, name: string) => sheet(page, name).getByRole('button', { name: 'تایید و ادامه' }).click();
const depositOf = (bank: Bank, name: Friend) =>
  bank.steer.books.ledger.accountsOf(bank.steer.customer(PEOPLE[name].nationalCode))[0]!;
const newestGift = (bank: Bank) => bank.steer.books.gifts.at(-1)!;
const giveToBabak = (bank: Bank, amount: number) =>
  sendGift(bank.steer.books, {
    from: depositOf(bank, 'shirin'),
    phoneNumber: PEOPLE.babak.phoneNumber,
    amount,
    designId: 1,
    text: 'تولدت مبارک!',
  });

/** Presses the button and closes the sheet just before the button acts. */
const confirmAndClose = (page: Page, name: string) =>
  sheet(page, name).evaluate((dialog) => {
    const buttons = [...dialog.querySelectorAll<HTMLElement>('[role=button], button')];
    buttons.find(({ textContent }) => textContent === 'تایید و ادامه')!.click();
    const close = buttons.find(({ ariaLabel }) => ariaLabel === 'بستن')!;
    return new Promise<void>((closed) => setTimeout(() => closed(close.click()), 200));
  });

async function openGifts(page: Page, bank: Bank, name: Friend) {
  await openApp(page);
  await signIn(page, bank, PEOPLE[name]);
  await button(page, /تاوروکادو/).click();
}

async function chooseDeposit(page: Page) {
  await sheet(page, 'انتخاب سپرده').getByTestId('deposit').click();
  await page.getByRole('dialog').last().getByText('حساب روزانه', { exact: true }).click();
  await expect(sheet(page, 'انتخاب سپرده')).toHaveCount(1);
}

/** Goes on from the page with the filled amount to the sheet that pays. */
async function toPayment(page: Page) {
  await page.getByTestId('gift-text').click();
  await button(page, 'تولدت مبارک!').click();
  await button(page, 'ادامه').click();
  await page.getByRole('checkbox', { name: /شرایط و ضوابط/ }).click();
  await confirm(page, 'شرایط و قوانین ارسال هدیه');
  await button(page, 'تایید می‌کنم').click();
}

/** Replaces the camera with one that sees this picture. */
const showToCamera = (page: Page, address: string) =>
  page.addInitScript((src) => {
    if (window !== top) return;
    navigator.mediaDevices.getUserMedia = async () => {
      const picture = Object.assign(new Image(), { src });
      await picture.decode();
      const canvas = Object.assign(document.createElement('canvas'), { width: 1280, height: 720 });
      const pen = canvas.getContext('2d')!;
      pen.fillStyle = 'white';
      setInterval(() => {
        pen.fillRect(0, 0, 1280, 720);
        pen.drawImage(picture, 520, 200);
      }, 50);
      return canvas.captureStream();
    };
  }, address);

test('one customer sends a gift, another scans its QR code, and both histories and balances agree', async ({
  page,
  context,
  bank,
}) => {
  test.slow();
  const [hers, his] = [depositOf(bank, 'shirin').balance, depositOf(bank, 'babak').balance];
  await openGifts(page, bank, 'shirin');
  await page.getByTestId('gift-send').click();
  await button(page, 'طرح 1').click();
  await confirm(page, 'همین طرح را انتخاب می‌کنید؟');

  const number = page.getByRole('textbox', { name: 'شماره موبایل گیرنده را وارد کنید' });
  await number.fill(PEOPLE.shirin.phoneNumber);
  await button(page, 'ادامه').click();
  await expect(page.getByText('شما نمی‌توانید به خودتان هدیه بدهید.')).toBeVisible();
  await number.fill('+98 912 000 ۰۰۶۲');
  await number.press('Enter');

  const amount = page.getByRole('textbox', { name: 'مبلغ دلخواه را وارد کنید' });
  await amount.fill('۲۵۰۰۰۰۰');
  await amount.fill('50000001');
  await expect(amount).toHaveValue('2,500,000');
  await toPayment(page);
  await chooseDeposit(page);
  await confirmAndClose(page, 'انتخاب سپرده');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, 'تایید می‌کنم').click();
  await chooseDeposit(page);
  expect(bank.steer.requestsTo('POST /present/send')).toEqual([]);

  bank.steer.next('POST /present/send', 400, { code: 'BUSY', title: 'ارسال نشد', message: 'دوباره تلاش کنید' });
  await confirm(page, 'انتخاب سپرده');
  await expect(page.getByText('ارسال نشد')).toBeVisible();
  bank.steer.next('POST /present/send', 200, { message: 'ok' });
  await confirm(page, 'انتخاب سپرده');
  await expect(page.getByText(/تاریخچه هدیه‌ها را ببینید/)).toBeVisible();
  await button(page, 'متوجه شدم').click();
  // The history shows that no gift has been sent, and the forms that might send another are gone.
  await expect(page.getByRole('tab', { name: /هدیه دادم.*3 هدیه/ })).toBeVisible();
  await page.goBack();
  await button(page, /تاوروکادو/).click();
  await page.getByTestId('gift-send').click();
  await button(page, 'طرح 1').click();
  await confirm(page, 'همین طرح را انتخاب می‌کنید؟');
  await number.fill(PEOPLE.babak.phoneNumber);
  await number.press('Enter');
  await amount.fill('2500000');
  await toPayment(page);
  await chooseDeposit(page);
  await confirm(page, 'انتخاب سپرده');
  await expect(page.getByText('هدیه شما با مبلغ 2٬500٬000 ریال برای شماره‌ی 09120000062 صادر شد.')).toBeVisible();
  await expect(page.getByTestId('gift-code')).toContainText(`TAVORO-${newestGift(bank).code}`);
  expect(newestGift(bank)).toMatchObject({ designId: 1, text: 'تولدت مبارک!' });

  await page.getByRole('link', { name: 'اسکن بارکد' }).click();
  const qr = await sheet(page, 'بارکد هدیه دیجیتال').locator('img').getAttribute('src');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.keyboard.press('Escape');
  await button(page, 'خانه').click();

  const other = await context.browser()!.newPage({ baseURL: bank.url, viewport: page.viewportSize() });
  await showToCamera(other, qr!);
  await openGifts(other, bank, 'babak');
  await other.getByTestId('history').click();
  await other.getByRole('tab', { name: /هدیه گرفتم.*1 هدیه/ }).click();
  await other.getByTestId('gift-receive').click();
  await other.getByRole('link', { name: 'اسکن کنید.' }).click();
  await expect(other.getByTestId('gift-code-input')).toHaveValue(newestGift(bank).code);
  await confirm(other, 'هدیه دیجیتال');
  await chooseDeposit(other);
  await confirm(other, 'انتخاب سپرده');
  await expect(sheet(other, 'هدیه شما')).toContainText(/بابک عزیز.*تولدت مبارک!.*2٬500٬000.*از طرف شیرین توکلی/);
  await button(other, 'بستن').click();
  await expect(other.getByRole('tab', { name: /هدیه گرفتم.*2 هدیه/ })).toBeVisible();
  await button(other, /^هدیه 2٬500٬000/).click();
  await expect(sheet(other, 'جزئیات هدیه')).toContainText('از طرف شیرین توکلی');
  await other.close();

  await button(page, /تاوروکادو/).click();
  await page.getByTestId('history').click();
  await button(page, 'هدیه 2٬500٬000 ریال، باز شد، دیده شد').click();
  await expect(sheet(page, 'نمایش هدیه')).toContainText('توسط بابک روشن باز شد');
  expect([depositOf(bank, 'shirin').balance, depositOf(bank, 'babak').balance]).toEqual([
    hers - 2_500_000,
    his + 2_500_000,
  ]);
});

test('the gift that was checked is the one paid in, and its reveal outlives a failed reload of Home', async ({
  page,
  bank,
}) => {
  const before = depositOf(bank, 'babak').balance;
  const waiting = newestGift(bank);
  const another = giveToBabak(bank, 1_000_000);
  await openGifts(page, bank, 'babak');
  await page.getByTestId('gift-receive').click();
  const field = page.getByTestId('gift-code-input');
  await field.fill('a/b?c');
  await field.press('Enter');
  await expect(page.getByText('هدیه‌ای با این کد پیدا نشد.')).toBeVisible();
  await expect(field).toHaveValue('a/b?c');

  const check = bank.steer.hold('POST /present/verifyCode/:code');
  await field.fill(`این کد را وارد کن:\ntavoro-${waiting.code.toLowerCase()}\nنصب تاورو`);
  await expect(field).toHaveValue(waiting.code);
  await confirm(page, 'هدیه دیجیتال');
  await check.arrived;
  await field.fill(another.code);
  await page.keyboard.press('Escape');
  check.release();
  await chooseDeposit(page);

  await page.route('**/api/widgets/**', (route) => route.fulfill({ status: 500, json: {} }));
  await confirm(page, 'انتخاب سپرده');
  await expect(sheet(page, 'هدیه شما')).toContainText('3٬000٬000');
  await expect(page.getByRole('dialog')).toHaveCount(1);
  expect(depositOf(bank, 'babak').balance).toBe(before + 3_000_000);
  expect(another.opened).toBeUndefined();
});

test('failed loads can be tried again, and of two designs the last one is taken', async ({ page, bank }) => {
  await openGifts(page, bank, 'shirin');
  bank.steer.next('GET /present', 500, {});
  await page.getByTestId('history').click();
  await expect(page.getByRole('tab', { name: /1 هدیه|3 هدیه/ })).toHaveCount(1);
  await page.getByRole('tab', { name: /^\W*هدیه (دادم|گرفتم)\D*$/ }).click();
  await button(page, 'تلاش مجدد، فهرست').click();
  await page.getByRole('tab', { name: /هدیه دادم.*3 هدیه/ }).click();
  await button(page, /پس فرستاد$/).click();
  await expect(sheet(page, 'نمایش هدیه')).toContainText('مبلغ 1000000 ریال به حساب شما برگشت.');
  await button(page, 'جزئیات').click();
  await expect(sheet(page, 'جزئیات هدیه دیجیتال')).toContainText('تاریخ انقضا');
  await expect(page.getByText('تاریخ دریافت هدیه')).toBeHidden();
  await page.keyboard.press('Escape');
  await button(page, 'بستن').first().click();

  bank.steer.next('GET /present/config', 500, {});
  await page.getByTestId('gift-send').click();
  await button(page, 'تلاش مجدد، فهرست').click();

  const DESIGN = 'همین طرح را انتخاب می‌کنید؟';
  await page.route('**/box.json', (route) => route.abort());
  await button(page, 'طرح 3').click();
  await confirm(page, DESIGN);
  await expect(page.getByText('طرح بارگذاری نشد')).toBeVisible();

  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/cake.json', (route) => released.then(() => route.continue()));
  await button(page, 'طرح 1').click();
  await confirm(page, DESIGN);
  await button(page, 'طرح 2').click();
  const arrived = page.waitForResponse('**/cake.json');
  release();
  await arrived;
  await expect(sheet(page, DESIGN).locator('img[src$="balloons.gif"]')).toBeAttached();
  await expect(page.getByText('شماره موبایل گیرنده را وارد کنید')).toBeHidden();
  await confirm(page, DESIGN);
  await expect(page.getByText('شماره موبایل گیرنده را وارد کنید')).toBeVisible();
});
