import { expect, galleryTest as test } from './test';

test('a far day is a few presses away, and none after the last can be picked', async ({ page }) => {
  await page.goto('/#Date/calendar');
  const choose = (name: string) => page.getByRole('radio', { name, exact: true }).click();
  await expect(page.getByRole('radio', { name: 'شنبه 5 فروردین 1402' })).toBeChecked();

  await page.getByRole('button', { name: 'انتخاب سال' }).click();
  await page.getByRole('button', { name: 'سال‌های قبل' }).click();
  await choose('1360');
  await choose('مهر 1360');
  await choose('چهارشنبه 15 مهر 1360');
  await expect(page.getByText('انتخاب شد: 1360/07/15')).toBeVisible();

  await page.getByRole('button', { name: 'انتخاب سال' }).click();
  await page.getByRole('button', { name: 'سال‌های بعد' }).click();
  await choose('1404');
  await expect(page.getByRole('radio', { name: 'آبان 1404' })).toBeDisabled();
  await choose('مهر 1404');
  await expect(page.getByRole('radio', { name: 'چهارشنبه 16 مهر 1404' })).toBeDisabled();
  await expect(page.getByRole('button', { name: 'ماه بعد' })).toBeDisabled();
});

test('a birthday can lie as far back as the form allows', async ({ page }) => {
  await page.goto('/#Date/birthday');
  await page.getByRole('button', { name: 'انتخاب سال' }).click();
  const earlier = page.getByRole('button', { name: 'سال‌های قبل' });
  while (await earlier.isEnabled()) await earlier.click();
  await expect(page.getByRole('radio', { name: '1340' })).toBeEnabled();
  await expect(page.getByRole('radio', { name: '1339', disabled: false })).toHaveCount(0);
});

test('the keyboard leads through years and months', async ({ page }) => {
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };
  await page.goto('/#Date/month');
  await page.getByRole('button', { name: 'انتخاب سال' }).focus();
  await press('Enter');
  await expect(page.getByRole('radio', { name: '1399' })).toBeVisible();
  await expect(page.getByRole('radio', { name: '1398' })).toHaveCount(0);
  // The keys move to the second year of the second row, and then to the seventh month.
  await press('ArrowLeft', 'ArrowLeft', 'ArrowDown', 'Enter');
  await expect(page.getByRole('radio', { name: 'مهر 1405' })).toBeVisible();
  await press('ArrowLeft', 'ArrowDown', 'ArrowDown', 'Enter');
  await expect(page.getByText('انتخاب شد: 1405/07')).toBeVisible();
});
