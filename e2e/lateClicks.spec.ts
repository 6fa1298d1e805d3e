import type { Page, Route } from '@playwright/test';
import { PEOPLE } from '../bank/seed/people';
import type { Bank } from '../bank/serve';
import { centreOf, tapTwice } from './fields';
import { fillGiftCardTransfer } from './moneytransfer/choose';
import { openApp, signIn, tapNotification } from './signedIn';
import { expect, galleryTest, STILL, test } from './test';

/**
 * A finger that stays on the screen until `lift` is called. The browser's click comes a moment later, and `lift` waits
 * for it.
 */
const fingerOn = async (page: Page) => {
  const hand = await page.context().newCDPSession(page);
  return {
    press: (point: { x: number; y: number }) =>
      hand.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [point] }),
    lift: async () => {
      await page.evaluate(() => {
        document.title = 'touched';
        addEventListener('click', () => setTimeout(() => (document.title = 'clicked')), { capture: true, once: true });
      });
      await hand.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
      await expect(page).toHaveTitle('clicked');
    },
  };
};

test('a finger that opens or closes the popup of a card presses nothing else', async ({ page, bank }) => {
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
  const popup = page.getByRole('dialog', { name: 'جزئیات کارت' });
  const card = await centreOf(page.getByRole('button', { name: /کارت اصلی/ }));
  const otherTab = await centreOf(page.getByRole('tab', { name: 'انتقال وجه' }));
  const finger = await fingerOn(page);

  await finger.press(card);
  await expect(popup.getByRole('button', { name: 'برداشت از این کارت' })).toBeVisible();
  await finger.lift();
  await expect(popup).toBeVisible();

  await finger.press(otherTab);
  await finger.lift();
  await expect(popup).toBeHidden();
  await expect(page.getByRole('tab', { name: 'تاورو' })).toHaveAttribute('aria-selected', 'true');
});

/** Opens the form whose button leads to the final check, where the button that pays lies at the same place. */
const fillPurchase = async (page: Page, bank: Bank) => {
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
  await page.getByRole('tab', { name: 'سرویس‌ها' }).click();
  await page.getByRole('button', { name: /^سرویس پیامک/ }).click();
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'ادامه' }).click();
  await page.getByTestId('deposit').click();
  await page.getByRole('dialog').getByText('سپرده کوتاه‌مدت').first().click();
  const goOn = page.getByRole('button', { name: 'خرید بسته و ادامه' });
  await goOn.click({ trial: true });
  return { goOn, pay: page.getByRole('button', { name: 'تایید و پرداخت' }), place: await centreOf(goOn) };
};

test('an impatient second tap does not pay on the page that has just opened', async ({ page, bank }) => {
  const { goOn, pay, place } = await fillPurchase(page, bank);
  for (const pause of [320, 340, 450, 600, 900]) {
    await goOn.click({ trial: true });
    await tapTwice(page, place, pause);
    await expect(pay).toBeVisible();
    expect(bank.steer.requestsTo('POST /tesmo/purchase')).toEqual([]);
    await page.goBack();
  }
  await goOn.click();
  await pay.click();
  await expect.poll(() => bank.steer.requestsTo('POST /tesmo/purchase').length).toBe(1);
});

test('who has chosen a deposit goes on at once, and two quick presses on the arrow lead two pages back', async ({
  page,
  bank,
}) => {
  const { pay, place } = await fillPurchase(page, bank);
  await page.getByTestId('deposit').click();
  await page.getByRole('dialog').getByText('سپرده کوتاه‌مدت').first().tap();
  await page.waitForTimeout(500);
  await page.touchscreen.tap(place.x, place.y);

  await pay.click({ trial: true });
  const arrow = await centreOf(page.getByRole('button', { name: 'بازگشت', exact: true }).last());
  await page.touchscreen.tap(arrow.x, arrow.y);
  await page.waitForTimeout(250);
  await page.touchscreen.tap(arrow.x, arrow.y);
  await expect(page.getByRole('tab', { name: 'سرویس‌ها' })).toBeVisible();
});

