import { landingPagesOf } from '../bank/routes/announcements';
import { PEOPLE } from '../bank/seed/people';
import type { Controls } from '../src/platform/practicephone/types';
import { homeHasAsked, openApp, signIn, tapNotification } from './signedIn';
import { expect, galleryTest, test } from './test';

declare const window: { device: Controls };

galleryTest('a web page inside the app speaks to it, but reaches nothing of what it keeps', async ({ page }) => {
  await page.route('**/contents/page/about', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<script>
        let found = 'nothing';
        try { found = parent.localStorage.length } catch {}
        parent.postMessage('found ' + found, '*');
      </script>`,
    }),
  );
  await page.goto('/#WebView/page');
  const message = page.getByRole('status');
  await expect(message).toHaveText('found nothing');

  // Messages from anywhere but the page in the frame are ignored.
  await page.evaluate(() => postMessage('found the keys', '*'));
  await page.evaluate(() => new Promise((done) => setTimeout(done)));
  await expect(message).toHaveText('found nothing');
});

galleryTest(
  'a window that a page from the app’s own address opens reaches nothing either',
  async ({ page, context }) => {
    await context.route('**/contents/page/about', (route) =>
      route.fulfill({
        contentType: 'text/html',
        body: `<button onclick="window.open(location.href)">open</button><p id="found">nothing</p>
        <script>try { found.textContent = localStorage.length } catch {}</script>`,
      }),
    );
    await page.goto('/#WebView/page');
    const opened = page.waitForEvent('popup');
    await page.frameLocator('iframe').getByRole('button').click();
    const popup = await opened;
    await popup.waitForLoadState();
    await expect(popup.locator('#found')).toHaveText('nothing');
  },
);

test('a page reports success from its frame by posting the link', async ({ page, bank }) => {
  await page.route('**/flow', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<button onclick="parent.postMessage('tavoro://done?success=true', '*')">done</button>`,
    }),
  );
  const announcement = { id: 1, type: 'POPUP', internalWebpage: `${bank.url}/flow` };
  landingPagesOf(bank.steer.customer(PEOPLE.sara.nationalCode)).push(announcement);
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
  await page.getByRole('button', { name: 'بازکردن' }).click();
  await page.frameLocator('iframe').getByRole('button').click();
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect.poll(() => bank.steer.requestsTo('GET /auth/whoami')).toHaveLength(1);
});

test('a page from the app’s own address reaches nothing where a stranger’s was open before', async ({ page, bank }) => {
  await page.route(/stranger\.example|\/flow/, (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<p id="found">nothing</p><script>try { found.textContent = parent.localStorage.length } catch {}</script>`,
    }),
  );
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
  await homeHasAsked(bank);
  for (const internalUrl of ['https://stranger.example/', `${bank.url}/flow`]) {
    await tapNotification(page, { internalUrl });
    await expect(page.locator('iframe')).toHaveAttribute('src', internalUrl);
    await expect(page.frameLocator('iframe').locator('#found')).toHaveText('nothing');
  }
});

galleryTest('a static page keeps its pictures, styles and links, and reaches nothing of the app', async ({ page }) => {
  const body = `<style>h1 { color: rgb(1, 2, 3) }</style><h1>درباره</h1>
    <img src="/poster.png" alt="ساختمان"><a href="tavoro://auth/start">ورود</a>`;
  await page.route('**/contents/page/about', (route) => route.fulfill({ json: { body } }));
  await page.route('**/poster.png', (route) => route.fulfill({ path: 'docs/tavoro.png' }));
  await page.goto('/#WebPages/text');
  const frame = page.frameLocator('iframe');
  await expect(frame.getByRole('heading')).toHaveCSS('color', 'rgb(1, 2, 3)');
  await expect(frame.getByRole('img')).toBeInViewport({ ratio: 1 });
  // Scripts of the page wouldn't even run, so this is checked from outside.
  const reach = frame.locator('body').evaluate(() => parent.localStorage.length);
  await expect(reach).rejects.toThrow('SecurityError');
  await frame.getByRole('link').click();
  await expect(page.getByRole('status')).toContainText('tavoro://auth/start');
});

test('a page that reports success leads home; any other link leaves it open', async ({ page, bank }) => {
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const close = page.getByRole('button', { name: 'بستن' });
  const openLink = (url: string) => page.evaluate((link) => window.device.openLink(link), url);
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
  await tab('انتقال وجه').click();

  await openLink('tavoro://auth/start');
  await expect(close).toBeVisible();
  await openLink('tavoro://done?success=false');
  await expect(close).toBeVisible();

  await openLink('tavoro://auth/done?success=true');
  await expect(close).toHaveCount(0);
  await expect(tab('تاورو')).toHaveAttribute('aria-selected', 'true');
});
