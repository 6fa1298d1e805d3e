import type { Page } from '@playwright/test';
import { depositNumber } from '../../bank/books/numbers';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { openApp, signIn } from '../signedIn';
import { expect, test } from '../test';

const DAILY = depositNumber(1234567);
const SAVINGS = depositNumber(1234688);
const BUSINESS = depositNumber(1234702);
const ISSUE = 'POST /cards/issue';
const INQUIRY = 'POST /deposits/issue/card/inquiry';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const sheet = (page: Page, name: string | RegExp) => page.getByRole('dialog', { name, exact: true });
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();

/** Returns a function that lists the deposit's entries since this call. */
function watch(bank: Bank, number: string) {
  const { entries = [] } = bank.steer.books.ledger.accounts.find(({ accountNumber }) => accountNumber === number) ?? {};
  const before = entries.length;
  return () => entries.slice(before).map(({ change }) => change);
}

async function openCards(page: Page, bank: Bank, person = PEOPLE.sara) {
  await openApp(page);
  await signIn(page, bank, person);
  await page.getByRole('tab', { name: 'کارت و سپرده' }).click();
  await page.getByRole('tab', { name: /کارت‌ها/ }).click();
}

async function openChooser(page: Page, bank: Bank) {
  await openCards(page, bank);
  await button(page, 'صدور کارت').click();
}

const chooseType = (page: Page, title: string) => sheet(page, 'صدور کارت').getByText(title, { exact: true }).click();

async function chooseDeposit(page: Page, title: string) {
  await page.getByTestId('deposit').click();
  await sheet(page, 'انتخاب سپرده').getByText(title).click();
  await expect(sheet(page, 'انتخاب سپرده')).toBeHidden();
}

async function choosePlace(page: Page, field: 'استان' | 'شهر', name: string) {
  await button(page, new RegExp(`^${field}(،|$)`)).click();
  await sheet(page, field).getByText(name, { exact: true }).click();
  await expect(sheet(page, field)).toBeHidden();
}

async function finishAddress(page: Page) {
  await page.getByRole('textbox', { name: 'آدرس' }).fill('خیابان ارم، کوچه نسترن');
  await page.getByRole('textbox', { name: 'پلاک' }).fill('۷');
  await page.getByRole('textbox', { name: 'واحد' }).fill('۲');
  await button(page, 'تایید').click();
  await expect(sheet(page, 'آدرس')).toBeHidden();
}

async function fillDelivery(page: Page) {
  await page.getByLabel('کد پستی').fill('۷۱۳۴۵۶۷۸۹۰');
  await page.getByTestId('address').click();
  await choosePlace(page, 'استان', 'فارس');
  await choosePlace(page, 'شهر', 'شیراز');
  await finishAddress(page);
}

const typeCode = async (page: Page, bank: Bank) =>
  page.getByLabel('کد تایید', { exact: true }).fill(await bank.steer.code(PEOPLE.sara.phoneNumber));

async function order(page: Page, bank: Bank) {
  await button(page, 'تایید و صدور کارت').click();
  await sheet(page, 'درخواست صدور مجدد').getByRole('button', { name: 'تایید' }).dblclick();
  await typeCode(page, bank);
}

