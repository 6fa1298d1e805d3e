import type { Locator, Page } from '@playwright/test';

/**
 * Focuses a field and waits a moment. A filled field selects its text a moment after it was focused, and a character
 * typed before that would be selected too.
 */
export const focusField = async (field: Locator) => {
  await field.focus();
  await field.evaluate(() => new Promise((done) => setTimeout(done)));
};

export const centreOf = async (control: Locator) => {
  const box = await control.boundingBox();
  if (!box) throw new Error('It is not on the page.');
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
};

/** Taps twice at the same place, as an impatient customer does. */
export const tapTwice = async (page: Page, control: Locator, pauseMs: number) => {
  await control.click({ trial: true });
  const { x, y } = await centreOf(control);
  await page.touchscreen.tap(x, y);
  await page.waitForTimeout(pauseMs);
  await page.touchscreen.tap(x, y);
  await page.waitForTimeout(500);
};
