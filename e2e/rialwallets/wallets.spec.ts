/*
 * Drives the wallet pages as signed-in customers who make, fill, empty, close and deactivate
 * wallets, transfer, sell by QR code and refund. A test signs in through `enter`, reaches a page
 * mostly by a simulated notification tap, and presses what the customer would press. Results are
 * checked on the page and often in the bank's books, which the test reads directly. `bank.steer`
 * holds, fails or cuts off answers, and this must be arranged before the press that sends the
 * request. The expected sums count from fixed opening balances, such as 2,500,000 in the wallet
 * `SARAS`.
 */
import type { Page } from '@playwright/test';
import { codeOfSale, findWallet, idOf, walletsOf } from '../../bank/books/wallets';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { qrPicture } from '../../bank/views/qr';
import { focusField } from '../fields';
import { openApp, signIn, tapNotification } from '../signedIn';
import { expect, test } from '../test';

const { sara, kaveh } = PEOPLE;
const SARAS = '16200000012345';
const SHOP = '16200000054321';
const KAVEHS = '16200000054338';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
/**
 * Reads the books and not the page, so a page that shows a wrong or old balance can't hide a wrong
 * booking. An unknown id gives undefined, which fails the comparison.
 */
const balanceOf = (bank: Bank, id: string) => findWallet(bank.steer.books, id)?.account.balance;
const daily = (bank: Bank) => bank.steer.books.ledger.accountsOf(bank.steer.customer(sara.nationalCode))[0]!;
const asPicture = (text: string) => `data:image/png;base64,${qrPicture(text).data}`;

/**
 * The code belongs to a phone number, so a test in which somebody other than Sara pays has to pass
 * that person.
 */
const giveCode = async (page: Page, bank: Bank, { phoneNumber } = sara) =>
  page.getByLabel('کد تایید', { exact: true }).fill(await bank.steer.code(phoneNumber));

const openByNotification = (page: Page, internalPage: string) => tapNotification(page, { internalPage });

/**
 * Works from any page of a signed-in customer, because the notification opens the list first. The
 * wallet is then found by the id in its button's name.
 */
const openWallet = async (page: Page, id: string) => {
  await openByNotification(page, 'digitalWalletList');
  await button(page, new RegExp(`آدرس کیف پول.*${id}`)).click();
};

const enter = async (page: Page, bank: Bank, person: typeof sara) => {
  await openApp(page);
  await signIn(page, bank, person);
  // `signIn` ends with a key press, not with an answer. Waiting for this tab makes sure that Home
  // is there before a test goes on.
  await expect(page.getByRole('tab', { name: 'پرداخت' })).toBeVisible();
};

/** From now on the camera sees this picture. */
const showToCamera = (page: Page, address: string) =>
  page.evaluate(async (src) => {
    const picture = Object.assign(new Image(), { src });
    // An image that isn't decoded yet would be drawn as nothing, and the scanner would see a white
    // frame.
    await picture.decode();
    // Only streams requested from now on show this picture, so the call must come before the scan
    // button is pressed.
    navigator.mediaDevices.getUserMedia = async () => {
      const canvas = Object.assign(document.createElement('canvas'), { width: 1280, height: 720 });
      const pen = canvas.getContext('2d')!;
      const draw = () => {
        pen.fillStyle = 'white';
        pen.fillRect(0, 0, 1280, 720);
        // Centres the picture at its own size. One of 400 by 400 would start at 440, 160, with
        // white all around it.
        pen.drawImage(picture, (1280 - picture.width) / 2, (720 - picture.height) / 2);
      };
      draw();
      // A captured canvas gives a new frame only when something is drawn on it, so the same
      // picture is drawn again and again for a scanner that starts late.
      setInterval(draw, 50);
      return canvas.captureStream();
    };
  }, address);

const fill = async (page: Page, amount: string) => {
  await page.getByTestId('deposit').click();
  await button(page, /خرج خانه/).click();
  // Typed key by key, so that the field's own formatting and limits act on each digit as they
  // would for a customer.
  await field(page, 'مبلغ').pressSequentially(amount);
};

