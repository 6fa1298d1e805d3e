/*
 * Checks the sheets that can appear over any screen: the SMS code for an order, the notice that
 * the bank is busy, the fingerprint switch, announcements and urgent messages. The gallery tests
 * sign in through `window.core` without the app's own screens, start a request from inside the
 * page and answer the sheet that it brings up. The last test uses the real app, because its
 * message has to wait for a sign-in and disappear when the customer has to enter the password
 * again. What the bank received is the measure of whether something was sent.
 */
import type { Page } from '@playwright/test';
import { landingPagesOf } from '../bank/routes/announcements';
import { PASSWORD, PEOPLE } from '../bank/seed/people';
import type { Bank } from '../bank/serve';
import { Phone } from '../bank/testing/phone';
import type { Core } from '../gallery/core.types';
import type { Controls } from '../src/platform/practicephone/types';
import { identify, leaveFor, openApp, passwordField } from './signedIn';
import { expect, galleryTest, STILL, test } from './test';

/**
 * Gives the callbacks of `evaluate` their types. They run in the page and see none of this
 * module's variables, so values are handed to them as arguments.
 */
declare const window: { core: Core; device: Controls };

const { sara } = PEOPLE;
const { nationalCode, phoneNumber } = sara;

galleryTest.describe('over every screen, a customer who has signed in', () => {
  // Signs in without touching the screen. A separate `Phone` asks for the code, which has to
  // happen before the code can be read from the bank and given to the page.
  const open = async (page: Page, bank: Bank, state: string) => {
    await page.goto(`/#${state}`);
    await page.evaluate(() => window.core.start());
    await new Phone(bank, sara).send('POST', '/auth/sendOtp', { nationalCode });
    const otpCode = await bank.steer.code(phoneNumber);
    await page.evaluate((customer) => window.core.signIn(customer), { nationalCode, otpCode, password: PASSWORD });
  };
  // The promise stays open until the sheet is answered. Callers therefore keep it, deal with the
  // sheet and await it last; awaiting it at once would hang.
  const order = (page: Page) =>
    page.evaluate(() => window.core.call('put', '/preference/BIOMETRIC_AUTH_ON_TRX', { value: 'true' }));
  const sheet = (page: Page) => page.getByRole('dialog');

  galleryTest('confirms an order with the code from the SMS', async ({ page, bank }) => {
    await open(page, bank, 'AppSheets/none');
    const answer = order(page);
    await expect(sheet(page).getByText(phoneNumber)).toBeVisible();
    // The code is read after the sheet has appeared, when the order has already asked for one.
    await sheet(page)
      .getByLabel('کد تایید')
      .fill(await bank.steer.code(phoneNumber));
    expect(await answer).toBe('done');
    await expect(sheet(page)).toHaveCount(0);
    expect(bank.steer.requestsTo('PUT /preference/:key')).toHaveLength(1);
  });

  galleryTest('sends nothing when they close the code sheet, and can order again', async ({ page, bank }) => {
    await open(page, bank, 'AppSheets/none');
    const first = order(page);
    await sheet(page).getByRole('button', { name: 'بستن' }).click();
    // Closing the sheet must settle the order with an error instead of leaving it open, and the
    // bank must not have seen the request.
    expect(await first).toContain('NotSentError');
    expect(bank.steer.requestsTo('PUT /preference/:key')).toHaveLength(0);

    const second = order(page);
    await bank.steer.code(phoneNumber);
    await sheet(page)
      .getByLabel('کد تایید')
      .fill(await bank.steer.code(phoneNumber));
    expect(await second).toBe('done');
  });

  // A group without a title, so that STILL applies to this one test.
  galleryTest.describe(() => {
    galleryTest.use(STILL);

    galleryTest('learns that the bank is busy, until it is not', async ({ page, bank }) => {
      await page.clock.install();
      await open(page, bank, 'AppSheets/none');
      const refuse = async () => {
        // The end of the pause is given in whole seconds since 1970, here one hour ahead.
        const additionalData = {
          description: 'سامانه در حال به‌روزرسانی است.',
          otpTtl: Math.round(Date.now() / 1000) + 3600,
        };
        bank.steer.next('GET /deposits', 503, { additionalData });
        await page.evaluate(() => window.core.call('get', '/deposits'));
        await expect(sheet(page).getByText(additionalData.description)).toBeVisible();
      };
      await refuse();
      await page.waitForFunction(() => 'device' in window);
      // Neither the device's back button nor Escape may close this sheet; the timer is checked
      // after both.
      await page.evaluate(() => window.device.goBack());
      await page.keyboard.press('Escape');
      // A few seconds may have passed, so both 1:00:07 and 59:58 are accepted.
      await expect(sheet(page).getByRole('timer')).toHaveText(/^(1:00:0|59:)/);
      await sheet(page).getByRole('button', { name: 'متوجه شدم' }).click();
      await expect(sheet(page)).toHaveCount(0);

      await refuse();
      // Goes five seconds past the hour, and the sheet must close by itself.
      await page.clock.fastForward('01:00:05');
      await expect(sheet(page)).toHaveCount(0);
    });
  });

  galleryTest('switches the fingerprint off without a code when it is not recognised', async ({ page, bank }) => {
    await open(page, bank, 'AppSheets/biometric');
    await sheet(page).getByRole('switch').click();
    await expect(sheet(page)).toHaveCount(0);
    expect(await page.evaluate(() => window.core.told)).toEqual(['موفقیت آمیز']);
    // The switch is turned off with a single request that tells the bank to skip the code.
    expect(bank.steer.requestsTo('PUT /preference/:key').map(({ body }) => body)).toEqual([
      { value: 'false', forceIgnoreOtp: true },
    ]);
  });

  galleryTest(
    'reads the newest announcement to its end, once, and the older one the next time',
    async ({ page, bank }) => {
      const slides = ['یک', 'دو', 'سه'].map((title, id) => ({ id, title }));
      // Put into the bank before the sign-in, the older announcement first, so the newest has to
      // be chosen by something other than its place at the front.
      landingPagesOf(bank.steer.customer(nationalCode)).push(
        { id: 7, type: 'POPUP', title: 'خبر قدیمی' },
        { id: 9, type: 'MODAL', slides, internalFunction: 'CLOSE', buttonLabel: 'فهمیدم' },
      );
      await open(page, bank, 'Button');
      // `void` keeps the callback from returning the new hash.
      const comeHome = () => page.evaluate(() => void (location.hash = 'LandingPageModal/over a screen'));
      const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
      await comeHome();
      for (const { title } of slides) {
        // A slide beside the visible one can already count as visible, so this asks whether it is
        // within the viewport.
        await expect(page.getByText(title, { exact: true })).toBeInViewport();
        await press(title === 'سه' ? 'فهمیدم' : 'بعدی');
      }
      await expect(sheet(page)).toHaveCount(0);
      // The list must hold one entry: the announcement with id 9 is marked once, not once per
      // slide, and the older one is still unread.
      await expect
        .poll(() => bank.steer.requestsTo('PUT /landing-page/:id/seen').map(({ path }) => path))
        .toEqual(['/landing-page/9/seen']);

      await page.evaluate(() => void (location.hash = 'Button'));
      await comeHome();
      await expect(page.getByText('خبر قدیمی')).toBeVisible();
      await press('بستن');
      await expect(page.getByText('خبر قدیمی')).toHaveCount(0);
    },
  );
});