test('a debit card is ordered only on a checked deposit, to a city of its province, and is pending', async ({
  page,
  bank,
}) => {
  const booked = watch(bank, BUSINESS);
  await openChooser(page, bank);
  await chooseType(page, 'کارت نقدی');

  await chooseDeposit(page, 'پیش‌پرداخت خانه');
  await expect(shown(page, 'روی این نوع سپرده کارت صادر نمی‌شود.')).toBeVisible();
  await expect(button(page, 'ادامه')).toBeDisabled();
  await chooseDeposit(page, 'خرج خانه');
  await sheet(page, /سپرده انتخابی دارای کارت/)
    .getByRole('button', { name: 'بستن' })
    .click();
  await expect(button(page, 'ادامه')).toBeEnabled();
  bank.steer.next(INQUIRY, 500, {});
  await chooseDeposit(page, 'کارگاه سفال');
  await expect(shown(page, 'بررسی این سپرده انجام نشد.')).toBeVisible();
  await expect(button(page, 'ادامه')).toBeDisabled();
  await chooseDeposit(page, 'کارگاه سفال');
  await button(page, 'ادامه').click();
  await expect(shown(page, 'کد پستی الزامی است.')).toBeVisible();

  await page.getByLabel('کد پستی').fill('۷۱۳۴۵۶۷۸۹۰');
  await page.getByTestId('address').click();
  await choosePlace(page, 'استان', 'تهران');
  await choosePlace(page, 'شهر', 'دماوند');
  bank.steer.next('GET /customers/v2/define/address/cities', 500, {});
  await choosePlace(page, 'استان', 'فارس');
  await expect(button(page, 'تلاش دوباره')).toBeVisible();
  await button(page, 'تایید').click();
  await expect(shown(page, 'شهر الزامی است.')).toBeVisible();
  await button(page, 'تلاش دوباره').click();
  await choosePlace(page, 'شهر', 'شیراز');
  await finishAddress(page);

  await button(page, 'ادامه').click();
  // The design is chosen with a key, because a finger could miss it while the row of designs is still moving.
  await button(page, 'شب دماوند').press('Enter');
  await expect(shown(page, /300.000 ریال/)).toBeVisible();
  await order(page, bank);

  await expect(shown(page, 'درخواست صدور کارت با موفقیت ثبت شد.')).toBeVisible();
  await expect(sheet(page, 'درخواست صدور مجدد')).toBeHidden();
  await expect(button(page, /کارت نقدی/)).toBeVisible();
  expect(booked()).toEqual([-300_000]);
  expect(bank.steer.requestsTo(ISSUE).map(({ body }) => body)).toMatchObject([
    { templateId: 2, postalCode: '7134567890', postalAddress: { city: 'شیراز', houseNumber: '7', floor: '2' } },
  ]);
  await page.getByRole('tab', { name: 'تاورو' }).click();
  await expect(shown(page, 'منتظر صدور کارت بانکی ...')).toBeVisible();
});

test('a branded card is ordered as such, and a lost answer is neither failure nor success', async ({ page, bank }) => {
  const booked = watch(bank, SAVINGS);
  await openChooser(page, bank);
  // Without the designs, the card would be ordered without its own.
  for (const _ of ['the form', 'its contract']) bank.steer.next('GET /cards/issue/templates', 500, {});
  await chooseType(page, 'میروو کارت');
  await chooseDeposit(page, 'سفر شمال');
  await sheet(page, /سپرده انتخابی دارای کارت/)
    .getByRole('button', { name: 'بستن' })
    .click();
  await fillDelivery(page);
  await button(page, 'ادامه').click();
  const contract = sheet(page, 'قرارداد میرووکارت');
  await expect.poll(() => bank.steer.requestsTo('GET /cards/issue/templates')[1]?.status).toBe(500);
  const designs = bank.steer.hold('GET /cards/issue/templates');
  await contract.getByRole('button', { name: 'تایید' }).click();
  await expect(contract.getByRole('progressbar', { name: 'تایید' })).toBeVisible();
  designs.release();
  await contract.getByRole('button', { name: 'تایید' }).click();

  bank.steer.cutOff(ISSUE);
  await order(page, bank);
  await expect(shown(page, 'وضعیت تراکنش نامشخص می باشد.')).toBeVisible();
  await button(page, 'متوجه شدم').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'تاورو' })).toHaveAttribute('aria-selected', 'true');
  await expect(button(page, 'تایید و صدور کارت')).toHaveCount(0);
  await expect(page.getByRole('button', { name: /^سفر شمال/ })).toContainText('109٬500٬000');
  await page.getByRole('tab', { name: 'کارت و سپرده' }).click();
  await expect(button(page, /^میروو کارت/)).toBeVisible();
  expect(booked()).toEqual([-500_000]);
  expect(bank.steer.requestsTo(ISSUE).map(({ body }) => body)).toMatchObject([{ type: 'MIRVO_CARD', templateId: 11 }]);
});

