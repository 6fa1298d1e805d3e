import type { Page } from '@playwright/test';
import { expect, galleryTest as test } from './test';

/** Controls without a name for those who hear the page, and those too small for a finger. `Press wide` reaches beyond what is drawn. */
const hardToUse = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>('[data-press], input, textarea')]
      .filter((control) => control.offsetWidth > 0 && !control.closest('[inert], [aria-hidden=true]'))
      .flatMap((control) => {
        const name = control.ariaLabel || control.innerText.trim() || control.getAttribute('placeholder');
        if (!name) return `without a name: ${control.outerHTML.slice(0, 200)}`;
        // One swipes from page to page as well.
        const isSmall =
          control.dataset.press === '' &&
          Math.min(control.offsetWidth, control.offsetHeight) < 44 &&
          !/^صفحه \d/.test(name);
        return isSmall ? `small: ${name}` : [];
      }),
  );

test('every page of the gallery draws its states without an error, and all controls can be heard and hit', async ({
  page,
}) => {
  await page.goto('/');
  const names = await page.getByRole('link').allInnerTexts();
  expect(names).toContain('Button');
  for (const name of names) {
    await page.goto(`/#${name}`);
    await expect(page.getByTestId(/./).first(), name).toBeVisible();
    expect(await hardToUse(page), name).toEqual([]);
  }
});
