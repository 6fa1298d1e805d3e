import type { Page } from '@playwright/test';
import { newPassword } from '../../bank/books/customers';
import { devicesOf } from '../../bank/books/devices';
import { PASSWORD, PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import type { Controls } from '../../src/platform/practicephone/types';
import { homeHasAsked, identify, leaveFor, openApp, passwordField, remembered, signIn } from '../signedIn';
import { expect, test } from '../test';

declare const window: { device: Controls };

const { sara, reza, omid } = PEOPLE;

const home = (page: Page) => page.getByRole('tab', { name: 'تاورو' });
const submit = (page: Page) => page.getByTestId('submit').last();
const finger = (page: Page) => page.getByRole('button', { name: 'ورود با اثر انگشت یا چهره' });
const prompt = (page: Page) => page.getByRole('heading', { name: 'احراز هویت توسط اثر انگشت' });
const answer = (page: Page, name: string) => page.getByRole('button', { name }).click();

const logins = (bank: Bank) =>
  bank.steer.requestsTo('POST /auth/login').map(({ status, body }) => [status, body.password]);

const noAccess = (page: Page) => page.getByText('دسترسی غیرمجاز!');

const KEYS = ['key pair', 'public key', 'tag', 'guarded tag'];

const choose = async (page: Page, password: string) => {
  await passwordField(page).fill(password);
  await page.getByLabel('تکرار کلمه عبور').fill(password);
  await page.getByLabel('تکرار کلمه عبور').press('Enter');
};

/** From now on the biometric prompt answers by itself, with this choice. */
const decide = (page: Page, choice: Controls['prompt']) =>
  page.evaluate((value) => void (window.device.prompt = value), choice);

test.beforeEach(({ page }) => openApp(page));

test('a known customer gets in with the right password, sent once however hasty the fingers', async ({
  page,
  bank,
}) => {
  await identify(page, bank, sara);
  await passwordField(page).fill('tavoro123');
  await submit(page).click();
  await expect(page.getByText('کلمه عبور نادرست است')).toBeVisible();
  await expect(passwordField(page)).toHaveValue('tavoro123');

  await passwordField(page).fill('tavoro۱۲۳۴');
  const login = bank.steer.hold('POST /auth/login');
  await passwordField(page).press('Enter');
  await login.arrived;
  await passwordField(page).press('Enter');
  await page.goBack();
  login.release();
  await expect(home(page)).toBeVisible();
  expect(await page.getByText('کلمه عبور نادرست است').count()).toBe(0);
  expect(logins(bank)).toEqual([
    [400, 'tavoro123'],
    [200, PASSWORD],
  ]);
});

test('a sign-in that ends late spoils nothing for somebody who has signed in on another tab meanwhile', async ({
  page,
  context,
  bank,
}) => {
  bank.steer.customer(omid.nationalCode).password = newPassword('omid 12345');
  const other = await context.newPage();
  await openApp(other);
  await expect(other.getByTestId('nationalCode')).toBeVisible();
  await identify(page, bank, sara);
  const login = bank.steer.hold('POST /auth/login');
  await passwordField(page).fill(PASSWORD);
  await passwordField(page).press('Enter');
  await login.arrived;
  await signIn(other, bank, omid, 'omid 12345');
  await expect(home(other)).toBeVisible();

  login.release();
  await expect(page.getByTestId('nationalCode')).toBeVisible();
  await expect(home(page)).toHaveCount(0);
  await other.getByRole('tab', { name: 'کارت و سپرده' }).click();
  await expect(other.getByText('سپرده‌ای برای نمایش وجود ندارد.').filter({ visible: true })).toBeVisible();
});

test('a password is not asked for once somebody else signs in on another tab: it would be set as theirs', async ({
  page,
  context,
  bank,
}) => {
  const other = await context.newPage();
  await openApp(other);
  await expect(other.getByTestId('nationalCode')).toBeVisible();
  await identify(page, bank, sara);
  await expect(passwordField(page)).toBeVisible();
  await identify(other, bank, reza);
  await expect(page.getByText('لطفا دوباره وارد شوید')).toBeVisible();
  await expect(passwordField(page)).toHaveCount(0);

  await choose(other, 'long enough 1');
  await expect(home(other)).toBeVisible();
  expect(logins(bank)).toEqual([[200, 'long enough 1']]);
});

test('the first password can be chosen after a call, but needs a new code when the app is opened anew or much later', async ({
  page,
  bank,
}) => {
  await identify(page, bank, reza);
  const repeated = page.getByLabel('تکرار کلمه عبور');
  await expect(repeated).toBeVisible();
  await leaveFor(page, 180);
  await expect(repeated).toBeVisible();
  await page.reload();
  await expect(page.getByTestId('nationalCode')).toBeVisible();
  await expect(passwordField(page)).toHaveCount(0);

  await identify(page, bank, reza);
  await expect(repeated).toBeVisible();
  await leaveFor(page, 600);
  await expect(page.getByTestId('nationalCode')).toBeVisible();
});

test('a customer without a password sets one that is strong enough, typed twice the same', async ({ page, bank }) => {
  await identify(page, bank, reza);
  const repeated = page.getByLabel('تکرار کلمه عبور');
  await passwordField(page).fill('short1');
  await repeated.fill('short1');
  await submit(page).click();
  await expect(page.getByText('رمز شما با الگوی ذکر شده مطابقت ندارد.')).toBeVisible();

  await passwordField(page).fill('long enough 1');
  await submit(page).click();
  await expect(page.getByText('عدم تطابق کلمه عبور')).toBeVisible();
  await repeated.fill('long enough 1');
  await expect(page.getByText('عدم تطابق کلمه عبور')).toHaveCount(0);
  await repeated.press('Enter');
  await expect(home(page)).toBeVisible();
  expect(logins(bank)).toEqual([[200, 'long enough 1']]);
});

test('a customer whose first password was set by a login without an answer finds the way to another', async ({
  page,
  bank,
}) => {
  await identify(page, bank, reza);
  bank.steer.cutOff('POST /auth/login');
  await choose(page, 'long enough 1');
  await expect(page.getByText('مشکل در برقراری ارتباط با سرور')).toBeVisible();
  await choose(page, 'long enough 2');
  await expect(page.getByText('کلمه عبور نادرست است')).toBeVisible();
  await expect(page.getByRole('button', { name: 'فراموشی کلمه عبور' })).toBeVisible();
});

test.describe('a customer who has signed in on this phone', () => {
  test.beforeEach(async ({ page, bank }) => {
    await signIn(page, bank, sara);
    await expect(home(page)).toBeVisible();
    await expect.poll(() => remembered(page)).toEqual(['tokens', ...KEYS, 'password']);
    await homeHasAsked(bank);
  });

  test('gets in again with a finger', async ({ page, bank }) => {
    await page.reload();
    await expect(prompt(page)).toBeVisible();
    await answer(page, 'مایلم با رمز عبور وارد شوم');
    await finger(page).click();
    await expect(page.getByText('نیاز به حسگرزیستی')).toHaveCount(0);
    await answer(page, 'تایید هویت');
    await expect(home(page)).toBeVisible();
    expect(logins(bank)).toHaveLength(2);
  });

  test('sets another password with the code from an SMS when the old one is forgotten', async ({ page, bank }) => {
    await decide(page, 'cancel');
    await page.reload();
    await passwordField(page).fill('perhaps');
    await answer(page, 'نمایش کلمه عبور');
    await answer(page, 'فراموشی کلمه عبور');
    await answer(page, 'ارسال کد');
    await expect(page.getByRole('timer')).toBeVisible();
    await page.getByLabel('کد پیامک ارسالی').fill('0000');
    await page.getByLabel('کلمه عبور جدید').fill('tavoro۵۶۷۸');
    await page.getByLabel('تکرار کلمه عبور').fill('tavoro567');
    await answer(page, 'ذخیره');
    await expect(page.getByText('رمزها مطابقت ندارد.')).toBeVisible();

    await page.getByLabel('تکرار کلمه عبور').fill('tavoro5678');
    await answer(page, 'ذخیره');
    await expect
      .poll(() => bank.steer.requestsTo('POST /auth/password/reset').map(({ status }) => status))
      .toEqual([400]);

    // If the customer decides not to leave, everything is as it was.
    await page.getByTestId('modal-close-button').click();
    await answer(page, 'انصراف');
    await page.getByLabel('کد پیامک ارسالی').fill(await bank.steer.code(sara.phoneNumber));
    const saving = bank.steer.hold('POST /auth/password/reset');
    await answer(page, 'ذخیره');
    await saving.arrived;
    // What has been sent can't be cancelled.
    await expect(page.getByTestId('modal-close-button')).toBeDisabled();
    saving.release();
    await expect(page.getByText('رمز جدید با موفقیت ثبت شد.')).toBeVisible();
    await expect(page.getByLabel('کد پیامک ارسالی')).toHaveCount(0);
    await expect(passwordField(page)).toHaveValue('tavoro5678');
    await expect(passwordField(page)).toHaveAttribute('type', 'password');
    expect(logins(bank)).toHaveLength(1);
    expect(await remembered(page)).toEqual(['tokens', ...KEYS]);

    await submit(page).click();
    await expect(home(page)).toBeVisible();
  });

  test('finds the way in without password or session', async ({ page, bank }) => {
    bank.steer.expire(sara.nationalCode, { refreshTokens: true });
    await decide(page, 'cancel');
    await page.reload();
    await answer(page, 'فراموشی کلمه عبور');
    await answer(page, 'ارسال کد');
    await expect(noAccess(page)).toBeVisible();
    await expect(page.getByLabel('کد پیامک ارسالی')).toHaveCount(0);
    await signIn(page, bank, sara);
    await expect(home(page)).toBeVisible();
  });

  test('learns that another password may be set when the answer was lost, and the old one is kept no longer', async ({
    page,
    bank,
  }) => {
    await decide(page, 'cancel');
    await page.reload();
    await answer(page, 'فراموشی کلمه عبور');
    await answer(page, 'ارسال کد');
    await page.getByLabel('کد پیامک ارسالی').fill(await bank.steer.code(sara.phoneNumber));
    await page.getByLabel('کلمه عبور جدید').fill('tavoro5678');
    await page.getByLabel('تکرار کلمه عبور').fill('tavoro5678');
    bank.steer.cutOff('POST /auth/password/reset');
    await answer(page, 'ذخیره');
    await expect(page.getByText('ممکن است کلمه عبور جدید ثبت شده باشد.')).toBeVisible();
    await expect.poll(() => remembered(page)).toEqual(['tokens', ...KEYS]);
  });

  test('types a password that was changed elsewhere once, and then uses the finger again', async ({ page, bank }) => {
    bank.steer.customer(sara.nationalCode).password = newPassword('changed 1');
    await decide(page, 'accept');
    await page.reload();
    await expect(page.getByText('کلمه عبور نادرست است')).toBeVisible();
    await expect(passwordField(page)).toHaveValue('');
    await expect(finger(page)).toHaveCount(0);

    await passwordField(page).fill('changed 1');
    await passwordField(page).press('Enter');
    await expect(home(page)).toBeVisible();
    // Home doesn't wait until the password is in the keychain.
    await expect.poll(() => remembered(page)).toContain('password');
    await page.reload();
    await expect(home(page)).toBeVisible();
    expect(logins(bank).map(([status]) => status)).toEqual([200, 400, 200, 200]);
  });

  test('goes on where the app was left, after the password', async ({ page, bank }) => {
    await decide(page, 'cancel');
    const transfer = page.getByRole('tab', { name: 'انتقال وجه', includeHidden: true });
    await transfer.click();
    await leaveFor(page, 180);
    await expect(finger(page)).toBeVisible();
    await expect(page.getByRole('tab')).toHaveCount(0);
    await page.goBack();

    await passwordField(page).fill('wrong');
    await passwordField(page).press('Enter');
    await expect(page.getByText('کلمه عبور نادرست است')).toBeVisible();
    await passwordField(page).fill(PASSWORD);
    await submit(page).click();
    await expect(passwordField(page)).toHaveCount(0);
    await expect(transfer).toHaveAttribute('aria-selected', 'true');
    expect(logins(bank).map(([status]) => status)).toEqual([200, 400, 200]);
  });

  test('opens to nobody else what they left, not even to a customer who has signed in on another tab', async ({
    page,
    bank,
  }) => {
    await decide(page, 'cancel');
    await leaveFor(page, 180);
    bank.steer.next('POST /auth/login', 200, { nationalCode: omid.nationalCode, token: { accessToken: 'his' } });
    await passwordField(page).fill(PASSWORD);
    await passwordField(page).press('Enter');
    await expect(page.getByText('خرج خانه')).toHaveCount(0);
    await expect(passwordField(page)).toHaveValue('');
    await expect(page.getByRole('tab')).toHaveCount(0);
  });

  test('leaves nothing to the next customer on the phone', async ({ page, bank }) => {
    bank.steer.customer(omid.nationalCode).password = newPassword('omid 12345');
    await page.reload();
    await expect(prompt(page)).toBeVisible();
    bank.steer.expire(sara.nationalCode, { refreshTokens: true });
    await answer(page, 'تایید هویت');
    await expect(noAccess(page)).toBeVisible();
    expect(await remembered(page)).toEqual(['fresh record', ...KEYS, 'password']);

    await signIn(page, bank, omid, 'omid 12345');
    await expect(home(page)).toBeVisible();
    await expect.poll(async () => (await remembered(page)).filter((name) => name === 'password')).toHaveLength(2);
    await decide(page, 'accept');
    await page.reload();
    await expect(home(page)).toBeVisible();
    expect(logins(bank).slice(-2)).toEqual([
      [200, 'omid 12345'],
      [200, 'omid 12345'],
    ]);
  });

  test('is told when the bank has removed the phone, and begins anew', async ({ page, bank }) => {
    await page.reload();
    await expect(prompt(page)).toBeVisible();
    devicesOf(bank.steer.customer(sara.nationalCode)).length = 0;
    await answer(page, 'تایید هویت');
    await expect(page.getByText('لطفا اپلیکشن خود را بسته و مجددا باز کنید.')).toBeVisible();
    await expect.poll(() => remembered(page)).toEqual(['password']);
    await page.getByTestId('modal-close-button').click();
    await signIn(page, bank, sara);
    await expect(home(page)).toBeVisible();
  });

  test('keeps the key of the phone when refusing to sign, and gets another when it is lost', async ({ page, bank }) => {
    bank.steer.configure({ needBiometricUrls: ['POST-/api/auth/login'] });
    await page.reload();
    await answer(page, 'مایلم با رمز عبور وارد شوم');
    await passwordField(page).fill(PASSWORD);
    await submit(page).click();
    await page.locator('.phone-prompt').getByRole('button').last().click();
    await expect(submit(page)).toBeEnabled();
    expect(bank.steer.requestsTo('POST /devices/register')).toHaveLength(1);
    expect(logins(bank)).toHaveLength(1);

    await decide(page, 'cancel');
    await page.evaluate(
      () =>
        new Promise<void>((done) => {
          const opening = indexedDB.open('tavoro');
          opening.onsuccess = () => {
            const transaction = opening.result.transaction('device', 'readwrite');
            transaction.objectStore('device').delete(IDBKeyRange.bound('keystore/', 'keystore0'));
            transaction.oncomplete = () => done();
          };
        }),
    );
    await submit(page).click();
    await expect(page.getByText('دستگاه فعلی شناسایی نشده است.')).toBeVisible();
    await expect.poll(() => remembered(page)).toEqual(['fresh record', ...KEYS, 'password']);
    await decide(page, 'accept');
    await signIn(page, bank, sara);
    await expect(home(page)).toBeVisible();
    expect(bank.steer.requestsTo('POST /devices/register')).toHaveLength(2);
  });
});
