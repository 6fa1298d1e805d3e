import type { Page } from '@playwright/test';
import { expect, galleryTest as test } from './test';

/** Drags a finger across the screen. */
async function drag(page: Page, from: [x: number, y: number], to: [x: number, y: number]) {
  const fingers = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', part: number) =>
    fingers.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [{ x: from[0] + (to[0] - from[0]) * part, y: from[1] + (to[1] - from[1]) * part }],
    });
  await touch('touchStart', 0);
  for (let step = 1; step <= 12; step++) await touch('touchMove', step / 12);
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test('a page is loaded anew by a finger, the wheel or the keyboard, and only from its top', async ({ page }) => {
  await page.goto('/#RefreshControl/page');
  const times = (count: number) => page.getByText(`${count} بار به‌روز شد`);
  await expect(times(0)).toBeVisible();

  await drag(page, [180, 200], [180, 230]);
  await drag(page, [180, 200], [180, 500]);
  await expect(times(1)).toBeVisible();

  await page.mouse.move(180, 300);
  await page.mouse.wheel(0, -600);
  await expect(times(2)).toBeVisible();

  await page.getByRole('button', { name: 'به‌روزرسانی' }).press('Enter');
  await expect(times(3)).toBeVisible();

  await drag(page, [180, 600], [180, 200]);
  await drag(page, [180, 200], [180, 400]);
  await expect(times(3)).not.toBeInViewport();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(times(3)).toBeVisible();
});

test('a list goes on by itself when a page leaves room, and then whenever its end is near', async ({ page }) => {
  await page.goto('/#List/pages');
  // The first page is three rows. On a slow machine the list reaches its end twice before the next page has come, and
  // then loads one more.
  await expect(page.getByText(/^(1 صفحه، 4|2 صفحه، 7) روز$/)).toBeVisible();

  await page.mouse.move(180, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(page.getByText(/^([3-9]|\d\d) صفحه/)).toBeVisible({ timeout: 500 });
  }).toPass();
});

test('of thousands of rows only those in sight are drawn, and their day stays above them', async ({ page }) => {
  await page.goto('/#List/year');
  await expect(page.getByText('شماره 0', { exact: true })).toBeVisible();
  expect(await page.getByText(/^شماره/).count()).toBeLessThan(100);

  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 400);
  await expect(page.getByText('شماره 0', { exact: true })).not.toBeInViewport();
  await expect(page.getByRole('heading', { name: 'شنبه 30 خرداد 1405' })).toBeInViewport();

  // The wheel can jump to the end, which still moves a little while the rows before it are rendered.
  await expect(async () => {
    await page.mouse.wheel(0, 1_000_000);
    await expect(page.getByText('شماره 4999', { exact: true })).toBeInViewport({ timeout: 500 });
  }).toPass({ timeout: 10_000 });
  expect(await page.getByText(/^شماره/).count()).toBeLessThan(100);
});

test('a row is deleted after it was slid aside, or with the keyboard; the first cannot be', async ({ page }) => {
  await page.goto('/#List/swipe');
  const deletes = page.getByRole('button', { name: 'حذف' });
  await expect(deletes).toHaveCount(3);

  await drag(page, [100, 80], [250, 80]);
  await drag(page, [100, 150], [250, 155]);
  await deletes.first().click();
  await expect(page.getByText('شماره 1')).toBeHidden();

  await deletes.last().press('Enter');
  await expect(page.getByText('شماره 3')).toBeHidden();
  await expect(page.getByText('شماره 0')).toBeVisible();
  await expect(page.getByText('شماره 2')).toBeVisible();
});

test('a finger turns pages sideways, and scrolls the page around them up and down', async ({ page }) => {
  await page.goto('/#Pager');
  const { y } = (await page.getByText('صفحه اول').boundingBox())!;
  const second = page.getByText('صفحه دوم');
  await drag(page, [80, y], [280, y]);
  await expect(second).toBeInViewport({ ratio: 1 });
  await drag(page, [180, y], [180, y - 80]);
  await expect.poll(async () => (await second.boundingBox())!.y).toBeLessThan(y - 20);
});

test('the search field makes way for reading, comes back on the way up, and finds as it is typed', async ({ page }) => {
  await page.goto('/#AnimatedSearchBar/inbox');
  const field = page.getByPlaceholder('جستجو');
  await expect(field).toBeInViewport();

  await page.mouse.move(180, 400);
  await page.mouse.wheel(0, 700);
  await expect(field).not.toBeInViewport();
  await page.mouse.wheel(0, -60);
  await expect(field).toBeInViewport();

  await field.fill('وام');
  await expect(page.getByText('قسط وام').first()).toBeVisible();
  await expect(page.getByText('واریز حقوق')).toHaveCount(0);

  // While the field has the focus, it stays visible.
  await field.fill('');
  await page.mouse.wheel(0, 700);
  await expect(page.getByText('برداشت از حساب 0', { exact: true })).not.toBeInViewport();
  await expect(field).toBeInViewport();
});
