import type { Locator } from '@playwright/test';

/**
 * Focuses a field and waits a moment. A filled field selects its text a moment after it was focused, and a character
 * typed before that would be selected too.
 */
export const focusField = async (field: Locator) => {
  await field.focus();
  await field.evaluate(() => new Promise((done) => setTimeout(done)));
};