/** Submits the filled form, confirms it and types the SMS code. */
const confirm = async (page: Page, bank: Bank, label: string, person = sara) => {
  await button(page, label).click();
  // The form and its confirmation have a button with the same label. The cancel button shows that
  // the confirmation is open, so the next press can't land on the form.
  await expect(button(page, 'انصراف')).toBeVisible();
  // An impatient double press must still count once. The balances that the tests compare
  // afterwards would show a second booking.
  await button(page, label).dblclick();
  await giveCode(page, bank, person);
};

test('a new wallet is paid into, within its limits', async ({ page, bank }) => {
  await enter(page, bank, sara);
  const before = daily(bank).balance;
  await openByNotification(page, 'digitalRialWalletTermsOfService');
  await expect(button(page, 'تایید و ساخت کیف پول')).toBeDisabled();
  await page.getByText('شرایط و ضوابط را خوانده‌ام').click();
  await button(page, 'تایید و ساخت کیف پول').click();
  await button(page, /^کیف پول عادی/).click();
  await expect(page.getByText('تراکنشی برای نمایش وجود ندارد.')).toBeVisible();
  // A new wallet is added at the end of the customer's list.
  const id = idOf(walletsOf(bank.steer.customer(sara.nationalCode)).at(-1)!);

  // Back must not lead to the button that would create a second wallet.
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'پرداخت' })).toBeVisible();
  await openWallet(page, id);

  await button(page, 'واریز').click();
  // 500 in Persian digits, which the field must understand too. The amount is refused only when
  // the form is submitted.
  await fill(page, '۵۰۰');
  await button(page, 'تایید و واریز').click();
  await expect(page.getByText('مقدار غیر مجاز')).toBeVisible();
  await focusField(field(page, 'مبلغ'));
  await field(page, 'مبلغ').fill('');
  await field(page, 'مبلغ').pressSequentially('50000000');
  // One more zero would make 500,000,000. The field ignores the key and keeps 50,000,000.
  await field(page, 'مبلغ').press('0');
  await expect(field(page, 'مبلغ')).toHaveValue('50,000,000');
  await field(page, 'مبلغ').fill('500000');
  await confirm(page, bank, 'تایید و واریز');
  await expect(button(page, 'بازگشت به خانه')).toBeVisible();
  // The same 500,000 has left the account and reached the wallet, once.
  expect([daily(bank).balance, balanceOf(bank, id)]).toEqual([before - 500_000, 500_000]);
});

test('a wallet is closed once it is empty, and the withdrawal’s lost answer is no reason to repeat it', async ({
  page,
  bank,
}) => {
  await enter(page, bank, sara);
  const before = daily(bank).balance;
  await openWallet(page, SARAS);
  // The wallet still holds 2,500,000, so the customer is told to empty it first.
  await button(page, 'حذف کیف').click();
  await button(page, 'تایید').click();
  await expect(page.getByText('پیش از بستن کیف پول')).toBeVisible();
  await page.goBack();

  // The answer is lost, and the connection stays bad. Neither the old balance nor the old statement may be shown
  // meanwhile.
  bank.steer.cutOff('POST /digital-rial/sell');
  await button(page, 'برداشت').click();
  await fill(page, '2500000');
  // Held until `release` below, so the checks in between see the page while it doesn't know the
  // new balance.
  const balance = bank.steer.hold('GET /digital-rial/:id');
  // The first request for the statement fails, which brings up the retry button that is pressed
  // below.
  bank.steer.next('GET /digital-rial/bill', 500, {});
  await confirm(page, bank, 'تایید و برداشت');
  await button(page, 'متوجه شدم').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, 'تلاش مجدد، تراکنش‌ها').click();
  // The statement loads on the second try and lists the withdrawal, so the customer can see that
  // it did happen.
  await expect(button(page, /برداشت ریال دیجیتال.*2٬500٬000/)).toBeVisible();
  await expect(page.getByText('ریال دیجیتال', { exact: true })).toHaveCount(0);
  // Without a known balance there is no withdraw button, so the withdrawal can't be repeated by
  // mistake.
  await expect(button(page, 'برداشت')).toHaveCount(0);
  balance.release();
  // The bank booked the withdrawal although its answer was lost: 2,500,000 went to the account and
  // the wallet is at 0.
  expect([daily(bank).balance, balanceOf(bank, SARAS)]).toEqual([before + 2_500_000, 0]);

  // The same two presses as before now succeed, because the released balance is 0.
  await button(page, 'حذف کیف').click();
  await button(page, 'تایید').click();
  await expect(button(page, new RegExp(`حذف شده.*${SARAS}`))).toBeVisible();
});

