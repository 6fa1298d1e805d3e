import type { Page } from '@playwright/test';
import { openApp } from './signedIn';
import { expect, test } from './test';

const NATIONAL_CODE = '0012345679';

/**
 * Changes the build in the browser so that it has this endpoint for crash reports. A separate build would double the
 * time for all journeys.
 */
const buildWithEndpoint = (page: Page, dsn: string) =>
  page.route(/\/index-\w+\.js$/, async (route) => {
    const code = await (await route.fetch()).text();
    const body = code.replace(/(TAVORO_SENTRY_DSN"?: ?)""/, `$1"${dsn}"`);
    await route.fulfill({ contentType: 'text/javascript', body });
  });

const isReporter = (url: string) => /\/service-\w+\.js$/.test(url);

// Sends the event that a browser sends for an uncaught error. A real one would fail the journey.
const crash = (page: Page, message: string) =>
  page.evaluate((text) => dispatchEvent(new ErrorEvent('error', { error: new TypeError(text) })), message);

test('an error reaches those who mend it, even before their library has come, and names no customer', async ({
  page,
  bank,
}) => {
  const reports: string[] = [];
  await page.route('**/api/7/envelope/**', (route) => {
    reports.push(route.request().postData() ?? '');
    return route.fulfill({ json: {} });
  });
  let release = () => {};
  const released = new Promise<void>((done) => (release = done));
  await page.route(
    ({ href }) => isReporter(href),
    (route) => released.then(() => route.continue()),
  );
  await buildWithEndpoint(page, `${bank.url.replace('//', '//key@')}/7`);

  const asked = page.waitForRequest((request) => isReporter(request.url()));
  await openApp(page);
  await page.getByTestId('nationalCode').fill(NATIONAL_CODE);
  await asked;
  await crash(page, `no owner of ${NATIONAL_CODE}`);
  release();
  await expect.poll(() => reports.length).toBe(1);

  await page.getByTestId('submit').click();
  await expect(page.getByLabel('کد تایید')).toBeVisible();
  await crash(page, 'refused: مریم راد');
  await expect.poll(() => reports.length).toBe(2);

  expect(reports.map((report) => JSON.parse(report.split('\n')[2]!))).toMatchObject(
    ['no owner of …', 'refused: …'].map((value) => ({
      environment: 'development',
      release: expect.stringMatching(/^\d+\.\d+\.\d+$/),
      exception: { values: [{ type: 'TypeError', value }] },
    })),
  );
  expect(reports.join()).not.toMatch(new RegExp(`${NATIONAL_CODE}|مریم|/auth/`));
});

test('a build without an endpoint never loads the library', async ({ page }) => {
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await openApp(page);
  await page.getByTestId('nationalCode').fill(NATIONAL_CODE);
  await crash(page, 'nobody hears this');
  await page.getByTestId('submit').click();
  await expect(page.getByLabel('کد تایید')).toBeVisible();
  expect(asked.filter(isReporter)).toEqual([]);
});
