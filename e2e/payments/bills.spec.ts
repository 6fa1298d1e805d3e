import type { Page } from '@playwright/test';
import { savedOf } from '../../bank/books/saved';
import type { Bank } from '../../bank/serve';
import { bars, interleaved, showToCamera } from '../barcodes';
import { expect, test } from '../test';
import { button, chooseDeposit, customer, deposit, inSheet, lastMove, openService, pay, signInAsSara } from './paying';

const savedBill = (bank: Bank, number: string) => savedOf(customer(bank)).find((saved) => saved.number === number);

const openBills = async (page: Page, bank: Bank) => {
  await signInAsSara(page, bank);
  await openService(page, 'پرداخت قبض');
};

const act = async (page: Page, bill: string, action: string) => {
  await button(page, `گزینه‌های ${bill}`).click();
  await inSheet(page, new RegExp(`^${action}$`)).click();
};

const untilRelisted = async (page: Page, change: () => Promise<void>) => {
  const [list] = await Promise.all([page.waitForResponse(/\/contact\?/), change()]);
  await list.finished();
};

const confirmDirectDebit = async (page: Page, bank: Bank) => {
  await page.getByTestId('deposit').click();
  await chooseDeposit(page, bank);
  await page.getByLabel('سقف برداشت (ریال)').fill('3000000');
  await page.getByTestId('expiredDate').click();
  await button(page, 'ماه بعد').click();
  await page.getByRole('radio', { name: ' 15 ' }).click();
  await inSheet(page, /^تایید$/).click();
};

test('a scanned bill is paid, saved and given a direct debit', async ({ page, bank, context }) => {
  await context.grantPermissions(['camera']);
  await showToCamera(page, bars(interleaved('12345678901170000123400158'), 4));
  await openBills(page, bank);
  const before = deposit(bank).balance;
  await button(page, 'اسکن بارکد').click();
  await expect(page.getByTestId('paymentId')).toHaveValue('123400158');
  await button(page, 'استعلام قبض').click();
  await expect(page.getByRole('dialog')).toContainText('1٬234٬000');
  await button(page, 'مرحله بعد').click();
  await chooseDeposit(page, bank);

  await page.getByRole('switch', { name: 'این قبض را بصورت خودکار پرداخت کن.' }).click();
  await confirmDirectDebit(page, bank);
  await pay(page, bank);
  expect(deposit(bank).balance).toBe(before - 1_234_000);
  await expect
    .poll(() => savedBill(bank, '1234567890117'))
    .toMatchObject({ subType: 'BILL_WATER', directDebit: { maxAmount: 3_000_000 } });
});

test('of a mobile line’s two bills the mid-term one is paid, and then no longer offered', async ({ page, bank }) => {
  await openBills(page, bank);
  const before = deposit(bank).balance;
  await button(page, /^تلفن همراه$/).click();
  await page.getByTestId('billId').fill('02188888888');
  await button(page, 'استعلام قبض').click();
  await expect(page.getByText('مقدار اشتباه است.')).toBeVisible();

  await button(page, 'شماره خودم').click();
  await button(page, 'استعلام قبض').click();
  await inSheet(page, /قبض میان‌دوره/).click();
  await chooseDeposit(page, bank);
  await expect(page.getByText('تلفن همراه - میان دوره').last()).toBeVisible();
  await expect(page.getByRole('switch')).toHaveCount(1);
  await pay(page, bank);
  expect(deposit(bank).balance).toBe(before - lastMove(bank).amount);
  expect(lastMove(bank).extraInformation).toMatchObject({ phoneNumber: customer(bank).phoneNumber });

  await button(page, 'بازگشت به خانه').click();
  // If a saved bill is pressed before the kinds of bills have been loaded, it opens as soon as they are.
  const kinds = bank.steer.hold('GET /refund/types');
  await openService(page, 'پرداخت قبض');
  await button(page, /^قبض تلفن همراه/).click();
  kinds.release();
  await expect(inSheet(page, /قبض پایان‌دوره/)).toBeEnabled();
  await expect(inSheet(page, /قبض میان‌دوره/)).toBeDisabled();
});

