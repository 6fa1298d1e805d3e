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

/** For this long a tapping finger stays on the screen. */
const TOUCH_MS = 60;

/**
 * Taps twice at the same place, as an impatient customer does. The browser is told when the finger came down, so to the
 * app the pause is no longer on a slow machine.
 */
export const tapTwice = async (page: Page, { x, y }: { x: number; y: number }, pauseMs: number) => {
  const hand = await page.context().newCDPSession(page);
  const start = Date.now();
  for (const at of [start, start + pauseMs]) {
    await page.waitForTimeout(at - Date.now());
    await hand.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }], timestamp: at / 1000 });
    await page.waitForTimeout(TOUCH_MS);
    const timestamp = (at + TOUCH_MS) / 1000;
    await hand.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
  }
  await page.waitForTimeout(500);
};
