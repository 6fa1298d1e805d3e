import type { Page } from '@playwright/test';
import { iban } from '../../bank/books/numbers';
import { LOAN_IDS } from '../../bank/seed/loanrequestsLoans';
import { button, chooseDeposit, deposit, giveCode, lastMove, openService, pay, signInAsSara } from '../payments/paying';
import { expect, test } from '../test';

const sheet = (page: Page) => page.getByRole('dialog').last();
const row = (page: Page, loanId: string) => button(page, new RegExp(loanId));

test.beforeEach(async ({ page, bank }) => {
  await signInAsSara(page, bank);
  await openService(page, 'تسهیلات');
});

test('an instalment whose answer is lost shows in the list, and the next one costs what is shown', async ({
  page,
  bank,
}) => {
  const before = deposit(bank).balance;
  const toFinalCheck = async () => {
    await row(page, LOAN_IDS.overdue).click();
    await sheet(page).getByRole('button', { name: 'پرداخت قسط' }).click();
    await chooseDeposit(page, bank);
  };
  bank.steer.next('GET /loans/costumerLoans', 400, { code: 'BUSY', title: 'سامانه پاسخ نداد', message: 'دوباره' });
  await button(page, /^تسهیلات فعال/).click();
  await button(page, /تلاش مجدد/).click();
  await expect(row(page, LOAN_IDS.overdue)).toContainText('سررسید گذشته');
  await expect(row(page, LOAN_IDS.guaranteed)).toBeHidden();

  await toFinalCheck();
  await expect(page.getByText('5٬250٬000', { exact: true })).toBeVisible();
  bank.steer.cutOff('POST /loans/payment/selvane');
  await button(page, 'تایید و پرداخت').click();
  await giveCode(page, bank);
  await sheet(page).getByRole('button', { name: 'متوجه شدم' }).click();
  await openService(page, 'تسهیلات');
  await button(page, /^تسهیلات فعال/).click();
  await expect(row(page, LOAN_IDS.overdue)).toContainText('35٬000٬000');

  await toFinalCheck();
  await expect(page.getByText('5٬000٬000', { exact: true })).toBeVisible();
  await pay(page, bank);
  await expect(page.getByText('رسید پرداخت تسهیلات')).toBeVisible();
  expect(deposit(bank).balance).toBe(before - 10_250_000);
});

test('a settlement counts only when the bank has answered, and a contract is read', async ({ page, bank }) => {
  await button(page, /^تسهیلات فعال/).click();
  await row(page, LOAN_IDS.car).click();
  bank.steer.next('POST /loan-settlement/request', 200, { status: 'SUSPENDED' });
  await button(page, 'درخواست تسویه آنلاین').click();
  await expect(sheet(page)).toContainText(`وضعیت درخواست تسویه را در جزئیات تسهیلات ${LOAN_IDS.car} بررسی کنید.`);
  await button(page, 'متوجه شدم').click();
  await button(page, 'درخواست تسویه آنلاین').click();
  await expect(page.getByText('درخواست تسویه آنلاین تسهیلات شما در حال بررسی است.')).toBeVisible();
  await button(page, 'گزینه‌های بیشتر').click();
  await expect(button(page, 'درخواست تسویه آنلاین تسهیلات')).toBeDisabled();
  expect(bank.steer.requestsTo('POST /loan-settlement/request')).toHaveLength(2);

  await button(page, 'قراردادها').click();
  const title = 'قرارداد فروش اقساطی';
  for (let opening = 0; opening < 2; opening++) {
    await button(page, title).click();
    await expect(sheet(page).getByRole('img', { name: title })).toBeVisible();
    const download = page.waitForEvent('download');
    await button(page, 'اشتراک گذاری').click();
    expect((await download).suggestedFilename()).toMatch(/\.png$/);
    await expect(page.getByRole('dialog')).toHaveCount(0);
  }
  expect(bank.steer.requestsTo('GET /loans/contracts/files')).toHaveLength(1);
});

test('a settlement whose answer was lost is not offered again before the loans have been read', async ({
  page,
  bank,
}) => {
  await button(page, /^تسهیلات فعال/).click();
  await row(page, LOAN_IDS.car).click();
  bank.steer.cutOff('POST /loan-settlement/request');
  bank.steer.next('GET /loans/costumerLoans', 500, {});
  await button(page, 'درخواست تسویه آنلاین').click();
  await button(page, 'متوجه شدم').click();
  await expect(button(page, 'درخواست تسویه آنلاین')).toHaveCount(0);
  await sheet(page)
    .getByRole('button', { name: /تلاش مجدد/ })
    .click();
  await expect(page.getByText('درخواست تسویه آنلاین تسهیلات شما در حال بررسی است.')).toBeVisible();
});

test('another’s loan is paid by IBAN, saved, and paid again with an amount of one’s own', async ({ page, bank }) => {
  const before = deposit(bank).balance;
  const toFinalCheck = async () => {
    await page.getByTestId('deposit').click();
    await chooseDeposit(page, bank);
    await button(page, 'ادامه').click();
    await expect(button(page, 'تایید و پرداخت')).toBeVisible();
  };
  await button(page, /^پرداخت قسط با شماره شبا/).click();
  await button(page, 'ادامه').click();
  await expect(page.getByText('شماره شبا الزامی است.')).toBeVisible();
  await expect(page.getByText('مبدا الزامی است.')).toBeVisible();
  await page.getByRole('textbox', { name: 'شماره شبا' }).fill(iban(LOAN_IDS.guaranteed).slice(2));
  await toFinalCheck();
  await expect(page.getByText('رضا کریمی', { exact: true }).last()).toBeVisible();
  await expect(page.getByText('3٬240٬000', { exact: true })).toBeVisible();
  await pay(page, bank);
  expect(deposit(bank).balance).toBe(before - 3_240_000);

  await button(page, 'بازگشت به خانه').click();
  await openService(page, 'تسهیلات');
  await button(page, /^پرداخت قسط دیگران/).click();
  await row(page, LOAN_IDS.guaranteed).click();
  await toFinalCheck();
  await page.getByRole('switch', { name: 'پرداخت با مبلغ دلخواه' }).click();
  await page.getByRole('textbox', { name: /مبلغ دلخواه/ }).fill('۱۰۰۰۰۰۰');
  await pay(page, bank);
  expect(lastMove(bank)).toMatchObject({ amount: 1_000_000, to: { number: LOAN_IDS.guaranteed } });
});

test('the answer for a number or a deposit that is changed meanwhile opens nothing', async ({ page, bank }) => {
  await button(page, /^پرداخت قسط دیگران/).click();
  const field = page.getByRole('textbox', { name: 'شماره تسهیلات' });
  await field.fill(LOAN_IDS.guaranteed);
  await page.getByTestId('deposit').click();
  await chooseDeposit(page, bank);
  const held = bank.steer.hold('POST /loans/loanGeneralInfo');
  await button(page, 'ادامه').click();
  await held.arrived;
  await field.fill(LOAN_IDS.car);
  held.release();

  const second = bank.steer.hold('POST /loans/loanGeneralInfo');
  await button(page, 'ادامه').click();
  await second.arrived;
  await page.getByTestId('deposit').click();
  await expect(sheet(page)).toBeVisible();
  second.release();
  await expect(page.getByText('ادامه', { exact: true })).toBeVisible();
  await sheet(page).getByRole('button', { name: 'سفر شمال' }).click();

  await button(page, 'ادامه').click();
  await expect(page.getByText('12٬400٬000', { exact: true })).toBeVisible();
  await expect(page.getByText('سفر شمال', { exact: true }).last()).toBeInViewport();
});
