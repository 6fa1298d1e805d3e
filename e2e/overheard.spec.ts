/*
 * Checks what may get past the password and when: keys, texts on the page, answers of the bank and
 * messages. Before each test a customer is signed in and the phone's prompt is set to `cancel`, so
 * the tests open the lock with the password. `leaveFor` with 200 puts the lock over an app that
 * goes on beneath it, while 500 stands for a long absence. `block` leaves a request waiting at the
 * bank, and `deliver` lets its answer in at the moment a test chooses.
 */
import type { Page } from '@playwright/test';
import { DEPOSITS } from '../bank/seed/depositaccounts';
import { PASSWORD, PEOPLE } from '../bank/seed/people';
import type { Bank } from '../bank/serve';
import type { Controls } from '../src/platform/practicephone/types';
import { homeHasAsked, leaveFor, openApp, passwordField, signIn, tapNotification } from './signedIn';
import { expect, STILL, test } from './test';

declare const window: { device: Controls };

const { parisa } = PEOPLE;
const BLOCKING = 'PATCH /deposits/modify-block-state';
const BLOCKED = '250٬000 ریال با موفقیت در حساب شما مسدود شد.';

test.use(STILL);

test.beforeEach(async ({ page, bank }) => {
  await openApp(page);
  await signIn(page, bank, parisa);
  await homeHasAsked(bank);
  await page.evaluate(() => void (window.device.prompt = 'cancel'));
});

const enterPassword = async (page: Page) => {
  await passwordField(page).fill(PASSWORD);
  await passwordField(page).press('Enter');
  // Once the field is gone, the callers may look at what the lock had covered.
  await expect(passwordField(page)).toHaveCount(0);
};

const tap = (page: Page, internalPage: string) => tapNotification(page, { internalPage });

/** Asks the bank to block an amount. The answer comes only when the journey releases it. */
const block = async (page: Page, bank: Bank) => {
  await page.getByRole('tab', { name: 'کارت و سپرده' }).click();
  await page.getByRole('button', { name: DEPOSITS.free }).click();
  await page.getByRole('button', { name: 'مسدودی مبلغ' }).click();
  await page.getByRole('textbox', { name: 'مبلغ مسدودی را وارد نمایید' }).fill('250000');
  // The hold has to be in place before the code is filled in, because that sends the request.
  const answer = bank.steer.hold(BLOCKING);
  await page.getByRole('dialog', { name: 'مبلغ مسدودی' }).getByRole('button', { name: 'تایید' }).click();
  await expect(page.getByLabel('کد تایید').last()).toBeEditable();
  await page.getByRole('textbox', { name: 'کد تایید' }).fill(await bank.steer.code(parisa.phoneNumber));
  // The caller gets control with the request at the bank and the answer still held, so it can
  // leave the app in between.
  await answer.arrived;
  return answer;
};

/** Releases the answer, and waits until the app has handled it. */
const deliver = async (page: Page, answer: { release: () => void }) => {
  // Waiting has to begin before the release, or the response could pass unnoticed.
  const answered = page.waitForResponse('**/deposits/modify-block-state');
  answer.release();
  await answered;
  // The response reaches the browser before the app has acted on it. Some tests expect that
  // nothing appears, and that cannot be waited for, hence a fixed pause.
  await page.waitForTimeout(500);
};

/**
 * Takes the focus back every 50 ms, and asks for the password one second after a message, which
 * leaves time for the lock to come up first.
 */
const GRASPING = `<h1>Page</h1><input><script>
  setInterval(() => {
    window.focus();
    document.querySelector('input').focus();
  }, 50);
  onmessage = () => setTimeout(() => prompt('password?'), 1000);
</script>`;

/** Opens a stranger's page, as a notification does, and returns its heading. */
const openStranger = async (page: Page) => {
  await page.route('https://stranger.example/**', (route) =>
    route.fulfill({ contentType: 'text/html', body: GRASPING }),
  );
  await tapNotification(page, { internalUrl: 'https://stranger.example/' });
  const heading = page.frameLocator('iframe').getByRole('heading');
  await expect(heading).toHaveText('Page');
  return heading;
};

test('a web page beneath the lock hears no key of the password, and asks for nothing in front of it', async ({
  page,
}) => {
  const asked: string[] = [];
  // With a listener in place Playwright no longer dismisses dialogs itself, and the page would
  // stand still until this does.
  page.on('dialog', (dialog) => {
    asked.push(dialog.message());
    void dialog.dismiss();
  });
  const heading = await openStranger(page);
  await page.evaluate(() => document.querySelector('iframe')?.contentWindow?.postMessage('ask', '*'));

  await leaveFor(page, 200);
  await passwordField(page).click();
  // At 120 ms a key, the page beneath has time for two tries at the focus between keys. The full
  // value in the field shows that no key went astray.
  await page.keyboard.type(PASSWORD, { delay: 120 });
  await expect(passwordField(page)).toHaveValue(PASSWORD);
  expect(asked).toEqual([]);
  await enterPassword(page);
  await expect(heading).toHaveText('Page');
});

test('a web page beneath another page hears no key either, and is there again after Back', async ({ page }) => {
  const heading = await openStranger(page);
  await tap(page, 'resetPassword');
  const field = page.getByLabel('کلمه عبور جدید');
  await field.click();
  await page.keyboard.type(PASSWORD, { delay: 120 });
  await expect(field).toHaveValue(PASSWORD);
  await page.goBack();
  await page.getByRole('button', { name: 'تایید' }).click();
  await expect(heading).toHaveText('Page');
});

