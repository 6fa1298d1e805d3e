import type { Page } from '@playwright/test';
import { PEOPLE } from '../../bank/seed/people';
import { leaveFor, openApp, signIn } from '../signedIn';
import { expect, test } from '../test';

declare const window: { microphones: MediaStreamTrack[]; recorders: MediaRecorder[] };

const UPLOAD = 'POST /speechToCommand';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const sheet = (page: Page) => page.getByRole('dialog', { name: 'فرمان صوتی شما' });
const isListening = (page: Page) =>
  page.evaluate(() => window.microphones.some((track) => track.readyState === 'live'));

const beginToSpeak = async (page: Page) => {
  await button(page, 'فرمان صوتی').click();
  await expect.poll(() => isListening(page)).toBe(true);
};

const speak = async (page: Page) => {
  await beginToSpeak(page);
  // Waits until the recorder has recorded some sound.
  await page.evaluate(async () => {
    const recorder = window.recorders.at(-1)!;
    await new Promise((resolve) => {
      recorder.addEventListener('dataavailable', ({ data }) => (data.size ? resolve(0) : recorder.requestData()));
      recorder.requestData();
    });
  });
  await button(page, 'انجام عملیات').click();
  await expect(sheet(page)).toBeVisible();
};

test.use({ permissions: ['microphone'] });

test.beforeEach(async ({ page, bank }) => {
  await page.addInitScript(() => {
    Object.assign(window, { microphones: [], recorders: [] });
    const { start } = MediaRecorder.prototype;
    MediaRecorder.prototype.start = function () {
      window.microphones.push(...this.stream.getTracks());
      window.recorders.push(this);
      start.call(this);
    };
  });
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
});

test('recordings reach the bank, whose commands are told, chosen from and followed', async ({ page, bank }) => {
  await speak(page);
  await expect(sheet(page)).toContainText('موجودی همه سپرده‌های شما');
  expect(await isListening(page)).toBe(false);
  await sheet(page).getByRole('button', { name: 'بستن' }).click();

  await speak(page);
  await sheet(page).getByText('مامان').click();
  await expect(page.getByRole('heading', { name: /شارژ/ })).toBeVisible();
  await button(page, 'بازگشت').click();

  const { title, accountNumber } = bank.steer.books.ledger.accountsOf(
    bank.steer.customer(PEOPLE.sara.nationalCode),
  )[1]!;
  bank.steer.next(UPLOAD, 200, {
    action: 'invoice',
    sources: [{ contact: { title: 'دیگری', number: '1' } }, { contact: { title, number: accountNumber } }],
  });
  await speak(page);
  await sheet(page).getByText(title).click();
  await expect(page.getByRole('heading', { name: accountNumber })).toBeVisible();
  await button(page, 'بازگشت').click();

  bank.steer.next(UPLOAD, 200, { action: 'transfer' });
  await speak(page);
  await expect(page.getByRole('tab', { name: 'انتقال', selected: true })).toBeVisible();
});

test('a spoken bill is offered from the spoken deposit, and from any other after turning back', async ({
  page,
  bank,
}) => {
  const [, spoken] = bank.steer.books.ledger.accountsOf(bank.steer.customer(PEOPLE.sara.nationalCode));
  bank.steer.next(UPLOAD, 200, {
    action: 'billPayment',
    sources: [{ contact: { title: spoken!.title, number: spoken!.accountNumber } }],
    destinations: [{ contact: { title: 'آب باغ', number: '1234567890117' } }],
  });
  await speak(page);
  await button(page, 'مرحله بعد').click();
  await expect(button(page, 'تایید و پرداخت')).toBeVisible();
  await expect(page.getByText(spoken!.accountNumber).last()).toBeVisible();

  await button(page, 'بازگشت').click();
  await button(page, 'استعلام قبض').click();
  await button(page, 'مرحله بعد').click();
  await expect(page.getByRole('dialog', { name: 'انتخاب سپرده' })).toBeVisible();
});

test('closing the sheet or leaving the app turns the microphone off, and drops what was said', async ({
  page,
  bank,
}) => {
  await beginToSpeak(page);
  await page.getByTestId('modal-close-button').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await isListening(page)).toBe(false);

  await beginToSpeak(page);
  await leaveFor(page, 5);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(await isListening(page)).toBe(false);
  expect(bank.steer.requestsTo(UPLOAD)).toEqual([]);
});

test('a blocked microphone is told, with the way to allow it', async ({ page }) => {
  await page.evaluate(() => {
    navigator.permissions.query = () => Promise.resolve({ state: 'denied' } as PermissionStatus);
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('', 'NotAllowedError'));
  });
  await button(page, 'فرمان صوتی').click();
  await page
    .getByRole('dialog')
    .filter({ hasText: 'دسترسی به میکروفون' })
    .getByText('تنظیمات', { exact: true })
    .click();
  await expect(page.getByText('دسترسی در مرورگر')).toBeVisible();
});