test('an urgent message waits for the sign-in, leads where it says and nowhere unsafe, and goes with the customer', async ({
  page,
  bank,
}) => {
  // `links` is what differs between the messages: a page of the app, an outside address or
  // nothing.
  const push = (links: object) =>
    page.evaluate((data) => window.device.push({ title: 'بانک', data }), {
      hasModal: 'true',
      modalTitle: 'پیام فوری',
      ...links,
    });
  const sheet = page.getByRole('dialog', { name: 'پیام فوری' });
  const answer = () => sheet.getByRole('button', { name: 'انجام شد' }).click();

  await openApp(page);
  await identify(page, bank, sara);
  await expect(passwordField(page)).toBeVisible();
  // Arrives while the password is still being asked for. It must be kept, and it is answered after
  // the sign-in.
  await push({ internalPage: 'settings' });
  await passwordField(page).fill(PASSWORD);
  await passwordField(page).press('Enter');
  await answer();
  await expect(sheet).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'تنظیمات' })).toBeVisible();

  // An address that would run a script must not be opened. The customer is told so, and the
  // message stays.
  await push({ externalUrl: 'javascript:alert(1)' });
  await answer();
  await expect(page.getByText('لینک باز نشد')).toBeVisible();
  await expect(sheet).toBeVisible();

  await push({});
  await expect(sheet).toBeVisible();
  // Once the app asks for the password again, the message must no longer be shown to whoever holds
  // the phone.
  await leaveFor(page, 500);
  await expect(passwordField(page)).toBeVisible();
  await expect(sheet).toHaveCount(0);
});
