import { expect, galleryTest as test } from './test';

test('a switch is turned with a finger and with the space key', async ({ page }) => {
  await page.goto('/#Controls/switches');
  const keep = page.getByRole('switch', { name: 'این شماره را به منتخب اضافه کن.' });
  await expect(keep).toBeChecked();
  await keep.tap();
  await expect(keep).not.toBeChecked();
  await keep.press('Space');
  await expect(keep).toBeChecked();
  await keep.press('Enter');
  await expect(keep).not.toBeChecked();
});

test('a slider grows to the left, with a finger and with the arrow keys', async ({ page }) => {
  await page.goto('/#Controls/sliders');
  const slider = page.getByRole('slider', { name: 'اندازه', exact: true });
  const now = (value: string) => expect(slider).toHaveAttribute('aria-valuenow', value);
  await now('25');
  await slider.tap({ position: { x: 12, y: 20 } });
  await now('100');
  await slider.press('ArrowRight');
  await now('75');
  await slider.press('Home');
  await now('0');

  const box = await slider.boundingBox();
  if (!box) throw new Error('The slider is not on the page.');
  await page.mouse.move(box.x + box.width - 12, box.y + 20);
  await page.mouse.down();
  await page.mouse.move(box.x + box.width / 2, box.y + 60, { steps: 4 });
  await now('50');
  await page.mouse.up();
  await now('50');
});

test('a page of the bank is read, and its links are reached with the keyboard', async ({ page }) => {
  await page.goto('/#HtmlRenderer/terms');
  await expect(page.getByRole('heading', { name: 'قوانین ارسال هدیه' })).toBeVisible();
  const link = page.getByRole('link', { name: 'وب‌گاه بانک' });
  await page.evaluate(() => {
    window.open = (address) => {
      document.title = String(address);
      return null;
    };
  });
  await link.press('Enter');
  await expect(page).toHaveTitle('https://bank.example/terms');
});
