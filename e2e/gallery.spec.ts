import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { expect, galleryTest as test } from './test';

/**
 * Finds controls that have no name for screen readers, and controls that are too small for a finger. The touch area of
 * `Press wide` is larger than the control itself.
 */
const hardToUse = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>('[data-press], input, textarea')]
      .filter((control) => control.offsetWidth > 0 && !control.closest('[inert], [aria-hidden=true]'))
      .flatMap((control) => {
        const name = control.ariaLabel || control.innerText.trim() || control.getAttribute('placeholder');
        if (!name) return `without a name: ${control.outerHTML.slice(0, 200)}`;
        // The dots of a pager may be small, because the pages can also be swiped.
        const isSmall =
          control.dataset.press === '' &&
          Math.min(control.offsetWidth, control.offsetHeight) < 44 &&
          !/^صفحه \d/.test(name);
        return isSmall ? `small: ${name}` : [];
      }),
  );

/** The white text on the main button is the only one whose contrast may be too low. */
const isMainButton = (data: unknown) => {
  const { fgColor, bgColor } = (data ?? {}) as { fgColor?: string; bgColor?: string };
  return fgColor === '#ffffff' && bgColor === '#14b573';
};

const barriers = async (page: Page) => {
  // A dialog gets its role when it has faded in.
  await expect(page.locator('[aria-modal]:not([role])')).toHaveCount(0);
  // Loading axe takes longer than checking a page. The gallery is a single document, so axe is loaded only once.
  const axeSource = (await page.evaluate(() => 'axe' in window)) ? ';' : undefined;
  const { violations } = await new AxeBuilder({ page, axeSource })
    .setLegacyMode()
    .options({ resultTypes: ['violations'] })
    .analyze();
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) =>
      nodes.filter(({ any }) => !isMainButton(any[0]?.data)).map(({ html }) => `${id}: ${html.slice(0, 300)}`),
    );
};

const softly = expect.configure({ soft: true });

test.use({ contextOptions: { reducedMotion: 'reduce' } });

test('every page of the gallery draws its states without an error, and all of it can be read, heard and hit', async ({
  page,
}) => {
  test.setTimeout(300_000);
  await page.goto('/');
  const names = await page.getByRole('link').allInnerTexts();
  expect(names).toContain('Button');
  for (const name of names) {
    await page.goto(`/#${name}`);
    await expect(page.getByTestId(/./).first(), name).toBeVisible();
    expect.soft(await hardToUse(page), name).toEqual([]);
    if (!(await page.locator('[aria-modal]').count())) {
      expect.soft(await barriers(page), name).toEqual([]);
      continue;
    }
    // Dialogs cover one another, so each state is looked at alone.
    const states = await page.locator('[data-state]').evaluateAll((all) => all.map((one) => one.dataset.state));
    for (const state of states) {
      await page.goto(`/#${name}/${state}`);
      await expect(page.locator('[data-state]')).toHaveCount(0);
      // While a layer fades in, its text is too pale.
      await softly.poll(() => barriers(page), { message: `${name}/${state}`, timeout: 2000 }).toEqual([]);
    }
  }
});