test('a gift card carries no more text than fits, and its fee is asked for again', async ({ page, bank }) => {
  const booked = watch(bank, DAILY);
  await openChooser(page, bank);
  await chooseType(page, 'کارت هدیه');
  await expect(button(page, 'قوانین و شرایط را می‌پذیرم')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await page.route('**/card-*.png', (picture) => picture.abort());
  bank.steer.next('GET /cards/issue/config', 500, {});
  await button(page, 'قوانین و شرایط را می‌پذیرم').click();
  await button(page, /تلاش مجدد/).click();
  await expect(button(page, 'یلدا')).toHaveText('یلدا');
  await page.getByRole('checkbox', { name: 'تولد' }).click();
  await expect(button(page, 'یلدا')).toBeHidden();
  await button(page, 'کیک').click();

  const own = page.getByRole('textbox');
  const chooseSentence = async (start: string) => {
    await button(page, /^جمله پیش فرض/).click();
    await sheet(page, 'انتخاب جمله').getByText(start).click();
    await expect(sheet(page, 'انتخاب جمله')).toBeHidden();
  };
  await chooseSentence('تولدت مبارک');
  await own.fill('مینای 20 ساله');
  await expect(shown(page, 'لطفا کیبورد خود را فارسی کنید.')).toBeVisible();
  await expect(own).toHaveValue('');
  await own.fill('م'.repeat(40));
  await chooseSentence('سال تازه');
  await expect(button(page, 'ادامه')).toBeDisabled();
  await own.press('Enter');
  await own.fill('مینای ۲۰ ساله');
  await own.press('Enter');

  await button(page, /^مبلغ/).click();
  await button(page, /^5.000.000/).click();
  await chooseDeposit(page, 'خرج خانه');
  bank.steer.next(INQUIRY, 500, {});
  await button(page, 'ادامه').click();
  await fillDelivery(page);
  await page.getByTestId('address').click();
  await expect(page.getByRole('textbox', { name: 'آدرس' })).toHaveValue('خیابان ارم، کوچه نسترن');
  await button(page, 'تایید').click();
  await button(page, 'ادامه').click();
  await expect(shown(page, /150.000 ریال/)).toBeVisible();
  await order(page, bank);

  await expect(shown(page, 'درخواست صدور کارت با موفقیت ثبت شد.')).toBeVisible();
  expect(booked()).toEqual([-150_000, -5_000_000]);
  expect(bank.steer.requestsTo(ISSUE).map(({ body }) => body)).toMatchObject([
    { templateId: 32, textOnPan: 'مینای ۲۰ ساله سال تازه زندگی‌ات پر از شادی و لبخند باد' },
  ]);
});

test('the chooser loads a failed list again, ignores a late answer, and says which deposit is missing', async ({
  page,
  bank,
}) => {
  bank.steer.next('GET /cards/issue', 500, {});
  const failed = page.waitForResponse('**/cards/issue');
  await openCards(page, bank, PEOPLE.parisa);
  await (await failed).finished();
  await button(page, 'صدور کارت').click();

  const held = bank.steer.hold('GET /cards/issue/inquiry');
  await chooseType(page, 'کارت نقدی');
  await held.arrived;
  await sheet(page, 'صدور کارت').getByRole('button', { name: 'بستن' }).click();
  await expect(sheet(page, 'صدور کارت')).toBeHidden();
  const answered = page.waitForResponse(/issue\/inquiry/);
  held.release();
  await (await answered).finished();

  await button(page, 'صدور کارت').click();
  await chooseType(page, 'میروو کارت');
  await expect(shown(page, 'میروو کارت روی سپرده قرض‌الحسنه صادر می‌شود.')).toBeVisible();
  await button(page, 'درخواست افتتاح حساب و صدور میروو کارت').click();
  await expect(shown(page, 'برای صدور میروو کارت باید سپرده‌های زیر رو داشته باشید.')).toBeVisible();
});
