import type { Locator } from '@playwright/test';

/** A filled field selects its text a moment after it gets the focus. A key pressed sooner would be selected with it. */
export const focusField = async (field: Locator) => {
  await field.focus();
  await field.evaluate(() => new Promise((done) => setTimeout(done)));
};
