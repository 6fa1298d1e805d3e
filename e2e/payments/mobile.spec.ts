import { savedOf } from '../../bank/books/saved';
import { focusField } from '../fields';
import { expect, test } from '../test';
import {
  button,
  choose,
  chooseDeposit,
  customer,
  deposit,
  inSheet,
  lastMove,
  openService,
  pay,
  signInAsSara,
} from './paying';

test.beforeEach(({ page, bank }) => signInAsSara(page, bank));

test('a ported number is topped up at its new operator, with an amount of one’s own', async ({ page, bank }) => {
  const before = deposit(bank).balance;
  await openService(page, 'شارژ سیم کارت');
  await button(page, 'ادامه').click();
  await expect(page.getByText(/الزامی است/)).toHaveCount(4);

  await button(page, /^مامان/).click();
  await expect(page.getByRole('radio', { name: 'همراه‌اول' })).toBeChecked();
  await choose(page, 'amount', /100٬000/);
  await choose(page, 'type', 'برای جوانان');
  await page.getByRole('radio', { name: 'رایتل' }).click();
  await expect(page.getByText(/الزامی است/)).toHaveCount(3);

  await page.getByTestId('amount').click();
  const own = page.getByLabel('مبلغ دلخواه (ریال)');
  await own.fill('۴۹۹۹۹');
  await inSheet(page, 'تایید').click();
  await expect(page.getByText('حداقل مبلغ خرید شارژ 5000 تومان است.')).toBeVisible();
  await focusField(own);
  await own.fill('200001');
  await own.press('0');
  await expect(own).toHaveValue('200,001');
  await inSheet(page, 'تایید').click();
  await choose(page, 'type', 'شگفت انگیز');
  await page.getByTestId('deposit').click();
  await chooseDeposit(page, bank);
  await button(page, 'ادامه').click();
  await pay(page, bank);

  expect(deposit(bank).balance).toBe(before - 200_001);
  expect(lastMove(bank).extraInformation).toEqual({
    cellNumber: '09123456780',
    operatorCode: 'RIGHTEL',
    chargeType: 'SURPRISE_RIGHTEL',
  });
});

test('a number saved with its country code is used without it, and keeps it when it is renamed', async ({
  page,
  bank,
}) => {
  const saved = savedOf(customer(bank)).find(({ title }) => title === 'مامان')!;
  saved.number = '+98 912 345 6780';
  await openService(page, 'شارژ سیم کارت');
  await button(page, /^مامان/).click();
  await expect(page.getByTestId('phoneNumber')).toHaveValue('09123456780');

  await button(page, 'گزینه‌های مامان').click();
  await inSheet(page, 'ویرایش عنوان').click();
  await page.getByRole('textbox', { name: 'عنوان تلفن‌ همراه' }).fill('مادر');
  await button(page, /^ذخیره$/).click();
  await expect(button(page, /^مادر/)).toBeVisible();
  await expect
    .poll(() => bank.steer.requestsTo('PATCH /contact/:id')[0]?.body)
    .toMatchObject({ number: saved.number, title: 'مادر' });
});

test('a package is only ever that of the number’s operator, however late or failing the lists', async ({
  page,
  bank,
}) => {
  const before = deposit(bank).balance;
  const number = page.getByTestId('phoneNumber');
  await openService(page, 'بسته اینترنت همراه');
  await number.fill('+98 912 111 2233');
  await expect(number).toHaveValue('09121112233');
  await choose(page, 'simType', 'اعتباری');
  await choose(page, 'duration', 'روزانه');
  await choose(page, 'type', /یک‌روزه/);

  const late = bank.steer.hold('POST /package/inquiry');
  await number.fill('09211112233');
  await late.arrived;
  await expect(page.getByTestId('type')).toBeDisabled();
  await expect(page.getByText(/یک‌روزه/)).toHaveCount(0);

  bank.steer.next('POST /package/inquiry', 400, { title: 'اپراتور پاسخ نداد', message: 'دوباره تلاش کنید.' });
  await number.fill('09351112233');
  await expect(page.getByText('اپراتور پاسخ نداد')).toBeVisible();
  late.release();
  await choose(page, 'simType', 'دائمی');
  await choose(page, 'duration', 'ماهانه');
  await choose(page, 'type', /418٬000/);
  // On a small screen, the field that is missing lies below the visible part of the page.
  await page.setViewportSize({ width: 360, height: 560 });
  await number.scrollIntoViewIfNeeded();
  await button(page, 'ادامه').click();
  await expect(page.getByText('انتخاب سپرده الزامی است.')).toBeInViewport();
  await page.getByTestId('deposit').click();
  await chooseDeposit(page, bank);
  await button(page, 'ادامه').click();
  await pay(page, bank);

  expect(bank.steer.requestsTo('POST /package/inquiry')).toHaveLength(4);
  expect(bank.steer.requestsTo('POST /package/buy')[0]?.body).toMatchObject({ packageId: 'IRANCELL-PERMANENT-3' });
  expect(deposit(bank).balance).toBe(before - 418_000);
  expect(savedOf(customer(bank)).at(-1)).toMatchObject({ contactType: 'PHONE_PACKAGE', number: '09351112233' });
});
