/*
 * Tests how sheets, dialogs and messages stack, close, take the focus and follow the finger, on
 * gallery pages that need no bank. Each test opens one example by its hash, presses its buttons
 * through `open`, and then closes layers by Escape, Back, mouse or button. Many checks rest on
 * Playwright's clicks, which wait until the target is visible and nothing covers it.
 */
import type { Page } from '@playwright/test';
import { expect, galleryTest as test } from './test';

/**
 * Names match in part by default, so without `exact` a short name could also find a longer one.
 */
const open = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const sheet = (page: Page, name: string) => page.getByRole('dialog', { name });

test('Back closes the top sheet alone, and the focus returns to what opened it', async ({ page }) => {
  await page.goto('/#NewModalSheet/stacked');
  await open(page, 'حساب');
  await expect(sheet(page, 'حساب مبدا')).toBeFocused();
  await open(page, 'شعبه');
  await expect(sheet(page, 'شعبه افتتاح')).toBeVisible();
  // Nothing beneath the sheet can be reached, not even by screen readers.
  await expect(page.getByRole('button', { name: 'حساب', exact: true })).toHaveCount(0);

  // Escape and Back each take away one layer, and the focus goes back one step each time.
  await page.keyboard.press('Escape');
  await expect(sheet(page, 'شعبه افتتاح')).toHaveCount(0);
  await expect(sheet(page, 'حساب مبدا')).toBeVisible();
  await expect(page.getByRole('button', { name: 'شعبه', exact: true })).toBeFocused();

  await page.goBack();
  await expect(sheet(page, 'حساب مبدا')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'حساب', exact: true })).toBeFocused();
});

test('a sheet that must be answered stays, whatever the customer does beside it', async ({ page }) => {
  await page.goto('/#NewModalSheet/refuses Back');
  await open(page, 'در حال انتقال');
  const title = page.getByRole('heading', { name: 'انتقال' });
  // A click gets through only once the sheet has stopped moving, so the attempts below meet an
  // open sheet.
  await title.click();

  await page.keyboard.press('Escape');
  await page.goBack();
  await page.mouse.click(180, 100);
  // Hovering needs the title to be there still, so it also proves that Escape, Back and the click
  // beside the sheet did nothing. The drag then starts from it.
  await title.hover();
  await page.mouse.down();
  await page.mouse.move(180, 730, { steps: 5 });
  await page.mouse.up();

  await page.getByRole('button', { name: 'بستن' }).click();
  await expect(title).toHaveCount(0);
});

test('a sheet follows the finger: down to its lower height, then away', async ({ page }) => {
  await page.goto('/#NewModalSheet/two heights');
  await open(page, 'فیلتر');
  const panel = page.getByRole('dialog');
  const top = async () => Math.round((await panel.boundingBox())?.y ?? 0);
  const dragTo = async (y: number) => {
    // Takes hold 10 pixels below the sheet's present top edge, so the sheet must be at rest when a
    // drag begins. The polls between the drags see to that.
    await page.mouse.move(180, (await top()) + 10);
    await page.mouse.down();
    await page.mouse.move(180, y, { steps: 8 });
    await page.mouse.up();
  };
  await expect.poll(top).toBe(148);
  // The finger goes from 158 to 420, which would put the top at 410. On release the sheet settles
  // at its lower height, 444.
  await dragTo(420);
  await expect.poll(top).toBe(444);
  await expect(page.getByRole('button', { name: 'اعمال' })).toBeInViewport({ ratio: 1 });
  // From 454 down to 735, far enough below the lower height to close the sheet.
  await dragTo(735);
  await expect(panel).toHaveCount(0);
});

test('messages lie above sheets and dialogs, and outlive the dialog', async ({ page }) => {
  await page.goto('/#NewModalSheet/stacked');
  await open(page, 'حساب');
  await open(page, 'شعبه');
  await open(page, 'خطا');
  const message = page.getByRole('alert');
  // This click would time out if a sheet covered the message.
  await message.getByRole('button', { name: 'بستن' }).click();
  await expect(message).toHaveCount(0);

  await page.goto('/#Modal/asking');
  await open(page, 'حذف دستگاه');
  await page.getByRole('button', { name: 'تایید' }).dblclick();
  await expect(message).toContainText('دستگاه حذف نشد. 1');
  // A trial checks that the button can be reached above the dialog but doesn't press it, because
  // the message is still needed after the dialog has closed.
  await message.getByRole('button', { name: 'بستن' }).click({ trial: true });
  await page.getByRole('button', { name: 'انصراف' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(message).toContainText('دستگاه حذف نشد. 1');
});

test('a sheet that is opened from a dialog lies above it, and closes first', async ({ page }) => {
  await page.goto('/#Modal/blurred');
  await open(page, 'جزئیات');
  await open(page, 'تغییر عکس');
  const option = page.getByRole('button', { name: 'انتخاب از گالری' });
  await option.click({ trial: true });

  await page.keyboard.press('Escape');
  await expect(option).toHaveCount(0);
  // The button is in the dialog, so pressing it again shows that Escape closed the sheet alone.
  await open(page, 'تغییر عکس');
  await option.click();
  await expect(page.getByRole('status')).toContainText('گالری');

  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a field in a sheet has the focus at once and stands above the keyboard', async ({ page }) => {
  await page.goto('/#NewModalSheet/typing');
  await open(page, 'یادداشت');
  await expect(page.getByLabel('عنوان')).toBeFocused();

  const keyboardTop = 400;
  await page.evaluate((height) => {
    // No real keyboard appears here. The property set on the object hides the browser's own
    // height, and the event tells the page to read it again.
    Object.defineProperty(visualViewport, 'height', { value: height });
    visualViewport?.dispatchEvent(new Event('resize'));
  }, keyboardTop);
  await page.getByLabel('برچسب').click();
  // The keys go to whatever has the focus, so the value below proves that the shrunken viewport
  // didn't take it from the field.
  await page.keyboard.type('سفر');
  await expect(page.getByLabel('برچسب')).toHaveValue('سفر');

  const bottomOf = async (name: string, role: 'textbox' | 'button') => {
    const box = await page.getByRole(role, { name }).boundingBox();
    // A missing element counts as infinitely low, so the comparison fails and the poll tries
    // again.
    return box ? box.y + box.height : Infinity;
  };
  await expect.poll(() => bottomOf('ثبت', 'button')).toBeLessThan(keyboardTop);
  // The field must end more than 50 pixels above the button's lower edge, so that the button
  // doesn't lie over it.
  await expect.poll(() => bottomOf('برچسب', 'textbox')).toBeLessThan((await bottomOf('ثبت', 'button')) - 50);
  await expect(page.getByRole('heading', { name: 'یادداشت' })).toBeInViewport();
});