test('a bill is saved, renamed, given a direct debit, freed of it and deleted', async ({ page, bank, context }) => {
  const number = '1234567890117';
  await context.grantPermissions(['camera']);
  await showToCamera(page, bars(interleaved(`${number}0000123400158`), 4));
  await openBills(page, bank);
  await button(page, 'افزودن قبض جدید').click();
  await inSheet(page, /^آب$/).click();
  await page.getByLabel('عنوان قبض').fill(' باغ ');
  await page.getByTestId('billId').fill('2345678901223');
  await button(page, /^ذخیره$/).click();
  await expect(page.getByText('مقدار اشتباه است.')).toBeVisible();
  await inSheet(page, 'اسکن بارکد').click();
  await expect(page.getByTestId('billId')).toHaveValue(number);
  expect(await page.getByText('بارکد با موفقیت اسکن شد').count()).toBe(0);
  // On a slow line Back must not close the form: the answer would close the next one, with what is typed in it.
  const saving = bank.steer.hold('POST /contact');
  await button(page, /^ذخیره$/).dblclick();
  await saving.arrived;
  await page.goBack();
  await expect(page.getByTestId('billId')).toHaveValue(number);
  saving.release();

  await act(page, 'باغ', 'ویرایش عنوان');
  await page.getByRole('textbox', { name: 'عنوان قبض' }).fill('ویلا');
  await button(page, /^ذخیره$/).click();
  await expect.poll(() => savedBill(bank, number)?.title).toBe('ویلا');
  expect(bank.steer.requestsTo('POST /contact')).toHaveLength(1);

  const list = bank.steer.hold('GET /contact');
  await act(page, 'ویلا', 'فعال‌سازی پرداخت خودکار');
  await confirmDirectDebit(page, bank);
  await list.arrived;
  await expect(button(page, 'گزینه‌های ویلا')).toHaveCount(0);
  list.release();
  await act(page, 'ویلا', 'ویرایش پرداخت خودکار');
  await expect(page.getByLabel('سقف برداشت (ریال)')).toHaveValue('3,000,000');
  await page.getByLabel('سقف برداشت (ریال)').fill('4000000');
  await untilRelisted(page, () => inSheet(page, /^تایید$/).click());
  expect(savedBill(bank, number)?.directDebit?.maxAmount).toBe(4_000_000);
  await untilRelisted(page, () => act(page, 'ویلا', 'حذف پرداخت خودکار'));
  expect(savedBill(bank, number)?.directDebit).toBeUndefined();
  await expect(button(page, /^برق خانه/)).toBeVisible();

  bank.steer.next('DELETE /contact/:id', 400, { title: 'حذف نشد', message: 'دوباره تلاش کنید.' });
  await act(page, 'ویلا', 'حذف');
  await expect(page.getByText('حذف نشد')).toBeVisible();
  await act(page, 'ویلا', 'حذف');
  await expect(button(page, /ویلا/)).toHaveCount(0);
  await expect.poll(() => savedBill(bank, number)).toBeUndefined();
});

test('no bill keeps a direct debit or a title that the bank may have changed', async ({ page, bank }) => {
  const retry = button(page, 'تلاش مجدد، قبض‌های من');
  await openBills(page, bank);
  const removal = bank.steer.hold('DELETE /bill-inquiry/:id');
  await act(page, 'برق خانه', 'حذف پرداخت خودکار');
  await removal.arrived;
  await expect(page.getByRole('progressbar', { name: 'در حال انجام درخواست شما' })).toBeVisible();
  removal.release();

  bank.steer.cutOff('DELETE /bill-inquiry/:id');
  await button(page, 'گزینه‌های گاز کارگاه').click();
  bank.steer.next('GET /contact', 500, {});
  await inSheet(page, 'حذف پرداخت خودکار').click();
  await expect(page.getByText('ممکن است پرداخت خودکار قبض حذف نشده باشد.')).toBeVisible();
  await button(page, 'متوجه شدم').click();
  await retry.click();
  await button(page, 'گزینه‌های گاز کارگاه').click();
  await expect(inSheet(page, 'فعال‌سازی پرداخت خودکار')).toBeVisible();

  bank.steer.cutOff('PATCH /contact/:id');
  await inSheet(page, 'ویرایش عنوان').click();
  await page.getByRole('textbox', { name: 'عنوان قبض' }).fill('گاز ویلا');
  await button(page, /^ذخیره$/).click();
  await expect(button(page, 'گزینه‌های گاز ویلا')).toBeVisible();
  expect(savedOf(customer(bank)).filter(({ directDebit }) => directDebit)).toEqual([]);
});

test('a bill that is paid, or of 20,000 rials, leads to no payment', async ({ page, bank }) => {
  await openBills(page, bank);
  const due = { billId: '1234567890117', payId: '2000100' };
  bank.steer.next('GET /refund/bill/inquiry', 200, { ...due, payId: '' });
  await button(page, /^آب خانه/).click();
  await expect(page.getByText('آخرین قبض پرداخت شده است!')).toBeVisible();

  bank.steer.next('GET /refund/bill/inquiry', 200, { ...due, amount: '20000' });
  await button(page, 'استعلام قبض').click();
  await button(page, 'مرحله بعد').click();
  await expect(page.getByText('مبلغ قبض باید بیشتر از ۲۰۰۰ تومان باشد!')).toBeVisible();
  await expect(page.getByText('انتخاب سپرده')).toHaveCount(0);
});
