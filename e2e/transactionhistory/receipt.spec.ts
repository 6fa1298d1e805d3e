/*
 * Follows single payments from the list or a notification to their details and receipt, and on to
 * sharing, repeating and tagging them. The expected values come from the bank's own books, through
 * `newest`, while `openNewest` opens the matching row in the app. Where a test needs an odd status
 * or a failure, it sets the bank's next answer with `steer.next` just before the step that loads
 * it. Much of the rest concerns Back: which screens it closes, which it leaves alone, and what
 * must not reappear beneath them.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import type { Kind } from '../../bank/books/ledger';
import { tagsOf } from '../../bank/routes/tags';
import { ordersOf } from '../../bank/routes/transactions';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { transactionDetail } from '../../bank/views/receipts';
import { LATE_TAP_MS } from '../../src/core/navigation/followLink';
import { chooseDeposit, openService, pay } from '../payments/paying';
import { openApp, signIn, tapNotification } from '../signedIn';
import { expect, test } from '../test';

const { sara } = PEOPLE;
const RENT = /انتقال پایا.*محمود جعفری/;

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * A text can be in the document and yet hidden, so only visible matches count, also when a test
 * expects none.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

/**
 * Takes the first order of this kind, which is the newest only as long as `ordersOf` lists the
 * latest first. If there is none, the result is undefined despite the `!`, and the test breaks at
 * its first use.
 */
const newest = (bank: Bank, kind: Kind) =>
  ordersOf({ books: bank.steer.books, customer: bank.steer.customer(sara.nationalCode) }).find(
    (move) => move.kind === kind,
  )!;

const openNewest = async (page: Page, row: RegExp) => {
  await tapNotification(page, { internalPage: 'tavoroTransactions' });
  // Home shows the newest payments too.
  await expect(page.getByRole('tab', { name: 'تاورو', exact: true })).toBeHidden();
  // The pattern can match several rows. The first must be the payment that `newest` returns, since
  // the tests compare the two.
  await page.getByRole('button', { name: row }).first().click();
  await expect(shown(page, 'مبلغ تراکنش')).toBeVisible();
};

const download = async (page: Page, action: string) => {
  // The wait is set up before the click, so a quick download isn't missed. `path()` then resolves
  // only when the file is complete.
  const [file] = await Promise.all([page.waitForEvent('download'), button(page, action).click()]);
  return { name: file.suggestedFilename(), content: await readFile(await file.path()) };
};

test.beforeEach(async ({ page, bank }) => {
  await openApp(page);
  await signIn(page, bank, sara);
  await expect(page.getByRole('tab', { name: 'تاورو', exact: true })).toBeVisible();
});

test('a receipt arrives as a picture, a PDF and a text, ignores Back and leads home', async ({ page, bank }) => {
  // The test reads the clipboard back, which the browser refuses without this permission.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  const { reference, to } = newest(bank, 'PAYA');
  await openNewest(page, RENT);
  await button(page, 'مشاهده رسید').click();
  await expect(page.getByText('تراکنش با موفقیت انجام شد.')).toBeVisible();
  await expect(shown(page, `${to.number.slice(0, 8)}************`)).toBeVisible();
  // The masked number alone isn't enough: the full one must not be visible anywhere else on the
  // receipt.
  await expect(shown(page, to.number)).toHaveCount(0);

  await button(page, 'اشتراک‌گذاری').click();
  const picture = await download(page, 'ارسال تصویر');
  expect(picture.name).toBe('رسید.png');
  // A picture of one plain colour has an entropy of 0, so an empty drawing would fail here.
  expect((await sharp(picture.content).stats()).entropy).toBeGreaterThan(0.5);

  // The status says success, but the body is no PDF. The app has to look at the content, or it
  // would save this sentence as the customer's receipt.
  bank.steer.next('GET /transactions/:key/pdf', 200, 'The gateway is down.');
  await button(page, 'PDF').click();
  await expect(page.getByText('فایل رسید از بانک دریافت نشد.')).toBeVisible();
  const pdf = await download(page, 'PDF');
  expect(pdf.name).toBe('رسید.pdf');
  // In latin1 each byte becomes one character, so binary data survives the conversion. With both
  // the header and the end marker required, a file that was cut short fails.
  expect(pdf.content.toString('latin1')).toMatch(/^%PDF-.*%%EOF\n$/s);

  await button(page, 'ارسال متن رسید').click();
  await expect.poll(() => page.evaluate('navigator.clipboard.readText()')).toContain(to.name);
  await page.getByText('کپی شماره پیگیری', { exact: true }).click();
  await expect.poll(() => page.evaluate('navigator.clipboard.readText()')).toBe(reference);

  // The first Back closes the sheet for sharing. The second one and Escape meet the bare receipt,
  // which has to stay: the button pressed next is on it.
  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.goBack();
  await page.keyboard.press('Escape');
  await button(page, 'بازگشت به خانه').click();
  await expect(page.getByRole('tab', { name: 'تاورو', exact: true })).toBeVisible();
});

