/*
 * Plants elements and a request for a foreign origin in the bank's page and expects the browser's
 * policy to refuse them. The violations collect in `window.refused`, inside the page, and the test
 * polls that list from outside.
 */
import { expect, test } from './test';

declare const window: Window & { refused: string[] };

test('the page takes nothing from a stranger that could read or change it', async ({ browser, bank }) => {
  // A separate page, because on the journey's own page a blocked request is an error, which fails the journey.
  const page = await browser.newPage();
  await page.goto(bank.url);
  await page.evaluate(() => {
    window.refused = [];
    addEventListener('securitypolicyviolation', ({ effectiveDirective }) => window.refused.push(effectiveDirective));
    const stranger = 'https://stranger.example/a';
    document.body.insertAdjacentHTML(
      'beforeend',
      `<style>@font-face { font-family: strange; src: url(${stranger}) }</style><p style="font-family: strange">a</p>
      <link rel="stylesheet" href="${stranger}"><object data="${stranger}"></object><img src="${stranger}">
      <img src="data:," onerror="window.refused.push('never')"><base href="${stranger}">`,
    );
    // A script element parsed from inserted HTML doesn't run, so this one is created through the
    // DOM.
    document.body.append(Object.assign(document.createElement('script'), { src: stranger }));
    void fetch(stranger).catch(() => undefined);
  });
  // Violations are reported in no fixed order, hence the poll and the sort. An inline handler that
  // ran would add 'never' and break the match.
  await expect
    .poll(() => page.evaluate(() => window.refused.sort()))
    .toEqual([
      'base-uri',
      'connect-src',
      'font-src',
      'img-src',
      'object-src',
      'script-src-attr',
      'script-src-elem',
      'style-src-elem',
    ]);
  await page.close();
});
