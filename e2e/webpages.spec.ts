import { PEOPLE } from '../bank/seed/people';
import type { Controls } from '../src/platform/practicephone/types';
import { openApp, signIn } from './signedIn';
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
  await page.goto('/#WebViewComponent/page');
  const message = page.getByRole('status');
  await expect(message).toHaveText('found nothing');

  // Only the page in the frame is heard.
  await page.evaluate(() => postMessage('found the keys', '*'));
  await page.evaluate(() => new Promise((done) => setTimeout(done)));
  await expect(message).toHaveText('found nothing');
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