test('the second tap on the button that pays does not take the receipt away', async ({ page, bank }) => {
  await fillGiftCardTransfer(page, bank);
  const pay = page.getByRole('button', { name: 'تأیید نهایی و انتقال' });
  await pay.click({ trial: true });
  await tapTwice(page, await centreOf(pay), 900);
  await page.getByRole('button', { name: 'بازگشت به خانه' }).click();
  await expect(page.getByRole('tab', { name: 'تاورو' })).toBeVisible();
});

test.describe('with a clock that stands still', () => {
  test.use(STILL);

  test('a finger that rests does not pay, if the button could not be pressed yet when it came down', async ({
    page,
    bank,
  }) => {
    const { pay, place } = await fillPurchase(page, bank);
    const finger = await fingerOn(page);
    await page.clock.install();
    await page.clock.pauseAt(Date.now() + 1000);
    await page.touchscreen.tap(place.x, place.y);
    await page.clock.runFor(700);
    await expect(pay).toBeVisible();
    await finger.press(place);
    await page.clock.runFor(1000);
    await page.clock.resume();
    await finger.lift();
    await page.waitForTimeout(1500);
    expect(bank.steer.requestsTo('POST /tesmo/purchase')).toEqual([]);
  });

  test('an impatient second tap on a bill does not pay it in the menu that has just opened', async ({ page, bank }) => {
    await openApp(page);
    await signIn(page, bank, PEOPLE.sara);
    await expect(page.getByRole('tab', { name: 'پرداخت' })).toBeVisible();
    await tapNotification(page, { internalPage: 'billDirectDebit' });
    const pay = page.getByRole('button', { name: 'پرداخت لحظه‌ای' });
    const bill = page.getByRole('button', { name: /گاز کارگاه/ });
    await bill.click();
    await pay.click({ trial: true });
    const { x, y } = await centreOf(pay);
    await page.goBack();
    await bill.click({ trial: true });

    await page.clock.install();
    await page.clock.pauseAt(Date.now() + 1000);
    await page.touchscreen.tap(x, y);
    await page.clock.runFor(600);
    await page.touchscreen.tap(x, y);
    await page.clock.runFor(300);
    await expect(pay).toBeVisible();
  });
});

galleryTest('a finger that rests on the wait of a refused payment does not pay again', async ({ page }) => {
  const payments: Route[] = [];
  await page.route('**/api/sms/otp/*', (route) => route.fulfill({ json: { otpIsRequired: false } }));
  await page.route('**/api/transfer/paya', (route) => void payments.push(route));
  await page.goto('/#PaymentSheets/from a sheet');
  const button = page.getByRole('button', { name: 'تایید و انتقال' });
  await button.click();
  const place = await centreOf(button);
  await expect.poll(() => payments.length).toBe(1);

  const finger = await fingerOn(page);
  await finger.press(place);
  await payments[0]?.fulfill({ status: 400, json: { code: 'NO', title: 'خطا', message: 'رد شد.' } });
  await expect(page.getByText('رد شد.')).toBeVisible();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await finger.lift();
  // The button reacts only after a moment without further presses.
  await page.waitForTimeout(500);
  expect(payments).toHaveLength(1);
});

galleryTest.describe('with a clock that stands still', () => {
  galleryTest.use(STILL);
  galleryTest('the second tap beside a dialog does not press what lay beneath it', async ({ page }) => {
    await page.clock.install();
    await page.goto('/#Modal/blurred');
    const button = page.getByRole('button', { name: 'جزئیات' });
    const dialog = page.getByRole('dialog');
    const place = await centreOf(button);
    await button.click();
    await expect(dialog).toBeVisible();
    await page.clock.pauseAt(Date.now() + 10_000);

    await page.touchscreen.tap(place.x, place.y);
    await expect(dialog).toHaveCount(0);
    await page.touchscreen.tap(place.x, place.y);
    await page.clock.runFor(1000);
    await expect(dialog).toHaveCount(0);

    await page.touchscreen.tap(place.x, place.y);
    await page.clock.runFor(1000);
    await expect(dialog).toBeVisible();
  });
});
