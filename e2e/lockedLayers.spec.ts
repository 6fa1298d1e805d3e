/*
 * Locks the app by a long absence while a popup, a code sheet, a question or a file chooser is
 * open, and checks what is left of it after the password. In between, Back, Escape or a late
 * answer may disturb the layer beneath. The bank is steered from the same test: it can demand a
 * code, hold an answer back, and tell which requests really reached it, which the screen alone
 * can't prove.
 */
import type { Page } from '@playwright/test';
import { PASSWORD, PEOPLE } from '../bank/seed/people';
import type { Bank } from '../bank/serve';
import { leaveFor, openApp, passwordField, signIn, tapNotification } from './signedIn';
import { expect, test } from './test';

const { sara } = PEOPLE;

// These journeys run without a touch screen, because on one the focus isn't returned to a field.
test.use({ hasTouch: false, isMobile: false });

const cells = (page: Page) => page.getByLabel('کد تایید', { exact: true });

/** Does something in a deposit's popup for which the bank requires a code. */
const pressFavourite = async (page: Page, bank: Bank) => {
  const { ledger, config } = bank.steer.books;
  const [account] = ledger.accountsOf(bank.steer.customer(sara.nationalCode));
  if (!account) throw new Error('She has no deposit.');
  const paths = {
    ...config.needOtpUrls.android,
    [`/api/deposits/${account.id}/favorite`]: 'UPDATE_PREFERENCE',
  } as const;
  // Both platforms get the same map, so it doesn't matter as which of them the page presents
  // itself. This comes before the app is opened, so it can't start with the old paths.
  bank.steer.configure({ needOtpUrls: { android: paths, ios: paths } });
  await openApp(page);
  await signIn(page, bank, sara);
  await page.getByRole('button', { name: account.title }).click({ button: 'right' });
  await page.getByRole('button', { name: 'منتخب' }).click();
};

const lockFor = async (page: Page, seconds: number) => {
  await leaveFor(page, seconds);
  await page.getByRole('button', { name: 'مایلم با رمز عبور وارد شوم' }).click();
};

const unlock = async (page: Page) => {
  await passwordField(page).fill(PASSWORD);
  await passwordField(page).press('Enter');
  // The lock counts as gone once its field has left the page. Without this wait, the next check or
  // key could still meet the lock.
  await expect(passwordField(page)).toHaveCount(0);
};

test('a code sheet over a dialog waits behind the password as it was left, whatever Back is pressed there', async ({
  page,
  bank,
}) => {
  await pressFavourite(page, bank);
  await cells(page).fill('12');
  await lockFor(page, 200);
  // A lookup by role skips hidden elements, so this says that the popup is out of reach beneath
  // the lock, not that it was removed.
  await expect(page.getByRole('button', { name: 'منتخب' })).toHaveCount(0);
  await page.goBack();
  await unlock(page);

  await expect(cells(page)).toHaveValue('12');
  await expect(cells(page)).toBeFocused();
  // The code has expired meanwhile, and its sheet is on top.
  await page.getByRole('button', { name: 'ارسال دوباره کد تایید' }).click({ trial: true });
  await page.keyboard.press('Escape');
  await expect(cells(page)).toHaveCount(0);
  expect(bank.steer.requestsTo('POST /deposits/:id/favorite')).toHaveLength(0);
});

test('a second Enter after the password does not press the button beneath, which gets the focus back later', async ({
  page,
  bank,
}) => {
  await openApp(page);
  await signIn(page, bank, sara);
  await tapNotification(page, { internalPage: 'settings' });
  await page.getByRole('button', { name: 'خروج از تاورو' }).click();
  const signOut = page.getByRole('button', { name: 'خروج از برنامه' });
  await signOut.focus();
  await lockFor(page, 200);
  await unlock(page);
  // This key comes after the lock has gone but before the focus has returned. Had the button got
  // the focus at once, Enter would sign her out. The next check keeps trying until the focus is
  // there.
  await page.keyboard.press('Enter');
  await expect(signOut).toBeFocused();
  expect(bank.steer.requestsTo('POST /auth/logout')).toHaveLength(0);
});

test('a question of the browser’s own waits beneath the password, also when the computer has slept', async ({
  page,
  bank,
}) => {
  await openApp(page);
  await signIn(page, bank, sara);
  await page.evaluate(() => {
    navigator.permissions.query = () => Promise.resolve({ state: 'denied' } as PermissionStatus);
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotAllowedError'));
  });
  await page.getByRole('button', { name: 'فرمان صوتی' }).click();
  const question = page.getByRole('heading', { name: 'دسترسی به میکروفون' });
  await expect(question).toBeVisible();
  await page.evaluate(() => {
    // The real function is kept first, since a replacement that called Date.now would call itself
    // without end. The page isn't left, so it is the clock alone that tells of 200 seconds gone
    // by.
    const now = Date.now;
    Date.now = () => now() + 200_000;
  });
  await page.getByRole('button', { name: 'مایلم با رمز عبور وارد شوم' }).click();
  await expect(question).toHaveCount(0);
  await unlock(page);
  await page.getByRole('button', { name: 'لغو' }).click();
  await expect(question).toHaveCount(0);
});

test('a picture that was chosen during a long absence is cropped and sent after the password', async ({
  page,
  bank,
}) => {
  await openApp(page);
  await signIn(page, bank, sara);
  await tapNotification(page, { internalPage: 'profile' });
  await page.getByRole('button', { name: 'ویرایش عکس' }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'انتخاب از گالری' }).click();
  const files = await chooser;
  await lockFor(page, 200);
  await files.setFiles('docs/tavoro.png');
  const crop = page.getByRole('dialog', { name: 'ویرایش عکس', includeHidden: true });
  // A missing dialog counts as hidden too, so it must first be shown to exist. includeHidden lets
  // the lookup find it beneath the lock.
  await expect(crop).toBeAttached();
  await expect(crop).toBeHidden();
  await unlock(page);
  await page.getByRole('button', { name: 'انتخاب', exact: true }).click();
  await expect(page.getByRole('button', { name: 'ویرایش عکس' }).locator('img')).toHaveCount(1);
});

test('a code sheet that opens beneath the password takes neither its keyboard nor Back', async ({ page, bank }) => {
  // The answer is held until the password has the focus, so the code sheet opens beneath it. The
  // lock waits for the request to arrive, or it could come before the popup's button had done its
  // work.
  const sms = bank.steer.hold('POST /sms/otp/:type');
  await pressFavourite(page, bank);
  await sms.arrived;
  await lockFor(page, 130);
  await passwordField(page).focus();
  sms.release();
  await expect(cells(page)).toBeAttached();
  await expect(passwordField(page)).toBeFocused();
  await page.goBack();
  await page.keyboard.press('Escape');
  await unlock(page);

  await cells(page).fill(await bank.steer.code(sara.phoneNumber));
  await expect(page.getByText('سپرده‌های منتخب')).toBeVisible();
  expect(bank.steer.requestsTo('POST /deposits/:id/favorite')).toHaveLength(1);
});
