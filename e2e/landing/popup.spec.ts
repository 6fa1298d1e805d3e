import type { Page } from '@playwright/test';
import { landingPagesOf, unseenFeaturesOf } from '../../bank/routes/announcements';
import { PEOPLE } from '../../bank/seed/people';
import { openApp, signIn } from '../signedIn';
import { expect, test } from '../test';

const { sara, babak } = PEOPLE;

test.beforeEach(({ page }) => openApp(page));

test('a popup whose only button leads nowhere closes all the same, and is remembered', async ({ page, bank }) => {
  const popup = { id: 5, type: 'POPUP', title: 'جشنواره', externalWebpage: 'javascript:alert(1)' };
  landingPagesOf(bank.steer.customer(sara.nationalCode)).push(popup);
  await signIn(page, bank, sara);
  await page.getByRole('button', { name: 'بازکردن' }).click();
  await expect(page.getByText('لینک باز نشد')).toBeVisible();
  await expect(page.getByText('جشنواره')).toHaveCount(0);
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('@LANDING_PAGE_STORAGE_DEVELOPMENT')))
    .toContain('"seen":true');
});

test('a popup that comes late waits until the customer has finished typing in a sheet', async ({ page, bank }) => {
  const popup = { id: 5, type: 'POPUP', title: 'جشنواره', hasCancelButton: true };
  landingPagesOf(bank.steer.customer(babak.nationalCode)).push(popup);
  const late = bank.steer.hold('GET /landing-page');
  await signIn(page, bank, babak);
  await page.getByText('کد معرف دارید؟').click();
  const code = page.getByRole('textbox', { name: 'کد معرف' });
  await code.pressSequentially('Sara');
  await late.arrived;
  const answer = page.waitForResponse('**/landing-page');
  late.release();
  await (await answer).finished();
  // Longer than the popup waits on a free screen.
  await page.waitForTimeout(1000);
  await page.keyboard.type('5679');
  await expect(code).toHaveValue('Sara5679');
  await page.keyboard.press('Escape');
  await expect(page.getByText('جشنواره')).toBeVisible();
});

test('a popup waits until the customer has ended a tour', async ({ page, bank }) => {
  const customer = bank.steer.customer(sara.nationalCode);
  const steps = [{ elementName: 'profile', stepNumber: 1, title: 'تنظیمات شما' }];
  unseenFeaturesOf(customer).push({ featureName: 'profile', screenName: 'Home', modalName: null, steps });
  landingPagesOf(customer).push({ id: 5, type: 'POPUP', title: 'جشنواره', hasCancelButton: true });
  const late = bank.steer.hold('GET /landing-page');
  await signIn(page, bank, sara);
  const tour = page.getByRole('dialog', { name: 'تنظیمات شما' });
  await expect(tour).toBeVisible();
  late.release();
  // Longer than the popup waits on a free screen.
  await page.waitForTimeout(1500);
  await tour.getByRole('button', { name: 'متوجه شدم' }).click();
  await expect(page.getByText('جشنواره')).toBeVisible();
});

test.describe('a banner', () => {
  test.beforeEach(async ({ page, bank }) => {
    await page.route('**/files/get/poster*', (route) => route.fulfill({ path: 'docs/tavoro.png' }));
    const banner = { id: 5, displayMode: 'HOT_BAR', config: { hotBarImageUrl: 'poster' }, title: 'جشنواره' };
    landingPagesOf(bank.steer.customer(sara.nationalCode)).push(banner);
  });
  const link = (page: Page) => page.getByRole('link', { name: 'جشنواره', includeHidden: true });

  test('stands on Home from the beginning', async ({ page, bank }) => {
    await signIn(page, bank, sara);
    await expect(link(page)).toBeVisible();
  });

  test('that comes after Home appears all the same', async ({ page, bank }) => {
    const late = bank.steer.hold('GET /landing-page');
    await signIn(page, bank, sara);
    await expect(page.getByRole('button', { name: 'خرج خانه' })).toBeVisible();
    late.release();
    await expect(link(page)).toBeVisible();
  });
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

test('an animation’s words are drawn, but its fonts bring no style sheet, and the page keeps its width', async ({
  page,
  bank,
}) => {
  const sheet = `${bank.url}/stranger.css`;
  const font = { fName: 'Vazir', fFamily: 'Vazir', fStyle: 'Regular', ascent: 75 };
  const at = (x: number, y: number) => ({ a: 0, k: [x, y, 0] });
  const words = { s: 40, f: 'Vazir', t: 'نوروز مبارک', j: 2, tr: 0, lh: 48, ls: 0, fc: [0, 0.5, 0.2] };
  const animation = {
    v: '5.7.4',
    ...{ fr: 30, ip: 0, op: 60, w: 300, h: 200 },
    assets: [],
    fonts: {
      list: [
        { ...font, fOrigin: 'g', fPath: [sheet] },
        { ...font, fFamily: `x} * { background: url(${sheet}) } y {`, origin: 3, fPath: true },
      ],
    },
    layers: [
      {
        ...{ ty: 5, ip: 0, op: 60, st: 0, sr: 1, bm: 0 },
        ks: { o: { a: 0, k: 100 }, r: { a: 0, k: 0 }, p: at(150, 100), a: at(0, 0), s: { a: 0, k: [100, 100, 100] } },
        t: { d: { k: [{ s: words, t: 0 }] }, p: {}, m: { g: 1, a: at(0, 0) }, a: [] },
      },
    ],
  };
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await page.route(`${bank.url}/api/files/get/nowruz*`, (route) => route.fulfill({ json: animation }));
  const popup = { id: 5, type: 'POPUP', title: 'جشنواره', lottieUrl: 'nowruz', hasCancelButton: true };
  landingPagesOf(bank.steer.customer(sara.nationalCode)).push(popup);
  await signIn(page, bank, sara);
  await expect(page.getByTestId('landing-popup').locator('svg > g text').first()).toBeInViewport();
  expect(asked).not.toContain(sheet);
  expect(await page.evaluate(() => [innerWidth, document.documentElement.scrollWidth])).toEqual([360, 360]);
});