test('what lies beneath the lock is on no print and in no selection', async ({ page }) => {
  // `innerText` gives only rendered text, so anything that was merely covered by the lock would
  // still show up here.
  const seen = () => page.evaluate(() => document.body.innerText);
  const before = await seen();
  expect(before).toContain(DEPOSITS.free);
  await leaveFor(page, 200);
  await expect(passwordField(page)).toBeVisible();
  // Line breaks and runs of spaces count as one space. The label and the prompt of the password
  // field are all that may remain.
  expect((await seen()).replace(/\s+/g, ' ').trim()).toBe('کلمه عبور کلمه عبور را وارد کنید.');
  await enterPassword(page);
  expect(await seen()).toBe(before);
});

test('an answer that comes beneath the lock is told after the password', async ({ page, bank }) => {
  const answer = await block(page, bank);
  await leaveFor(page, 200);
  await deliver(page, answer);
  expect(await page.getByText(BLOCKED).count()).toBe(0);
  await enterPassword(page);
  await expect(page.getByText(BLOCKED)).toBeVisible();
});

test('an answer that comes after a long absence is not told to whoever is at the password', async ({ page, bank }) => {
  const answer = await block(page, bank);
  await leaveFor(page, 500);
  await expect(passwordField(page)).toBeVisible();
  await deliver(page, answer);
  expect(await page.getByText(BLOCKED).count()).toBe(0);
});

test('a token that was refused after a long absence brings no code and no code sheet over the password', async ({
  page,
  bank,
}) => {
  // The refusal is meant for the same request that `block` holds. The one request for a code
  // counted below is the one that `block` caused; a renewed attempt would make it two.
  bank.steer.next(BLOCKING, 401);
  const answer = await block(page, bank);
  await leaveFor(page, 500);
  await expect(passwordField(page)).toBeVisible();
  await deliver(page, answer);
  expect(bank.steer.requestsTo('POST /sms/otp/:type')).toHaveLength(1);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a message that comes after a long absence is read only after the password', async ({ page }) => {
  await leaveFor(page, 500);
  await expect(passwordField(page)).toBeVisible();
  await page.evaluate(() => window.device.push({ title: 'واریز به حساب', data: { internalPage: 'settings' } }));
  await page.waitForTimeout(300);
  expect(await page.getByText('واریز به حساب').count()).toBe(0);
  await enterPassword(page);
  await page.getByText('واریز به حساب').click();
  await expect(page.getByRole('heading', { name: 'تنظیمات' })).toBeVisible();
});

test('a sign-out in one tab of the browser ends the session in the others', async ({ page, context }) => {
  const other = await context.newPage();
  await openApp(other);
  await expect(passwordField(other)).toBeVisible();
  await enterPassword(other);
  await tap(other, 'settings');
  await other.getByRole('button', { name: 'خروج از تاورو' }).click();
  await other.getByRole('button', { name: 'خروج از برنامه' }).click();
  await expect(other.getByTestId('nationalCode')).toBeVisible();
  // Nothing is pressed in this tab. It has to notice the sign-out in the other one, with which it
  // shares the browser context.
  await expect(page.getByTestId('nationalCode')).toBeVisible();
  await expect(page.getByRole('tab', { includeHidden: true })).toHaveCount(0);
});

test('the form for another password leaves with its page, and Back asks before it does', async ({ page }) => {
  const code = page.getByLabel('کد پیامک ارسالی');
  await tap(page, 'resetPassword');
  await expect(code).toBeVisible();
  await tap(page, 'cheque');
  await expect(page.getByRole('heading', { name: 'سامانه صیاد' })).toBeVisible();
  // Hidden is enough here, because Back must bring the form up again. Once leaving is confirmed,
  // it has to be gone altogether.
  await expect(code).toBeHidden();

  await page.goBack();
  await expect(code).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: 'انصراف' }).click();
  // The dialog closes a moment after the press, and handles Back until then.
  await expect(page.getByRole('button', { name: 'انصراف' })).toHaveCount(0);
  await page.goBack();
  await page.getByRole('button', { name: 'تایید' }).click();
  await expect(code).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'تاورو' })).toBeVisible();
});

test('a password that was typed before an absence isn’t brought back by “undo” and “redo”', async ({ page }) => {
  await leaveFor(page, 200);
  await passwordField(page).click();
  await page.keyboard.type(PASSWORD);
  await leaveFor(page, 200);
  await passwordField(page).click();
  // Three steps back and two forward, with a look after each, since the browser's own history of
  // the field might bring the password back at any of them.
  for (const key of ['z', 'z', 'z', 'Shift+z', 'Shift+z']) {
    await page.keyboard.press(`Control+${key}`);
    await expect(passwordField(page)).toHaveValue('');
  }
});

test('a new password that was typed before a long absence is gone from its sheet', async ({ page }) => {
  await leaveFor(page, 500);
  await page.getByRole('button', { name: 'فراموشی کلمه عبور' }).click();
  for (const name of ['کلمه عبور جدید', 'تکرار کلمه عبور']) await page.getByLabel(name).fill('Tavoro!5678');
  // The sheet was opened at the password, so nobody is signed in during this absence. The sheet
  // stays, but both fields have to be empty.
  await leaveFor(page, 86_400);
  for (const name of ['کلمه عبور جدید', 'تکرار کلمه عبور']) await expect(page.getByLabel(name)).toHaveValue('');
});