test('a transfer goes to the wallet that was scanned, and a bad code loses nothing', async ({ page, bank }) => {
  await enter(page, bank, sara);
  await openWallet(page, SARAS);
  await button(page, 'انتقال').click();
  await field(page, 'مبلغ').fill('300000');
  // A well-formed address in Persian digits that no wallet has. The bad scan below must leave it
  // in the field, where it is read back in Latin digits.
  await field(page, 'آدرس کیف پول مقصد').fill('۱۶۲۰۰۰۰۰۰۹۹۹۹۹');
  await button(page, 'تایید و انتقال').click();
  await expect(page.getByText('کیف پولی با این شناسه وجود ندارد.')).toBeVisible();

  // One digit too many makes the code invalid as an address.
  await showToCamera(page, asPicture(`${KAVEHS}0`));
  await button(page, 'اسکن بارکد کیف پول مقصد').click();
  await expect(page.getByText('عکس QR نامعتبر است.')).toBeVisible();
  await button(page, 'انتقال').click();
  await expect(field(page, 'آدرس کیف پول مقصد')).toHaveValue('16200000099999');

  await showToCamera(page, asPicture(KAVEHS));
  await button(page, 'اسکن بارکد کیف پول مقصد').click();
  // The form's sheet has a button with the same name, and for a moment both sheets are visible.
  const scanned = page.getByRole('dialog', { name: 'آدرس کیف پول', exact: true });
  await expect(scanned.getByText('اسکن بارکد با موفقیت انجام شد.')).toBeVisible();
  await scanned.getByRole('button', { name: 'تایید و انتقال' }).click();
  // While the scanner's sheet is still closing, `confirm` would find two buttons with its label.
  await expect(page.getByText('اسکن بارکد با موفقیت انجام شد.')).toHaveCount(0);
  await expect(field(page, 'آدرس کیف پول مقصد')).toHaveValue(KAVEHS);
  await confirm(page, bank, 'تایید و انتقال');
  await expect(button(page, 'بازگشت به خانه')).toBeVisible();
  // The amount was typed only once, before both scans: 2,500,000 less 300,000 leaves 2,200,000,
  // and the other wallet goes from 0 to 300,000.
  expect([balanceOf(bank, SARAS), balanceOf(bank, KAVEHS)]).toEqual([2_200_000, 300_000]);
});

test('one customer sells by QR code, another pays that picture, and the seller refunds', async ({
  page,
  browser,
  bank,
}) => {
  test.slow(); // Two customers sign in.
  // A context of its own keeps the seller's session and storage apart from the buyer's.
  const till = await (await browser.newContext()).newPage();
  await Promise.all([enter(till, bank, kaveh), enter(page, bank, sara)]);
  // The shop's wallet is picked by its opening balance, on which the sums below build.
  await button(till, /48٬700٬000/).click();
  await button(till, 'ساخت و اشتراک‌گذاری بارکد').click();
  await field(till, 'مبلغ (ریال)').fill('750000');
  await button(till, 'تایید و ساخت').click();

  await openWallet(page, SARAS);
  // The buyer's camera gets the very picture that the seller's page shows, so making and reading
  // the code are tested together.
  await showToCamera(page, (await till.getByAltText('بارکد').getAttribute('src')) ?? '');
  await button(page, 'خرید (اسکن بارکد)').click();
  await expect(page.getByRole('dialog', { name: 'جزئیات پرداخت' })).toContainText(/750٬000 ریال.*کارگاه سفال/);
  await button(page, 'تایید و پرداخت').dblclick();
  await giveCode(page, bank);
  await expect(button(page, 'بازگشت به خانه')).toBeVisible();
  // 750,000 moves from 2,500,000 to leave 1,750,000, and from 48,700,000 to give 49,450,000. The
  // double press has paid once.
  expect([balanceOf(bank, SARAS), balanceOf(bank, SHOP)]).toEqual([1_750_000, 49_450_000]);

  await button(till, 'بستن').click();
  await button(till, 'بازگشت').click();
  await expect(button(till, /خرید با ریال دیجیتال.*750٬000/)).toBeVisible();
  await button(till, 'خریدهای موفق').click();
  await button(till, /^750٬000/).click();
  await button(till, 'تایید و بازگشت مبلغ').click();
  await expect(button(till, 'بازگشت به خانه')).toBeVisible();
  // The refund brings both wallets back to their opening balances.
  expect([balanceOf(bank, SARAS), balanceOf(bank, SHOP)]).toEqual([2_500_000, 48_700_000]);
  await till.context().close();
});

