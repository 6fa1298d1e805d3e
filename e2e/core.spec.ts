import type { Page } from '@playwright/test';
import { devicesOf } from '../bank/books/devices';
import { PASSWORD, PEOPLE } from '../bank/seed/people';
import type { Bank } from '../bank/serve';
import { Phone } from '../bank/testing/phone';
import type { Core } from '../gallery/core.types';
import { expect, galleryTest, test } from './test';

declare const window: { core: Core };

const { nationalCode, phoneNumber } = PEOPLE.sara;

const signIn = async (page: Page, bank: Bank) => {
  await new Phone(bank, PEOPLE.sara).send('POST', '/auth/sendOtp', { nationalCode });
  const otpCode = await bank.steer.code(phoneNumber);
  await page.evaluate((customer) => window.core.signIn(customer), { nationalCode, otpCode, password: PASSWORD });
};

const getDeposits = (page: Page) => page.evaluate(() => window.core.call('get', '/deposits'));
const told = (page: Page) => page.evaluate(() => window.core.told);

galleryTest.describe('a customer who has signed in', () => {
  galleryTest.beforeEach(async ({ page, bank }) => {
    await page.exposeFunction('readSms', () => bank.steer.code(phoneNumber));
    await page.goto('/');
    await page.evaluate(() => window.core.start());
    await signIn(page, bank);
  });

  galleryTest('is known by the key of the device, also after the page was loaded anew', async ({ page, bank }) => {
    await page.reload();
    await page.evaluate(async (password) => {
      await window.core.start();
      await window.core.logIn(password);
    }, PASSWORD);
    expect(await getDeposits(page)).toBe('done');

    const signed = bank.steer
      .requestsTo('POST /auth/login')
      .map(({ status, headers }) => [status, Boolean(headers.signature)]);
    expect(signed).toEqual([
      [200, true],
      [200, true],
    ]);
    expect(bank.steer.requestsTo('POST /devices/register')).toHaveLength(1);
  });

  galleryTest('keeps the keys although the browser has closed its database without an event', async ({ page }) => {
    await page.evaluate(() => {
      const { prototype } = IDBDatabase;
      const open = prototype.transaction;
      prototype.transaction = function (...request) {
        prototype.transaction = open;
        this.close();
        return open.apply(this, request);
      };
    });
    expect(await page.evaluate((code) => window.core.hasKeys(code), nationalCode)).toBe(true);
  });

  galleryTest('leaves nothing secret where everybody can read it', async ({ page, bank }) => {
    await getDeposits(page);
    const token = bank.steer.requestsTo('GET /deposits')[0]?.headers.authorization?.split(' ')[1];
    const kept = await page.evaluate(() => JSON.stringify({ ...localStorage, ...sessionStorage }));
    expect(kept).toContain('accessToken');
    for (const secret of [token, nationalCode, PASSWORD]) expect(kept).not.toContain(secret);
  });

  galleryTest('confirms an order with the code from the SMS', async ({ page, bank }) => {
    const order = () => window.core.call('put', '/preference/BIOMETRIC_AUTH_ON_TRX', { value: 'true' });
    expect(await page.evaluate(order)).toBe('done');
    expect(bank.steer.requestsTo('PUT /preference/:key').map(({ status, body }) => [status, body.value])).toEqual([
      [200, 'true'],
    ]);
  });

  galleryTest('gets every answer though the token has run out, for one new token', async ({ page, bank }) => {
    bank.steer.expire(nationalCode);
    const answers = await page.evaluate(() =>
      Promise.all(Array.from({ length: 10 }, () => window.core.call('get', '/deposits'))),
    );
    expect(new Set(answers)).toEqual(new Set(['done']));
    const renewals = bank.steer.requestsTo('POST /auth/token').filter(({ body }) => body.grantType === 'refresh_token');
    expect(renewals).toHaveLength(1);
  });

  galleryTest('is told when the bank ends the session, and can sign in again', async ({ page, bank }) => {
    bank.steer.expire(nationalCode, { refreshTokens: true });
    expect(await getDeposits(page)).not.toBe('done');
    expect((await told(page)).at(-1)).toBe('دسترسی غیرمجاز!');
    await signIn(page, bank);
    expect(await getDeposits(page)).toBe('done');
  });

  galleryTest('is forgotten by a device that the bank refuses', async ({ page, bank }) => {
    devicesOf(bank.steer.customer(nationalCode)).length = 0;
    expect(await getDeposits(page)).not.toBe('done');
    await expect.poll(() => told(page)).toEqual(['دستگاه ناشناس']);
    await expect.poll(() => page.evaluate((code) => window.core.hasKeys(code), nationalCode)).toBe(false);
    expect(await page.evaluate(() => Object.keys(localStorage).filter((key) => key.startsWith('@CONFIG')))).toEqual([]);
  });
});

test('customers get no practice phone', async ({ page }) => {
  const hasPhone = () => page.evaluate(() => 'device' in window);
  await page.goto('/');
  await expect.poll(hasPhone).toBe(true);

  let changed = false;
  await page.route('**/*.js', async (route) => {
    const script = await (await route.fetch()).text();
    changed ||= script.includes('ENV:"DEVELOPMENT"');
    await route.fulfill({
      contentType: 'text/javascript',
      body: script.replace('ENV:"DEVELOPMENT"', 'ENV:"PRODUCTION"'),
    });
  });
  await page.reload();
  await expect(page.getByRole('button', { name: 'ورود به تاورو' })).toBeVisible();
  expect([changed, await hasPhone()]).toEqual([true, false]);
});
