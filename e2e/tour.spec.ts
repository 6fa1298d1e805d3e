/*
 * Tries out the tour, the swiper, a draggable row, the banners and the action bar on the gallery's
 * pages. Each test opens its component by the hash of the address, moves it by mouse, wheel or
 * keyboard, and then measures the page: what is in view, how far something moved, what a press
 * reached. The tests share only the two helpers, which look for the open dialog anew at each call
 * and so follow the tour from step to step.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, galleryTest as test } from './test';

const tooltip = (page: Page) => page.getByRole('dialog');
const press = (page: Page, name: string) => tooltip(page).getByRole('button', { name }).click();

test('a tour points at one element after the other and holds everything else back until the customer ends it', async ({
  page,
}) => {
  await page.goto('/#TourGuideAuxiliary/page');
  await expect(tooltip(page)).toContainText('موجودی');
  // The text after a colon must not be cut off.
  await expect(tooltip(page)).toContainText('مبلغ قابل برداشت: همان که');
  await expect(tooltip(page)).toBeFocused();
  // An array is compared in number and order too, so the first step must offer no way back.
  await expect(tooltip(page).getByRole('button')).toHaveText(['بعدی', 'بی‌خیال']);

  // Escape must not end the tour: if it did, the next press would find no button.
  await page.keyboard.press('Escape');
  await press(page, 'بعدی');
  await expect(tooltip(page)).toContainText('ویرایش نام');
  // During the tour the element is only shown and can't be pressed.
  const edit = page.getByText('ویرایش', { exact: true });
  const box = await edit.boundingBox();
  if (!box) throw new Error('The button is gone.');
  // The raw mouse presses whatever lies at that point. `edit.click()` would wait for the covered
  // element to become reachable, and time out.
  await page.mouse.click(box.x + box.width / 2, box.y + box.height / 2);
  await expect(edit).toHaveText('ویرایش');

  await press(page, 'بعدی');
  await expect(tooltip(page)).toContainText('همه در یک جا');
  await expect(page.getByText('سایر موارد')).toBeInViewport();
  await expect(tooltip(page)).toBeInViewport({ ratio: 1 });
  await expect(tooltip(page).getByRole('button')).toHaveText(['متوجه شدم', 'قبلی']);

  await press(page, 'قبلی');
  await expect(edit).toBeInViewport();
  await press(page, 'بی‌خیال');

  // The tour of the action bar follows, and scrolls the bar.
  await expect(tooltip(page)).toContainText('جابه‌جا کنید');
  const share = page.getByText('اشتراک گذاری');
  // Gives the check after the press its meaning: beforehand, the item must not be wholly in view.
  await expect(share).not.toBeInViewport({ ratio: 1 });
  await press(page, 'بعدی');
  await expect(share).toBeInViewport({ ratio: 1 });
  await press(page, 'متوجه شدم');

  await expect(tooltip(page)).toHaveCount(0);
  await edit.click();
  // The number 1 shows that this press counted and the one during the tour didn't.
  await expect(page.getByRole('button', { name: 'ویرایش 1' })).toBeVisible();
});

test('pages and their dots run from right to left', async ({ page }) => {
  await page.goto('/#Swiper');
  const pages = page.getByTestId('pages');
  const dot = pages.getByTestId('current-dot');
  const first = await dot.boundingBox();
  await pages.getByText('صفحه اول').hover();
  await page.mouse.wheel(-200, 0);
  await expect(pages.getByText('صفحه دوم')).toBeInViewport({ ratio: 1 });
  // `wheel` doesn't wait for the scrolling to end, so the dot is polled until it lies 8 px further
  // left.
  await expect.poll(async () => Math.round(((await dot.boundingBox())?.x ?? 0) - (first?.x ?? 0))).toBe(-8);
});

test('a mouse drags pages and rows, and presses nothing by that', async ({ page }) => {
  const drag = async (from: Locator, by: number) => {
    await from.hover();
    const box = await from.boundingBox();
    if (!box) throw new Error('There is nothing to drag.');
    await page.mouse.down();
    await page.mouse.move(box.x + box.width / 2 + by, box.y + box.height / 2, { steps: 4 });
    await page.mouse.up();
  };
  await page.goto('/#Swiper');
  const pages = page.getByTestId('pages');
  await drag(pages.getByText('صفحه اول'), 80);
  await expect(pages.getByText('صفحه دوم').locator('../..')).toBeInViewport({ ratio: 1 });
  await drag(pages.getByText('صفحه دوم'), -80);
  await expect(pages.getByText('صفحه اول').locator('../..')).toBeInViewport({ ratio: 1 });

  await page.setViewportSize({ width: 240, height: 740 });
  await page.goto('/#Consent/categories');
  const category = page.getByRole('checkbox', { name: 'تولد' });
  const before = await category.boundingBox();
  await drag(category, 30);
  expect((await category.boundingBox())?.x).toBe((before?.x ?? 0) + 30);
  // The mouse button went down and up over the same checkbox, which a browser reports as a click.
  // The drag has to swallow that one, but not the real click that follows.
  await expect(category).not.toBeChecked();
  await category.click();
  await expect(category).toBeChecked();
});

test('a swipe puts the next banner in front and opens none', async ({ page, context }) => {
  await page.goto('/#AnimatedHotbar');
  const banner = (name: string) => page.getByTestId('several').getByRole('link', { name });
  const box = await banner('هدیه نوروزی').boundingBox();
  if (!box) throw new Error('There is no banner.');
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x - 160, y, { steps: 8 });
  await page.mouse.up();
  // Listens before the click, or the new page could open unnoticed.
  const opened = context.waitForEvent('page');
  await banner('وام ازدواج').click();
  expect((await opened).url()).toContain('#banner-2');
  // The journey's own page and the banner's. If the swipe had opened one too, there would be
  // three.
  expect(context.pages()).toHaveLength(2);
});

test('the edge of the screen cuts an item of an action bar that goes on beyond it', async ({ page }) => {
  for (const width of [320, 360, 390, 430]) {
    await page.setViewportSize({ width, height: 568 });
    await page.goto('/#HorizontalMenu/longer than the screen');
    // Finds titles that lie across the left edge, where x is 0, with more than 8 px on either
    // side: one from -30 to 40 counts, one from -5 to 60 doesn't.
    const cut = () =>
      page
        .getByRole('button')
        .getByText(/./)
        .evaluateAll((titles) => titles.map((title) => title.getBoundingClientRect()))
        .then((boxes) => boxes.filter(({ left, right }) => left < -8 && right > 8));
    await expect.poll(cut).toHaveLength(1);
  }
});