test('a shop’s code is paid as its sheet shows it, and covers no page that a notification opens', async ({
  page,
  bank,
}) => {
  const shop = findWallet(bank.steer.books, SHOP)!;
  // Puts a sale into the shop's books and holds its code to the camera. The amount doubles as the
  // sale's id, so each call needs a different amount.
  const scan = async (amount: number) => {
    const sale = { id: amount, amount };
    shop.sales.push(sale);
    await showToCamera(page, asPicture(codeOfSale(shop, sale)));
    await button(page, 'خرید (اسکن بارکد)').click();
  };
  await enter(page, bank, sara);
  await openWallet(page, SARAS);

  const reading = bank.steer.hold('POST /digital-rial/qr');
  await scan(110_000);
  // The notification has to come while the code is being read, so the test waits until the bank
  // has the request.
  await reading.arrived;
  await expect(page.getByRole('dialog', { name: 'خواندن بارکد' })).toBeVisible();
  await openByNotification(page, 'terminals');
  reading.release();
  await expect(page.getByRole('dialog', { name: 'جزئیات پرداخت' })).toContainText('110٬000 ریال');
  // The page of the notification waits behind the payment sheet and opens once that is closed, so
  // the sheet never lies over a page it doesn't belong to.
  await expect(page.getByText('ساخت کیف پول تجاری')).toHaveCount(0);
  await button(page, 'بستن').click();
  await expect(page.getByText('ساخت کیف پول تجاری')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, 'بازگشت').click();

  bank.steer.next('POST /digital-rial/qr', 400, { title: 'بارکد نامعتبر', message: 'خوانده نشد' });
  await scan(220_000);
  await expect(page.getByText('خوانده نشد')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await scan(330_000);
  await expect(page.getByRole('dialog', { name: 'جزئیات پرداخت' })).toContainText('330٬000 ریال');
  await button(page, 'تایید و پرداخت').click();
  await giveCode(page, bank);
  await expect(button(page, 'بازگشت به خانه')).toBeVisible();
  // Only the third code was paid: 2,500,000 less 330,000. The closed sheet and the refused code
  // cost nothing.
  expect(balanceOf(bank, SARAS)).toBe(2_170_000);
});

/**
 * Returns right after the last press without waiting for an answer, so that callers can hold the
 * answer, replace it or cut it off.
 */
const makeWallet = async (page: Page) => {
  await openByNotification(page, 'digitalRialWalletTermsOfService');
  await page.getByText('شرایط و ضوابط را خوانده‌ام').click();
  await button(page, 'تایید و ساخت کیف پول').click();
  await button(page, /^کیف پول عادی/).click();
};

test('Back doesn’t lead from a wallet that is being made to another one, nor does a stranger’s answer', async ({
  page,
  bank,
}) => {
  await enter(page, bank, sara);
  const made = bank.steer.hold('POST /digital-rial');
  await makeWallet(page);
  await made.arrived;
  // The request is at the bank and unanswered. Back mustn't lead to Home now, or the customer
  // wouldn't see what became of the wallet.
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'پرداخت' })).toBeHidden();
  made.release();
  await expect(page.getByText('کیف پول شما با موفقیت ساخته شد.')).toBeVisible();
  await expect(page.getByText('تراکنشی برای نمایش وجود ندارد.')).toBeVisible();
  // The wallet she had and the one just made.
  expect(walletsOf(bank.steer.customer(sara.nationalCode))).toHaveLength(2);

  // A successful status whose body describes no wallet. The app must not take it for a wallet that
  // was made.
  bank.steer.next('POST /digital-rial', 200, { connected: true });
  await makeWallet(page);
  await button(page, 'متوجه شدم').click();
  await expect(page.getByText('کیف پول‌های من')).toBeVisible();
  await expect(page.getByText('تایید و ساخت کیف پول')).toHaveCount(0);
});