test('a suspended payment is neither done nor failed, also after a load that failed', async ({ page, bank }) => {
  const move = newest(bank, 'CHARGE');
  bank.steer.next('GET /transactions/:key', 500);
  await tapNotification(page, { entityId: move.reference, notificationType: 'BUY_CHARGE' });
  await expect(page.getByText('جزئیات تراکنش دریافت نشد.')).toBeVisible();

  // The bank's true answer with nothing but the status replaced, since the later property wins in
  // a spread.
  bank.steer.next('GET /transactions/:key', 200, { ...transactionDetail(move, move.orderedBy!), status: 'SUSPENDED' });
  await page.getByRole('button', { name: /^تلاش مجدد، جزئیات/ }).click();
  // The anchors matter: without them, the longer sentence on the receipt would match as well.
  await expect(shown(page, /^نامشخص$/)).toBeVisible();
  await button(page, 'مشاهده رسید').click();
  await expect(page.getByText('وضعیت تراکنش نامشخص می باشد.')).toBeVisible();
  await expect(page.getByText('لطفا قبل از تکرار تراکنش')).toBeVisible();
  await expect(shown(page, 'با موفقیت')).toHaveCount(0);

  // If another screen opens over a receipt, Back closes it.
  await tapNotification(page, { internalPage: 'tavoroTransactions' });
  await expect(button(page, 'بازگشت به خانه')).toBeHidden();
  await page.goBack();
  await expect(button(page, 'بازگشت به خانه')).toBeVisible();
});

test('a transaction that was reversed shows as failed, and one with an unfamiliar status as unknown', async ({
  page,
  bank,
}) => {
  const move = newest(bank, 'CHARGE');
  // Sets a single answer, so it has to be called anew before each load of the details. The list
  // has a route of its own and doesn't use the answer up.
  const answer = (status: string) =>
    bank.steer.next('GET /transactions/:key', 200, { ...transactionDetail(move, move.orderedBy!), status });
  answer('ROLLED_BACK');
  await openNewest(page, /شارژ/);
  await expect(shown(page, /^ناموفق$/)).toBeVisible();

  // If it were shown as failed, the customer might pay again.
  answer('PENDING');
  await tapNotification(page, { entityId: move.reference, notificationType: 'BUY_CHARGE' });
  await expect(shown(page, /^نامشخص$/)).toBeVisible();
  await button(page, 'مشاهده رسید').click();
  await expect(button(page, 'بازگشت به خانه')).toBeVisible();
  await expect(shown(page, 'وضعیت تراکنش نامشخص می باشد.')).toBeVisible();
});

test('a repeated top-up is paid once, and Back from its receipt uncovers no payment', async ({ page, bank }) => {
  // This is the bank's live list. After the payment, whatever lies beyond `before` was added by
  // this test.
  const { moves } = bank.steer.books.ledger;
  // Read before the repetition, after which the newest top-up would be the repeated one.
  const { amount, from, to } = newest(bank, 'CHARGE');
  const before = moves.length;
  await openNewest(page, /خرید شارژ.*سارا/);
  await button(page, 'تکرار تراکنش').click();
  await button(page, 'تایید و پرداخت').click();
  // No button is pressed after this: filling in the code is enough to send the payment.
  await page.getByLabel('کد تایید', { exact: true }).fill(await bank.steer.code(sara.phoneNumber));
  await expect(page.getByText('شارژ با موفقیت خریداری شد.')).toBeVisible();

  // Twice, since a first Back that is ignored could still be followed by one that leaves the
  // receipt.
  await page.goBack();
  await page.goBack();
  await button(page, 'اشتراک‌گذاری').click();
  await expect(page.getByRole('dialog')).toContainText('رسید خرید شارژ');
  await expect(button(page, 'تایید و پرداخت')).toHaveCount(0);
  // Compares the whole list of new moves, so a second payment would fail the test just as a wrong
  // amount or number would.
  expect(moves.slice(before).map((move) => [move.kind, move.amount, move.from.number, move.to.number])).toEqual([
    ['CHARGE', amount, from.number, to.number],
  ]);
});

