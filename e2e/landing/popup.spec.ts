import { landingPagesOf } from '../../bank/routes/announcements';
import { PEOPLE } from '../../bank/seed/people';
import { openApp, signIn } from '../signedIn';
import { expect, test } from '../test';

const { sara } = PEOPLE;

test.beforeEach(({ page }) => openApp(page));

test('a popup whose only button leads nowhere closes all the same, and is remembered', async ({ page, bank }) => {
  const popup = { id: 5, type: 'POPUP', title: 'جشنواره', externalWebpage: 'javascript:alert(1)' };
  landingPagesOf(bank.steer.customer(sara.nationalCode)).push(popup);
  await signIn(page, bank, sara);
  await page.getByRole('button', { name: 'بازکردن' }).click();
  await expect(page.getByText('پیوند باز نشد')).toBeVisible();
  await expect(page.getByText('جشنواره')).toHaveCount(0);
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('@LANDING_PAGE_STORAGE_DEVELOPMENT')))
    .toContain('"seen":true');
});

test('on a small screen a popup grows until its words can be read', async ({ page, bank }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  const body = 'با افتتاح سپرده تا پایان ماه، در قرعه‌کشی بزرگ بانک شرکت کنید و از جوایز آن بهره‌مند شوید.';
  await page.route('**/files/get/poster*', (route) => route.fulfill({ path: 'docs/tavoro.png' }));
  const popup = { id: 5, type: 'POPUP', imageUrl: 'poster', title: 'جشنواره', body, hasCancelButton: true };
  landingPagesOf(bank.steer.customer(sara.nationalCode)).push(popup);
  await signIn(page, bank, sara);
  await expect(page.getByText(body)).toBeInViewport({ ratio: 1 });
});

for (const [name, values, share] of [
  ['only a picture', {}, 0.5],
  ['a picture over words', { title: 'جشنواره' }, 0.5],
  ['a height of its own', { title: 'جشنواره', modal: { snapPoint: ['70%'] } }, 0.7],
] as const) {
  test(`a popup with ${name} is as high as the bank wants, and shows its picture`, async ({ page, bank }) => {
    await page.route('**/files/get/poster*', (route) => route.fulfill({ path: 'docs/tavoro.png' }));
    const popup = { id: 5, type: 'POPUP', imageUrl: 'poster', hasCancelButton: true, ...values };
    landingPagesOf(bank.steer.customer(sara.nationalCode)).push(popup);
    await signIn(page, bank, sara);
    const card = page.getByTestId('landing-popup');
    const height = share * (page.viewportSize()?.height ?? 0);
    await expect(card).toBeVisible();
    expect((await card.boundingBox())?.height).toBeCloseTo(height, 0);
    await expect.poll(async () => (await card.locator('img').boundingBox())?.height).toBeGreaterThan(height / 2);
  });
}
