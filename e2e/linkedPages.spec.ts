import type { Page } from '@playwright/test';
import { landingPagesOf, unseenFeaturesOf } from '../bank/routes/announcements';
import { PEOPLE } from '../bank/seed/people';
import { openApp, signIn, tapNotification } from './signedIn';
import { expect, test } from './test';

const { sara } = PEOPLE;

const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name, exact: true });
const tapLinkTo = (page: Page, internalPage: string) => tapNotification(page, { internalPage });

test.beforeEach(({ page }) => openApp(page));

test('a tapped notification closes the sheet or the popup that would lie over its page', async ({ page, bank }) => {
  await signIn(page, bank, sara);
  await page.getByText('خرج خانه').first().click({ button: 'right' });
  await expect(page.getByRole('button', { name: 'منتخب' })).toBeVisible();
  await tapLinkTo(page, 'TabScreens/Transfer');

  await page.getByTestId('transfer-source').click();
  await expect(page.getByRole('dialog', { name: 'انتخاب مبدأ' })).toBeVisible();
  await tapLinkTo(page, 'settings');
  await expect(page.getByRole('heading', { name: 'تنظیمات' })).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a link may name a tab alone, and opens no sign-in over the open app', async ({ page, bank }) => {
  await signIn(page, bank, sara);
  await expect(tab(page, 'تاورو')).toBeVisible();
  for (const [link, name] of [
    ['Transfer', 'انتقال وجه'],
    ['Cards', /^کارت‌ها/],
    ['NationalCodeScreen', 'تاورو'],
  ] as const) {
    await tapLinkTo(page, link);
    await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
  }
});

test('Home offers the first deposit that the sign-in named, also after a link has led there', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, PEOPLE.omid);
  await tab(page, 'انتقال وجه').click();
  for (const [link, name] of [
    ['TabScreens/Wallet', 'پرداخت'],
    ['TabScreens/Home', 'تاورو'],
  ] as const) {
    await tapLinkTo(page, link);
    await expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
  }
  await page
    .getByRole('button', { name: /افتتاح/ })
    .first()
    .click();
  await expect(page.getByText('نیاز به افتتاح سپرده قرض الحسنه دارید.')).toBeVisible();
});

test('a tour of Home waits until an announcement over it is closed', async ({ page, bank }) => {
  const customer = bank.steer.customer(sara.nationalCode);
  const steps = [{ elementName: 'profile', stepNumber: 1, title: 'حساب شما' }];
  unseenFeaturesOf(customer).push({ id: 1, featureName: 'profile', screenName: 'Home', modalName: null, steps });
  landingPagesOf(customer).push({ id: 1, type: 'MODAL', title: 'جشنواره', hasCancelButton: true });
  const late = bank.steer.hold('GET /tourGuide/get-unseen-features');
  await signIn(page, bank, sara);

  const close = page.getByRole('dialog', { name: 'جشنواره' }).getByRole('button', { name: 'بستن' });
  await expect(close).toBeVisible();
  late.release();
  await page.waitForTimeout(1000);
  await close.click();
  await expect(page.getByRole('dialog', { name: 'حساب شما' })).toBeVisible();
  expect(bank.steer.requestsTo('POST /tourGuide/update-user-status')).toEqual([]);
});