test('an older receipt opens over that of a payment, so Back never reaches the filled form', async ({ page, bank }) => {
  await openService(page, 'پرداخت قبض');
  await button(page, 'آب').click();
  await page.getByTestId('billId').fill('1234567890117');
  await button(page, 'استعلام قبض').click();
  await button(page, 'مرحله بعد').click();
  await chooseDeposit(page, bank);
  await pay(page, bank);
  // A link that comes sooner waits until the customer has left the receipt.
  await page.waitForTimeout(LATE_TAP_MS);

  await openNewest(page, RENT);
  await button(page, 'مشاهده رسید').click();
  await expect(shown(page, 'رسید انتقال وجه')).toBeVisible();
  // This is the button on the screen and leads from the older receipt to its details. The two
  // Backs after it leave the details and then the list, which uncovers the receipt of the bill.
  await button(page, 'بازگشت').click();
  await expect(button(page, 'مشاهده رسید')).toBeVisible();
  await page.goBack();
  await page.goBack();
  await expect(shown(page, 'قبض با موفقیت پرداخت شد.')).toBeVisible();
});

test('tags are made once, saved three at most, and taken back when the bank refuses them', async ({ page, bank }) => {
  const { reference, orderedBy } = newest(bank, 'PAYA');
  // Reads the bank's books afresh at each call, so it can be polled until a save has arrived. A
  // payment without an entry counts as having no tags.
  const atBank = () => (tagsOf(orderedBy!).onTransactions.get(reference) ?? []).map(({ name }) => name);
  const choice = (name: string) => page.getByRole('checkbox', { name, exact: true });
  const save = () => button(page, 'اضافه کردن').last().click();
  const create = async (name: string) => {
    await page.getByPlaceholder('عنوان برچسب را وارد کنید.').fill(name);
    await button(page, 'ذخیره').click();
  };
  // Starts from no tags, whatever the bank had given this payment. The limit of three is counted
  // from here.
  tagsOf(orderedBy!).onTransactions.delete(reference);

  await openNewest(page, RENT);
  await button(page, 'برچسب جدید').click();
  await page.getByTestId('create-tag').click();
  await create('سفر');
  await expect(page.getByText('خطا در ایجاد برچست')).toBeVisible();
  await page.getByRole('radio', { name: 'رنگ 4' }).click();
  await create('اجاره');
  // The new tag is ticked without a press, so it already takes one of the three places.
  await expect(choice('اجاره')).toBeChecked();
  // The attempt that failed sent nothing: the only request is the one with a colour.
  expect(bank.steer.requestsTo('POST /tag').map(({ body }) => body)).toEqual([{ name: 'اجاره', color: 'RED' }]);

  // With the new tag these make four, one more than allowed. Unticking one of them brings the
  // choice back to three, and the same sheet can then be saved.
  for (const name of ['خانواده', 'خانه', 'سفر']) await choice(name).click();
  await save();
  await expect(page.getByText('خطا در تعداد برچسب‌ها')).toBeVisible();
  await choice('سفر').click();
  await save();
  await expect.poll(atBank).toEqual(['اجاره', 'خانواده', 'خانه']);

  bank.steer.next('POST /transactions/:id/tag', 500);
  await button(page, 'برچسب جدید').click();
  await choice('اجاره').click();
  await save();
  // Waits for the refusal. The tag that was unticked is pressed further down, so the app must have
  // put it back by then.
  await expect.poll(() => bank.steer.requestsTo('POST /transactions/:id/tag').at(-1)?.status).toBe(500);

  const tagInForce = () => bank.steer.requestsTo('GET /transactions/tavoro').at(-1)?.query['tagNames[0]'];
  const payment = shown(page, 'مبلغ تراکنش');
  const rents = page.getByRole('button', { name: RENT });
  await button(page, 'اجاره').click();
  await expect.poll(tagInForce).toBe('اجاره');
  // A click fails if several rows match, so the filter by tag must have left just this one.
  await rents.click();
  await expect(payment).toBeVisible();
  await button(page, 'برچسب جدید').click();
  await choice('خانه').click();
  await save();
  // The order counts in this comparison: the tag that was saved first now stands last.
  await expect.poll(atBank).toEqual(['خانواده', 'اجاره']);

  // Back leads to the payments with this tag, from there to the payment whose tag it was, and then to all payments.
  await page.goBack();
  await expect(rents).toHaveCount(1);
  // Meant for the details that load on the second Back. The amount is still shown then, but the
  // tags aren't known.
  bank.steer.next('GET /transactions/:key', 500);
  await page.goBack();
  await expect(payment).toBeVisible();
  // A tag added now would take away those that aren't known.
  await expect(button(page, 'برچسب جدید')).toBeDisabled();
  await button(page, 'تلاش مجدد').click();
  await expect(button(page, 'خانواده')).toBeVisible();
  // This tag was removed on the payment opened later. The earlier screen of the same payment must
  // not show its old tags again.
  await expect(button(page, 'خانه')).toHaveCount(0);
  await page.goBack();
  await expect(page.getByRole('button', { name: /خرید شارژ/ }).first()).toBeVisible();
});
