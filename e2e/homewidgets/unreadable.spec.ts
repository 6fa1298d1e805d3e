import type { Page } from '@playwright/test';
import { landingPagesOf, unseenFeaturesOf } from '../../bank/routes/announcements';
import { PEOPLE } from '../../bank/seed/people';
import { openApp, signIn } from '../signedIn';
import { expect, test } from '../test';

const { sara } = PEOPLE;

const deposit = (page: Page) => page.getByRole('button', { name: 'خرج خانه' });

/** Changes the bank's own answer on its way to the app. */
const tamper = <Answer>(page: Page, address: string, change: (answer: Answer) => unknown) =>
  page.route(address, async (route) => {
    const answer = (await (await route.fetch()).json()) as Answer;
    await route.fulfill({ contentType: 'application/json', body: JSON.stringify(change(answer)) });
  });

test.beforeEach(({ page }) => openApp(page));

for (const body of ['', 'null', '<html>در حال تعمیر</html>']) {
  test(`a widget list that reads "${body}" lets the customer in, and can be asked for again`, async ({
    page,
    bank,
  }) => {
    await page.route('**/widgets/mine', (route) => route.fulfill({ body }), { times: 1 });
    await signIn(page, bank, sara);
    const retry = page.getByRole('button', { name: 'تلاش مجدد، ویجت‌ها' });
    const arrange = page.getByRole('button', { name: 'ویرایش چیدمان ویجت‌ها' });
    await expect(retry).toBeVisible();
    await expect(arrange).toHaveCount(0);
    await retry.press('Enter');
    await expect(deposit(page)).toBeVisible();
    await expect(arrange).toBeVisible();
  });
}

test('records that cannot be read are left out, and those beside them are shown', async ({ page, bank }) => {
  const customer = bank.steer.customer(sara.nationalCode);
  const step = { elementName: 'profile', stepNumber: 1, title: 'تنظیمات شما' };
  unseenFeaturesOf(customer).push(
    { featureName: 'no steps', screenName: 'Home', modalName: null, steps: null },
    { featureName: 'no screen', screenName: null, modalName: null, steps: [step] },
    { featureName: 'profile', screenName: 'Home', modalName: null, steps: [null, { stepNumber: 2 }, step] },
  );
  landingPagesOf(customer).push({ id: 4, type: 'MODAL', slides: [null, { id: 1, title: 'خبر تازه' }] });
  await tamper<unknown[]>(page, '**/landing-page', (pages) => [null, ...pages]);
  await tamper<unknown[]>(page, '**/widgets/mine', (entries) => [null, { id: 99 }, ...entries]);
  await tamper<unknown[]>(page, '**/api/widgets', (catalogue) => [null, ...catalogue]);
  await tamper<{ accountList?: unknown[] }>(page, '**/widgets/data/*', (data) =>
    data.accountList ? { accountList: [null, ...data.accountList] } : data,
  );
  await tamper(page, '**/messages/info', () => null);

  const news = bank.steer.hold('GET /landing-page');
  await signIn(page, bank, sara);
  await page.getByRole('button', { name: 'متوجه شدم' }).click();
  news.release();
  await expect(page.getByText('خبر تازه')).toBeVisible();
  await page.getByRole('button', { name: 'بستن' }).click();
  await expect(deposit(page)).toBeVisible();
});

for (const [isPhoneNumbersSimilar, notices] of [
  [false, 1],
  [undefined, 0],
] as const) {
  test(`the notice about a number in another name, when the bank says ${isPhoneNumbersSimilar}`, async ({
    page,
    bank,
  }) => {
    await tamper<{ permissions: string[] }>(page, '**/auth/login', (user) => ({
      ...user,
      permissions: [...user.permissions, 'change_shahkar_number'],
      isPhoneNumbersSimilar,
    }));
    await signIn(page, bank, sara);
    await expect(deposit(page)).toBeVisible();
    await expect(page.getByText('تغییر شماره همراه')).toHaveCount(notices);
  });
}
