import type { Locator, Page } from '@playwright/test';
import { expect, galleryTest as test } from './test';

const SCREEN = 740;
const KEYBOARD = 320;

/** Simulates the event that a browser sends when a keyboard of this height opens. */
const openKeyboard = (page: Page, height: number) =>
  page.evaluate((covered) => {
    const view = window.visualViewport;
    if (!view) throw new Error('no visual viewport');
    Object.defineProperty(view, 'height', { configurable: true, value: window.innerHeight - covered });
    view.dispatchEvent(new Event('resize'));
  }, height);

const edges = async (part: Locator) => {
  const box = await part.boundingBox();
  return { top: box?.y ?? NaN, bottom: (box?.y ?? NaN) + (box?.height ?? NaN) };
};

for (const { name, address, fields, button } of [
  {
    name: 'transfer',
    address: '/#TransferLayout/amount',
    fields: ['شناسه واریز', 'شرح برای گیرنده', 'مبلغ'],
    button: 'ادامه',
  },
  { name: 'payment', address: '/#PaymentLayout/bill', fields: ['شناسه پرداخت', 'شناسه قبض'], button: 'استعلام' },
]) {
  test(`on a ${name} page the field one types into and the main button both stay above the keyboard`, async ({
    page,
  }) => {
    await page.goto(address);
    const main = page.getByRole('button', { name: button, exact: true });
    const resting = await edges(main);

    for (const label of fields) {
      const field = page.getByRole('textbox', { name: label, exact: true });
      await field.focus();
      await openKeyboard(page, KEYBOARD);
      await expect.poll(async () => (await edges(main)).bottom).toBeLessThanOrEqual(SCREEN - KEYBOARD);
      expect((await edges(main)).bottom).toBeGreaterThan(SCREEN - KEYBOARD - 40);
      await expect.poll(async () => (await edges(field)).bottom < (await edges(main)).top).toBe(true);
      // The field must not be under the title bar either.
      await expect.poll(async () => (await edges(field)).top).toBeGreaterThan(50);
    }

    await openKeyboard(page, 0);
    await expect.poll(() => edges(main)).toEqual(resting);
  });
}

test('a page of a tab begins at its top when it is shown again', async ({ page }) => {
  await page.goto('/#Layouts/screen');
  const first = page.getByText('سپرده‌ها');
  const { top } = await edges(first);
  await page.getByRole('button', { name: 'یک کارت' }).click();
  await page.getByRole('button', { name: 'برگشت' }).click();
  await expect.poll(async () => (await edges(first)).top).toBe(top);
});
