import type { Page } from '@playwright/test';
import { expect, galleryTest as test } from './test';

const open = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

test('a pick is told before its sheet closes, a cancel after it', async ({ page }) => {
  await page.goto('/#ModalBase/form');
  const told = page.getByRole('status');
  const sheet = page.getByRole('dialog');

  await open(page, 'دوره پرداخت');
  await sheet.getByRole('button', { name: 'ماهانه' }).click();
  await expect(sheet).toHaveCount(0);
  await open(page, 'تاریخ شروع');
  await sheet.getByRole('button', { name: 'بستن' }).click();
  await expect(sheet).toHaveCount(0);
  await expect(told).toHaveText(['دوره پرداخت: ماهانه، باز', 'تاریخ شروع: انصراف، بسته']);
});

test('a form in the sheet is taken once it is right, and never for another field', async ({ page }) => {
  await page.goto('/#ModalBase/form');
  const told = page.getByRole('status');
  const sheet = page.getByRole('dialog');

  await open(page, 'کد پستی');
  await sheet.getByRole('textbox').fill('12345');
  await open(page, 'تایید');
  await expect(sheet.getByRole('alert')).toBeVisible();
  await sheet.getByRole('textbox').fill('1234567890');
  await open(page, 'تایید');
  await expect(sheet).toHaveCount(0);

  await open(page, 'نشانی');
  await open(page, 'تایید');
  await expect(told).toHaveText(['کد پستی: 1234567890، باز', 'نشانی: هیچ، باز']);
});

test('deposits that did not come are loaded again by opening their sheet, which fills when they arrive', async ({
  page,
}) => {
  const travel = { id: 2, accountNumber: '10204512', title: 'سفر', currentBalance: 36_750_000 };
  let answer: () => void = () => undefined;
  const answered = new Promise<void>((resolve) => (answer = resolve));
  let requests = 0;
  await page.route('**/contact/sources/NORMAL_TRANSFER', async (route) => {
    requests += 1;
    if (requests < 3) return route.fulfill({ status: 500, json: {} });
    await answered;
    return route.fulfill({ json: { favoriteItems: null, otherItems: [null, travel] } });
  });
  await page.goto('/#DepositPickers/loads its deposits');
  const field = page.getByTestId('deposit');
  const sheet = page.getByRole('dialog', { name: 'انتخاب سپرده' });
  await expect(page.getByRole('button', { name: 'تلاش دوباره' })).toBeVisible();

  await field.focus();
  await page.keyboard.press('Enter');
  await sheet.getByRole('button', { name: 'تلاش مجدد' }).click();
  await expect(sheet.getByRole('alert')).toHaveCount(0);
  answer();
  await sheet.getByRole('button', { name: 'سفر' }).focus();
  await page.keyboard.press('Enter');

  await expect(sheet).toHaveCount(0);
  await expect(field).toContainText('10204512');
  await expect(field).toBeFocused();
  expect(requests).toBe(3);
  await page.getByRole('button', { name: 'پاک کردن' }).click();
  await expect(field).not.toContainText('10204512');
});

test('deposits that did not come can be asked for again although one is chosen', async ({ page }) => {
  let status = 500;
  await page.route('**/contact/sources/NORMAL_TRANSFER', (route) =>
    route.fulfill({ status, json: { favoriteItems: [], otherItems: [] } }),
  );
  await page.goto('/#DepositPickers/the field alone');
  const retry = page.getByRole('button', { name: 'تلاش دوباره' });
  await expect(retry).toBeVisible();
  await page.getByRole('alert').getByRole('button', { name: 'بستن' }).click();
  await page.getByRole('button', { name: 'پاک کردن' }).click({ trial: true });
  status = 200;
  await Promise.all([page.waitForResponse((answer) => answer.ok()), retry.click()]);
  await expect(retry).toHaveCount(0);
  await expect(page.getByTestId('deposit')).toContainText('10204471');
});

test('a customer without deposits is told so', async ({ page }) => {
  await page.route('**/contact/sources/*', (route) => route.fulfill({ json: { favoriteItems: [], otherItems: [] } }));
  await page.goto('/#DepositPickers/without a field');
  await open(page, 'دریافت جایزه');
  await expect(page.getByText('سپرده‌ای برای نمایش وجود ندارد.')).toBeVisible();
  await open(page, 'بستن');
  await expect(page.getByText('انصراف')).toBeVisible();
});
