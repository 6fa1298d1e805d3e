import { expect, type Page } from '@playwright/test';
import type { Customer } from '../bank/books/customers';
import { PASSWORD } from '../bank/seed/people';
import type { Bank } from '../bank/serve';
import type { Controls } from '../src/platform/practicephone/types';
import { GREETING_MS } from '../src/shell/splash/greeting';

type Person = Pick<Customer, 'nationalCode' | 'phoneNumber'>;

type Hurried = Window & { endGreeting?: () => void };

/**
 * Runs in the page. `endGreeting` makes the greeting's timer fire at once, or as soon as it is started. Other timers
 * aren't changed.
 */
const watchGreeting = (greetingMs: number) => {
  const page: Hurried = window;
  const setTimer = page.setTimeout.bind(page);
  let isHurried = false;
  let isSet = false;
  page.endGreeting = () => (isHurried = true);
  page.setTimeout = (work, delay, ...rest: unknown[]) => {
    if (isSet || delay !== greetingMs || typeof work === 'string') return setTimer(work, delay, ...rest);
    isSet = true;
    // The replacement is an interval, because the app's clearTimeout can stop that too.
    const end = performance.now() + delay;
    const timer = page.setInterval(() => {
      if (!isHurried && performance.now() < end) return;
      page.clearInterval(timer);
      (work as () => void)();
    }, 10);
    return timer;
  };
};

/** Checks in every frame, because a locator that has waited for a while checks only twice a second. */
const appeared = (page: Page, testId: string) =>
  page.waitForFunction((id) => document.querySelector(`[data-testid="${id}"]`) !== null, testId);

/** Opens the app as somebody who has seen its introduction. */
export const openApp = async (page: Page) => {
  await page.addInitScript(() => {
    // The script runs in frames too, and a sandboxed one has no storage.
    if (window === top) localStorage.setItem('@VIEW_SLIDER _DEVELOPMENT', '{"viewedSlider":true}');
  });
  await page.addInitScript(watchGreeting, GREETING_MS);
  // A journey may delay scripts that the app requests before the page's `load` event, so that event isn't awaited.
  await page.goto('/', { waitUntil: 'domcontentloaded' });
};

/** Signs in as far as the password step, without waiting for the greeting to end. */
export const identify = async (page: Page, bank: Bank, { nationalCode, phoneNumber }: Person) => {
  await page.evaluate(() => void (window as Hurried).endGreeting?.());
  await appeared(page, 'nationalCode');
  await page.getByTestId('nationalCode').fill(nationalCode);
  await page.getByTestId('submit').click();
  await page.getByLabel('کد تایید').fill(await bank.steer.code(phoneNumber));
};

export const passwordField = (page: Page) => page.getByTestId('passwordInput').first();

export const signIn = async (page: Page, bank: Bank, person: Person, password = PASSWORD) => {
  await identify(page, bank, person);
  await appeared(page, 'passwordInput');
  await passwordField(page).fill(password);
  await passwordField(page).press('Enter');
};

const HOME_ASKS_LAST = ['GET /widgets', 'PUT /devices/:id', 'GET /messages/info'] as const;

/**
 * Waits for the requests that Home sends after it has been shown, so that what the journey changes next doesn't affect
 * them.
 */
export const homeHasAsked = (bank: Bank) =>
  expect.poll(() => HOME_ASKS_LAST.filter((route) => !bank.steer.requestsTo(route)[0]?.status)).toEqual([]);

/** Simulates a tap on a notification in the phone's list, which opens a page of the app. */
export const tapNotification = (page: Page, data: Record<string, string>) =>
  page.evaluate(
    (fields) =>
      (window as unknown as { device: Controls }).device.push({ title: 'خبر تازه', data: fields }, { tapped: true }),
    data,
  );

/** Simulates that the customer uses another app for this many seconds. */
export const leaveFor = (page: Page, seconds: number) =>
  page.evaluate((away) => {
    const show = (visibilityState: string) => {
      Object.defineProperty(document, 'visibilityState', { value: visibilityState, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    };
    show('hidden');
    const now = Date.now;
    Date.now = () => now() + away * 1000;
    show('visible');
  }, seconds);

/** What the device stores about its customers: the sign-in record, the request to a branch, and the keychain. */
export const remembered = (page: Page) =>
  page.evaluate(async () => {
    const inDatabase = await new Promise<string[]>((done) => {
      const opening = indexedDB.open('tavoro');
      opening.onsuccess = () => {
        const reading = opening.result.transaction('device').objectStore('device').getAllKeys();
        reading.onsuccess = () => done(reading.result.map(String));
        opening.result.close();
      };
    });
    const NAMES = [
      [/^keystore\//, 'key pair'],
      [/^keychain\/PUBLIC_KEY/, 'public key'],
      [/^keychain\/NO_BIOMETRIC/, 'tag'],
      [/^keychain\/BIOMETRIC/, 'guarded tag'],
      [/^keychain\/\d/, 'password'],
    ] as const;
    const record = localStorage.getItem('@CONFIG_DEVELOPMENT');
    return [
      ...(record ? [record.includes('accessToken') ? 'tokens' : 'fresh record'] : []),
      ...(localStorage.getItem('@AUTH_CONFIG_DEVELOPMENT')?.includes('trackingCode') ? ['branch request'] : []),
      ...NAMES.flatMap(([pattern, name]) => inDatabase.filter((key) => pattern.test(key)).map(() => name)),
    ];
  });
