import type { Locator } from '@playwright/test';

/**
 * Focuses a field. A filled one selects its text a moment later, and a character typed before that would be selected
 * too.
 */
export const focusField = async (field: Locator) => {
  await field.focus();
  await field.evaluate(() => new Promise((done) => setTimeout(done)));
};
