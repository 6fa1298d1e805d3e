import { existsSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import { test as base, expect, type Locator, type Page } from '@playwright/test';
import { serve, type Bank } from '../bank/serve';

export { expect };

/**
 * The folder of the build that `npm test` is making, as soon as it is ready. With an older build, errors in the present
 * source wouldn't be found.
 */
async function freshBuild(name: 'app' | 'gallery') {
  if (!process.env.RUN_FOLDER) throw new Error('Journeys need a fresh build. Run: npm test -- <feature or file>');
  const folder = `${process.env.RUN_FOLDER}/${name}`;
  while (!existsSync(folder)) await sleep(50);
  return folder;
}

/** The time spent waiting for the build doesn't count towards the journey's time limit. */
const BUILT = { scope: 'worker', timeout: 600_000 } as const;

/** A touch beside everything on the page. */
const touchElsewhere = () => {
  const place = { clientX: -1000, clientY: -1000, buttons: 1, bubbles: true };
  for (const type of ['mousedown', 'mouseup'])
    document.querySelector('#root [dir]')?.dispatchEvent(new MouseEvent(type, place));
};

const calmed = new WeakSet();

/**
 * A journey presses each button as soon as it is there. If the last one lay at the same place, the app would take that
 * for an impatient second tap (`src/core/haste.ts`). `touchscreen.tap` isn't changed, so a journey can be impatient.
 */
const pressCalmly = (page: Page) => {
  const locators = Object.getPrototypeOf(page.locator('html')) as Locator;
  if (calmed.has(locators)) return;
  calmed.add(locators);
  for (const name of ['click', 'dblclick'] as const) {
    const press = locators[name];
    locators[name] = async function (this: Locator, ...options) {
      await this.page().evaluate(touchElsewhere);
      return press.apply(this, options);
    };
  }
};

/**
 * A journey of a customer through the app, at phone size, with a practice bank of its own. An error on the page
 * or a request to any other host fails it.
 */
export const test = base.extend<{ bank: Bank; clean: undefined; calm: undefined }, { site: string }>({
  site: [async ({}, use) => use(await freshBuild('app')), BUILT],
  // Each bank has its own port, so that late requests of the previous journey can't reach it.
  bank: async ({ site }, use) => {
    const bank = await serve(site);
    await use(bank);
    await bank.close();
  },
  baseURL: ({ bank }, use) => use(bank.url),
  calm: [({ page }, use) => use(void pressCalmly(page)), { auto: true }],
  clean: [
    async ({ context, bank }, use, journey) => {
      const faults: string[] = [];
      context.on('weberror', (error) => faults.push(`error on the page: ${error.error().message}`));
      context.on('console', (line) => {
        if (line.type() === 'error' && !line.text().startsWith('Failed to load resource')) faults.push(line.text());
      });
      await context.route(
        (url) => /^https?:$/.test(url.protocol) && url.origin !== bank.url,
        (route) => {
          faults.push(`request to another host: ${route.request().url()}`);
          return route.abort();
        },
      );
      // While Playwright takes over the page's clock, it stands at 0 for a moment. The app would then count an absence of
      // many years, and ask for the password.
      await context.addInitScript(() => {
        const every = window.setInterval;
        const isSet = () => Date.now() > 1e12;
        window.setInterval = ((work: () => void, ms: number) => every(() => isSet() && work(), ms)) as typeof every;
      });
      await use(undefined);
      // Some answers that the journey intercepts may still be on their way when it ends.
      for (const page of context.pages()) await page.unrouteAll({ behavior: 'ignoreErrors' });
      // Playwright's own "only-on-failure" takes a picture after every journey, and waits up to 5 s for its fonts.
      if (journey.errors.length > 0 || faults.length > 0)
        for (const [index, page] of context.pages().entries())
          await page
            .screenshot({ path: journey.outputPath(`test-failed-${index + 1}.png`), timeout: 5000 })
            .catch(() => undefined);
      expect(faults).toEqual([]);
    },
    { auto: true },
  ],
});

/**
 * Use `test.use(STILL)` in every journey that controls the page's clock and presses something in a sheet. With that
 * clock, sheets don't move in step with the browser's frames, so Playwright thinks that a moving sheet has stopped, and
 * misses the button.
 */
export const STILL = { contextOptions: { reducedMotion: 'reduce' } } as const;

/** Like `test`, but on the pages of the gallery, for components that are hard to get right. */
export const galleryTest = test.extend({ site: [async ({}, use) => use(await freshBuild('gallery')), BUILT] });
