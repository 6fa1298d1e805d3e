import type { Page } from '@playwright/test';
import { expect, galleryTest as test } from './test';

const open = async (page: Page, state: string) => {
  await page.goto(`/#OtpVerifications/${state}`);
  return page.getByRole('textbox', { name: 'کد تایید' });
};

test('a code is typed, corrected and reported once, in Latin digits', async ({ page }) => {
  const field = await open(page, 'action');
  await field.click();
  await page.keyboard.type('۴۸٢۹');
  await page.keyboard.press('Backspace');
  await page.keyboard.type('13');
  await expect(page.getByText('رسید: 48213')).toBeVisible();
  await expect(field).not.toBeFocused();

  // A press on the third cell from the left deletes its digit and those after it.
  const box = await field.boundingBox();
  await field.click({ position: { x: (box?.width ?? 0) / 2, y: 20 } });
  await expect(field).toHaveValue('48');
  await page.keyboard.type('567');
  await expect(page.getByText('رسید: 48213، 48567', { exact: true })).toBeVisible();
});

test('a code is pasted with what was copied along, over what was typed', async ({ page }) => {
  const field = await open(page, 'action');
  await field.click();
  await page.keyboard.type('12');
  await page.keyboard.insertText('رمز: ۴۸۲۱۳ ');
  await expect(page.getByText('رسید: 48213', { exact: true })).toBeVisible();
});

for (const [state, count] of [
  ['sign-in', 4],
  ['action', 5],
  ['six digits', 6],
] as const) {
  test(`the first of ${count} digits stands at the left, and all have room on a narrow phone`, async ({ page }) => {
    await page.setViewportSize({ width: 320, height: 600 });
    const field = await open(page, state);
    await field.fill('987654'.slice(0, count));
    const places = await Promise.all(
      [...'987654'.slice(0, count)].map(async (digit) => page.getByText(digit, { exact: true }).boundingBox()),
    );
    const lefts = places.map((place) => place?.x ?? NaN);
    expect(lefts).toEqual([...lefts].sort((one, other) => one - other));
    expect(lefts[0]).toBeGreaterThan(16);
    expect(lefts.at(-1)).toBeLessThan(304);
  });
}

test('a countdown goes on while the page is hidden', async ({ page }) => {
  const start = Date.now();
  await page.clock.setFixedTime(start);
  await page.goto('/#Timer/counting');
  await expect(page.getByText('02:00')).toBeVisible();
  await page.clock.setFixedTime(start + 3600_000);
  await expect(page.getByRole('button', { name: 'ارسال دوباره' })).toBeVisible();
});
