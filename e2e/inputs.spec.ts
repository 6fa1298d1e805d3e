import type { Locator, Page } from '@playwright/test';
import { focusField } from './fields';
import { expect, galleryTest as test } from './test';

const open = async (page: Page, state: string, label: string) => {
  await page.goto(`/#CommonInput/${state}`);
  const field = page.getByRole('textbox', { name: label });
  await field.click();
  return field;
};

/** The field with its caret: "12|34". */
const shown = (field: Locator) =>
  field.evaluate(
    (node: HTMLInputElement) =>
      `${node.value.slice(0, node.selectionStart ?? 0)}|${node.value.slice(node.selectionEnd ?? 0)}`,
  );

const press = async (page: Page, ...keys: string[]) => {
  for (const key of keys) await page.keyboard.press(key);
};

const paste = (page: Page, text: string) => page.keyboard.insertText(text);

test('an amount is grouped while it is typed, and the caret stays at its digit', async ({ page }) => {
  const field = await open(page, 'money', 'مبلغ (ریال)');
  await page.keyboard.type('1234567', { delay: 10 });
  await expect(field).toHaveValue('1,234,567');

  await press(page, 'ArrowLeft', 'ArrowLeft', '9', '8');
  await expect.poll(() => shown(field)).toBe('123,459,8|67');

  await press(page, 'ArrowLeft', 'Backspace');
  await expect.poll(() => shown(field)).toBe('12,345,|867');
  await press(page, 'x', 'Backspace');
  await expect.poll(() => shown(field)).toBe('1,234,|867');
});

test('Persian digits and pasted amounts arrive as the bank reads them', async ({ page }) => {
  const field = await open(page, 'money', 'مبلغ (ریال)');
  await paste(page, '\u200f۱٬۲۳۴٬۵۶۷ ریال');
  await expect(field).toHaveValue('1,234,567');
  await page.keyboard.type('۸٩');
  await expect.poll(() => shown(field)).toBe('123,456,789|');
  await page.getByRole('button', { name: 'پاک کردن' }).click();
  await expect(field).toHaveValue('');
});

test('the first digit of an amount can be exchanged', async ({ page }) => {
  const field = await open(page, 'money up to a limit', 'مبلغ (ریال)');
  await press(page, 'Home', 'Delete', 'Delete');
  await expect.poll(() => shown(field)).toBe('|00,000');
  await press(page, '3');
  await expect.poll(() => shown(field)).toBe('3|00,000');
});

test('decimals typed by key are seen, but never multiply the amount', async ({ page }) => {
  const field = await open(page, 'money', 'مبلغ (ریال)');
  await page.keyboard.type('12500.50', { delay: 10 });
  await expect(field).toHaveValue('12,500.50');
  await press(page, 'Home', '9');
  await expect.poll(() => shown(field)).toBe('9|12,500');
  await press(page, 'End');
  await page.keyboard.type('.5');
  await field.blur();
  await expect(field).toHaveValue('912,500');
  await page.getByRole('button', { name: 'پاک کردن' }).click();
  await field.click();
  await page.keyboard.type('1.250.000', { delay: 10 });
  await expect(field).toHaveValue('1,250,000');
});

test('a digit above the limit leaves text and caret, and the field says which limit it was', async ({ page }) => {
  const field = await open(page, 'money up to a limit', 'مبلغ (ریال)');
  await press(page, 'End', 'ArrowLeft', 'ArrowLeft', '7');
  await expect.poll(() => shown(field)).toBe('2,500,0|00');
  await expect(page.getByText('حداکثر مبلغ 5٬000٬000 ریال است.')).toBeVisible();
  await press(page, 'Backspace');
  await expect.poll(() => shown(field)).toBe('250,0|00');
  await expect(page.getByRole('alert')).toHaveCount(0);
});

test('a digit typed in the middle leaves the caret there, in a sheet too, and when the number is full', async ({
  page,
}) => {
  const number = await open(page, 'mobile number', 'شماره موبایل');
  await press(page, 'End', 'ArrowLeft', 'ArrowLeft', '5', 'Backspace', '5', '6');
  await expect.poll(() => shown(number)).toBe('091211125|33');

  await page.goto('/#CommonInput/money in a sheet');
  await page.getByRole('button', { name: 'انتقال' }).click();
  const amount = page.getByRole('textbox', { name: 'مبلغ (ریال)' });
  await focusField(amount);
  await press(page, 'End', 'ArrowLeft', 'ArrowLeft', '8', '9');
  await expect.poll(() => shown(amount)).toBe('123,458,9|67');
});

test('a number takes its ten digits, whatever was copied along', async ({ page }) => {
  const field = await open(page, 'number', 'کد ملی');
  await paste(page, '\u202a۰۰۱۲۳۴۵۶۷۹\u202c');
  await expect(field).toHaveValue('0012345679');
  await press(page, 'ArrowLeft', 'ArrowLeft', '5');
  await expect.poll(() => shown(field)).toBe('00123456|79');
});

test('words keep what the keyboard wrote, and pressing the label leads to the field', async ({ page }) => {
  await page.goto('/#CommonInput/empty');
  await page.getByText('نام و نام خانوادگی').click();
  const field = page.getByRole('textbox');
  await expect(field).toBeFocused();
  await page.keyboard.type('پلاک ۱۲');
  await press(page, 'Home', 'x');
  await expect.poll(() => shown(field)).toBe('x|پلاک ۱۲');
});

test('the field tells screen readers what is wrong with it', async ({ page }) => {
  const field = await open(page, 'error', 'شماره موبایل');
  await expect(field).toHaveAttribute('aria-invalid', 'true');
  await expect(field).toHaveAccessibleDescription('شماره موبایل ۱۱ رقم دارد.');
});