test('after a lost answer the customer sees that a wallet was made, or deactivated', async ({ page, bank }) => {
  await enter(page, bank, sara);
  bank.steer.cutOff('POST /digital-rial');
  await makeWallet(page);
  await expect(page.getByText('ممکن است کیف پول ساخته شده باشد.')).toBeVisible();
  await button(page, 'متوجه شدم').click();
  // The form, from which a second wallet could be made, must not lie beneath this page.
  await expect(page.getByText('تایید و ساخت کیف پول')).toHaveCount(0);
  // The pattern also fits balances that merely end in 0, such as 2٬500٬000, so the last match is
  // taken, which is the new wallet.
  await button(page, /0 ریال.*آدرس کیف پول/)
    .last()
    .click();

  bank.steer.cutOff('PUT /digital-rial');
  await button(page, 'غیرفعال‌سازی کیف').click();
  // The first button opens the question and this one answers it. Exact names keep the two apart.
  await button(page, 'غیرفعال‌سازی').click();
  await expect(page.getByText('مشکل در برقراری ارتباط با سرور')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'بستن' }).click();
  // The offer to activate shows that the bank did deactivate the wallet, though its answer never
  // came.
  await expect(button(page, 'فعال‌سازی کیف')).toBeVisible();

  // The page of a notification that is tapped meanwhile opens once the wallet's page has closed.
  const activated = bank.steer.hold('PUT /digital-rial');
  await button(page, 'فعال‌سازی کیف').click();
  await button(page, 'فعال‌سازی').click();
  await activated.arrived;
  await openByNotification(page, 'terminals');
  activated.release();
  await expect(page.getByText('کیف پول شما با موفقیت فعال شد.')).toBeVisible();
  await expect(page.getByText('ساخت کیف پول تجاری')).toBeVisible();
  // Back leads to the list and not to the wallet's page, which has closed.
  await page.goBack();
  await expect(page.getByText('کیف پول‌های من')).toBeVisible();
});

test('a merchant gives a card reader its wallet, deactivates it, and settles the shop’s', async ({ page, bank }) => {
  await enter(page, bank, kaveh);
  // The first request for the card readers fails, so the page has to recover through its retry
  // button.
  bank.steer.next('GET /digital-rial/terminals', 500, {});
  await openByNotification(page, 'digitalRialWalletBusinessRegister');
  await button(page, 'تلاش مجدد').click();
  await expect(button(page, /شماره پایانه/)).toHaveCount(1);
  await button(page, /10203064/).click();
  bank.steer.cutOff('POST /digital-rial/business');
  await button(page, 'تایید و ساخت کیف پول').click();
  await expect(page.getByText('ممکن است کیف پول ساخته شده باشد.')).toBeVisible();
  await button(page, 'متوجه شدم').click();
  await button(page, /0 ریال.*آدرس کیف پول/)
    .last()
    .click();
  await button(page, 'غیرفعال‌سازی کیف').click();
  await button(page, 'غیرفعال‌سازی').click();
  await expect(button(page, /^ ?غیرفعال تجاری 0/)).toHaveCount(2);
  const states = walletsOf(bank.steer.customer(kaveh.nationalCode)).map(({ state }) => state);
  // The new wallet comes last and is the one deactivated here. The third was inactive before,
  // which is why two buttons match above.
  expect(states).toEqual(['NORMAL', 'NORMAL', 'BAN', 'BAN']);

  // A notification doesn't name a wallet, so it opens the list of wallets.
  await openByNotification(page, 'digitalRialWallet');
  await button(page, new RegExp(`آدرس کیف پول.*${SHOP}`)).click();
  await button(page, 'برداشت').click();
  await field(page, 'مبلغ').fill('8700000');
  // The code goes to the merchant's phone, so he is passed in place of the default.
  await confirm(page, bank, 'تایید و برداشت', kaveh);
  await expect(button(page, 'بازگشت به خانه')).toBeVisible();
  const shop = findWallet(bank.steer.books, SHOP);
  // 8,700,000 leaves the shop's 48,700,000 and goes to the account that its card reader settles
  // to.
  expect([shop?.account.balance, shop?.terminal?.settlesTo.balance]).toEqual([40_000_000, 328_700_000]);
});
