import type { Page } from '@playwright/test';
import { expect, galleryTest as test } from './test';

const tooltip = (page: Page) => page.getByRole('dialog');
const press = (page: Page, name: string) => tooltip(page).getByRole('button', { name }).click();

test('a tour points at one element after the other and holds everything else back until the customer ends it', async ({ page }) => {
  await page.goto('/#TourGuideAuxiliary/page');
  await expect(tooltip(page)).toContainText('موجودی');
  // A colon in the text cuts nothing off.
  await expect(tooltip(page)).toContainText('مبلغ قابل برداشت: همان که');
  await expect(tooltip(page)).toBeFocused();
  await expect(tooltip(page).getByRole('button')).toHaveText(['بعدی', 'بی‌خیال']);

  await page.keyboard.press('Escape');
  await press(page, 'بعدی');
  await expect(tooltip(page)).toContainText('ویرایش نام');
  // It is shown, not pressed.
  const edit = page.getByText('ویرایش', { exact: true });
  const box = await edit.boundingBox();
  if (!box) throw new Error('The button is gone.');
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
  await expect(tooltip(page)).toHaveCount(0);
  await edit.click();
  await expect(page.getByRole('button', { name: 'ویرایش 1' })).toBeVisible();
});
