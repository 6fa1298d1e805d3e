/*
 * Sends money by way of the app's own pages and then checks what the bank has booked for it. A
 * test takes a snapshot with `watchLedger` first, fills in and confirms the transfer, and compares
 * the new entries with the exact list it expects, so a missing fee and a second booking both fail.
 * `bank.steer` is the other side of the same bank: it hands out codes, counts requests, and holds,
 * replaces or cuts off answers. Such an order has to be given before the press that sends the
 * request.
 */
import type { Page } from '@playwright/test';
import { contactsOf } from '../../bank/books/contacts';
import { cardNumber, depositNumber, OWN_CARDS } from '../../bank/books/numbers';
import { OUTSIDERS } from '../../bank/seed/month';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { focusField } from '../fields';
import { expect, test } from '../test';
import { choose, enter, fillGiftCardForm, fillGiftCardTransfer } from './choose';

const DAILY = depositNumber(1234567);
const HOUSE = depositNumber(1234601);
const SAVINGS = depositNumber(1234688);
const REZA = depositNumber(2200145);
const REZAS_CARD = cardNumber(OWN_CARDS, 102200145);

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
/**
 * If a text stands in the page several times, Playwright refuses the locator in an expectation,
 * hence the filter for visible copies and `first`.
 */
const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first();
const amountField = (page: Page) => page.getByLabel('مبلغ (ریال)');
const confirm = (page: Page) => button(page, 'تأیید نهایی و انتقال').click();
const success = (page: Page) => page.getByText('تراکنش با موفقیت انجام شد.');

/**
 * The callers press nothing to send the code and go straight on to the outcome, so filling it in
 * is what sends the transfer.
 */
const typeCode = async (page: Page, bank: Bank) =>
  page.getByLabel('کد تایید', { exact: true }).fill(await bank.steer.code(PEOPLE.sara.phoneNumber));

/** Returns a function that lists the entries of all accounts since this call. */
const watchLedger = (bank: Bank) => {
  const { accounts } = bank.steer.books.ledger;
  // Only the lengths are kept, matched to the accounts by index. An account added later has no
  // length here, and `slice(undefined)` then returns all of its entries.
  const before = accounts.map(({ entries }) => entries.length);
  // The list follows the order of the accounts, and the order of booking only within one account.
  return () =>
    accounts.flatMap(({ accountNumber, entries }, index) =>
      entries.slice(before[index]).map(({ move, change }) => [accountNumber, move.kind, change]),
    );
};

test('card to card: the fee that was shown is booked, once, with the dynamic PIN', async ({ page, bank }) => {
  const booked = watchLedger(bank);
  await choose(page, bank, 'کارت اصلی', OUTSIDERS.mother.name);
  await enter(page, '۹۹۹۹');
  await expect(shown(page, 'حداقل مبلغ انتقال وجه 10٬000 ریال است.')).toBeVisible();
  await focusField(amountField(page));
  await amountField(page).fill('25000000');
  // One more zero would make 250,000,000. The field refuses the digit and keeps 25,000,000.
  await amountField(page).press('0');
  await expect(amountField(page)).toHaveValue('25,000,000');
  await button(page, 'تایید مبلغ انتقال').click();
  await button(page, /کارت به کارت.*کارمزد 12٬200 ریال/).click();
  await expect(page.getByText('12٬200', { exact: true })).toBeVisible();

  await expect(shown(page, `${OUTSIDERS.mother.number} ${OUTSIDERS.mother.name}`)).toBeVisible();
  await confirm(page);
  await expect(shown(page, 'رمز دوم کارت الزامی است.')).toBeVisible();
  await expect(page.getByLabel('CVV2')).toBeFocused();
  // A wrong CVV2 is turned down when the dynamic PIN is requested. The right one, 123, then goes
  // in with Persian digits and has to be understood as the same number.
  await page.getByLabel('CVV2').fill('124');
  await button(page, 'درخواست رمز پویا').click();
  await expect(shown(page, 'اطلاعات کارت نادرست است')).toBeVisible();
  await page.getByLabel('CVV2').fill('۱۲۳');
  await button(page, 'درخواست رمز پویا').click();
  await expect(page.getByRole('timer')).toBeVisible();
  await expect(page.getByLabel('رمز دوم کارت')).toBeFocused();
  await page.getByLabel('رمز دوم کارت').fill(await bank.steer.code(PEOPLE.sara.phoneNumber));
  // Two quick presses must send one request. The ledger alone would not prove it, since the bank
  // might have dropped the second one.
  await button(page, 'تأیید نهایی و انتقال').dblclick();

  await expect(success(page)).toBeVisible();
  await expect(page.getByLabel('CVV2')).toHaveCount(0);
  expect(bank.steer.requestsTo('POST /transfer/card')).toHaveLength(1);
  // Amount and fee are two entries, and both fall on the deposit although a card was chosen as the
  // source.
  expect(booked()).toEqual([
    [DAILY, 'CARD', -25_000_000],
    [DAILY, 'FEE', -12_200],
  ]);

  await button(page, 'اشتراک‌گذاری').click();
  await button(page, 'تکرار تراکنش').click();
  await expect(shown(page, `${OUTSIDERS.mother.number} ${OUTSIDERS.mother.name}`)).toBeVisible();
  await expect(page.getByLabel('CVV2')).toHaveValue('');
  await expect(page.getByLabel('رمز دوم کارت')).toHaveValue('');
});

test("a deposit pays into somebody's card by way of its deposit, and asks for no card's secrets", async ({
  page,
  bank,
}) => {
  const booked = watchLedger(bank);
  await choose(page, bank, 'خرج خانه', 'رضا کریمی', REZAS_CARD);
  await enter(page, '1234560');
  await button(page, /داخلی.*بدون کارمزد/).click();
  await expect(shown(page, `از سپرده ${DAILY} به ${REZA} رضا کریمی از طریق انتقال داخلی`)).toBeVisible();
  await expect(page.getByLabel('CVV2')).toHaveCount(0);
  // The pay ID is typed with Persian digits, a space and a dash. The bank has to receive fifteen
  // plain digits without the gaps.
  await page.getByLabel('شناسه واریز').fill('۱۲۳۴۵ ۶۷۸۹۰-۱۲۳۴۵');
  await confirm(page);
  await typeCode(page, bank);

  await expect(success(page)).toBeVisible();
  expect(bank.steer.books.ledger.moves.at(-1)?.payId).toBe('123456789012345');
  expect(booked()).toEqual([
    [DAILY, 'NORMAL', -1_234_560],
    [REZA, 'NORMAL', 1_234_560],
  ]);
});

test('deposit to deposit: a lost answer is called unknown, and nothing is sent again', async ({ page, bank }) => {
  const booked = watchLedger(bank);
  await choose(page, bank, 'خرج خانه', 'سفر شمال');
  await expect(shown(page, 'انتقال به سپرده خودتان')).toBeVisible();
  await amountField(page).fill('70000');
  // The button is in toman, ten rials each: 500,000 toman are 5,000,000 rials. They replace the
  // 70,000 typed before; adding would have booked 5,070,000.
  await button(page, /^500٬000\s*تومان/).click();
  await page.getByLabel('شرح تراکنش').fill('پس‌انداز دی');
  // The bank still carries out the transfer and only its answer is lost, as the ledger shows
  // below. So the app may neither report a failure nor offer the form again.
  bank.steer.cutOff('POST /transfer/normal');
  await confirm(page);
  await typeCode(page, bank);

  await expect(shown(page, 'وضعیت تراکنش نامشخص می باشد.')).toBeVisible();
  await button(page, 'متوجه شدم').click();
  await expect(page.getByLabel('شرح تراکنش')).toHaveCount(0);
  expect(booked()).toEqual([
    [DAILY, 'NORMAL', -5_000_000],
    [SAVINGS, 'NORMAL', 5_000_000],
  ]);

  // The connection stays bad. The balances from before the transfer must not be shown again.
  const failures = () =>
    bank.steer.requestsTo('GET /contact/sources/:type').filter(({ status }) => status === 500).length;
  // One failure is queued for each of the two requests, and the words only label the rounds. The
  // retry further down then finds no failure left.
  for (const _ of ['the tab', 'its sheet']) bank.steer.next('GET /contact/sources/:type', 500, {});
  await page.getByRole('tab', { name: 'انتقال وجه', exact: true }).click();
  await expect.poll(failures).toBe(1);
  await page.getByTestId('transfer-source').click();
  await expect.poll(failures).toBe(2);
  await button(page, 'تلاش مجدد، فهرست کارت‌ها و سپرده‌ها').click();
  await page.getByRole('dialog', { name: 'انتخاب مبدأ' }).getByRole('tab', { name: /سپرده/ }).click();
  // This is the balance after the transfer; before the 5,000,000 left it was 521,190,000.
  await expect(button(page, /^خرج خانه.*516٬190٬000/)).toBeVisible();
});

test("PAYA from a long-term deposit: the bank's notice, a reason and its warning come before the money", async ({
  page,
  bank,
}) => {
  const booked = watchLedger(bank);
  const { landlord } = OUTSIDERS;
  const contact = contactsOf(bank.steer.customer(PEOPLE.sara.nationalCode)).find(
    (one) => one.number === landlord.number,
  );
  // The title has to be set before `choose`, which looks the contact up by it.
  contact!.title = 'صاحب‌خانه';
  await choose(page, bank, 'پیش‌پرداخت خانه', 'صاحب‌خانه');
  // Anybody who held the phone could have given this title to an account of his own.
  await expect(shown(page, `به نام ${landlord.name}`)).toBeVisible();
  await enter(page, '100500000');
  await expect(shown(page, 'مبلغ وارد شده باید مضربی از 1٬000٬000 ریال باشد.')).toBeVisible();

  // The button to go on has to work while the notice is still on its way. `arrived` makes sure
  // that the request was really sent before that is checked.
  const notice = bank.steer.hold('GET /transfer/config');
  await enter(page, '110000000');
  await notice.arrived;
  await expect(button(page, 'ادامه')).toBeEnabled();
  notice.release();
  await expect(shown(page, '۱۱۰٬۰۰۰٬۰۰۰ ریال')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'بازگشت' }).click();
  // This time the notice fails. The general warning stands in for it, and the notice for
  // 110,000,000 must not be left over beside the new amount.
  bank.steer.next('GET /transfer/config', 400, { title: 'انجام نشد', message: 'دوباره تلاش کنید.' });
  await enter(page, '100000000');
  await expect(shown(page, bank.steer.books.config.longTermWarning.description)).toBeVisible();
  await expect(page.getByText('۱۱۰٬۰۰۰٬۰۰۰ ریال')).toHaveCount(0);
  await button(page, 'ادامه').click();
  await expect(button(page, /ساتنا/)).toBeDisabled();
  await button(page, /پایا.*کارمزد 10٬000 ریال/).click();

  await confirm(page);
  await expect(page.getByText('موضوع پرداخت(بابت) الزامی است.')).toBeInViewport();
  await button(page, /موضوع پرداخت/).click();
  await button(page, 'پرداخت قرض و تسویه بدهی').click();
  await expect(page.getByLabel('شرح تراکنش')).toHaveValue('پرداخت قرض و تسویه بدهی');
  await confirm(page);
  // Closing the warning is no consent, so the next confirmation has to bring it up again. No code
  // may be requested until «متوجه شدم» is pressed.
  await page.getByRole('dialog', { name: 'پذیرش نوع موضوع پرداخت' }).getByLabel('بستن').click();
  await confirm(page);
  await expect(button(page, 'متوجه شدم')).toBeVisible();
  expect(bank.steer.requestsTo('POST /sms/otp/:type')).toEqual([]);
  await button(page, 'متوجه شدم').click();
  await typeCode(page, bank);

  await expect(success(page)).toBeVisible();
  // The chosen reason has also filled in the description with the same words, and they must be
  // told once. `[^]` matches line breaks too.
  await expect(shown(page, 'بابت پرداخت قرض')).not.toHaveText(/پرداخت قرض[^]*پرداخت قرض/);
  // The fee is the last move, so the transfer itself is the one before it.
  expect(bank.steer.books.ledger.moves.at(-2)?.to).toMatchObject(OUTSIDERS.landlord);
  expect(booked()).toEqual([
    [HOUSE, 'PAYA', -100_000_000],
    [HOUSE, 'FEE', -10_000],
  ]);
});

test('a gift card pays with its static PIN; an answer that is no receipt is called unknown', async ({ page, bank }) => {
  const booked = watchLedger(bank);
  await fillGiftCardTransfer(page, bank);
  await expect(button(page, 'درخواست رمز پویا')).toHaveCount(0);
  // The status says success, but the body holds no receipt. This answer takes the place of the
  // bank's own, so nothing is booked, and yet the app can only call the outcome unknown.
  bank.steer.next('POST /transfer/card', 200, { message: 'ok' });
  await confirm(page);
  await expect(shown(page, 'وضعیت تراکنش نامشخص می باشد.')).toBeVisible();
  await button(page, 'متوجه شدم').click();
  expect(booked()).toEqual([]);

  await fillGiftCardForm(page);
  await confirm(page);
  await expect(success(page)).toBeVisible();
  expect(booked().map(([, ...entry]) => entry)).toEqual([
    ['CARD', -100_000],
    ['FEE', -5_800],
  ]);
});

test('POL from a card is paid by its deposit, and repeated from the history by the same way', async ({
  page,
  bank,
}) => {
  const booked = watchLedger(bank);
  // Runs twice, so it starts at the confirmation page and ends on the transfer tab, where the
  // history can be opened.
  const send = async () => {
    await expect(
      shown(page, `${OUTSIDERS.landlord.number} ${OUTSIDERS.landlord.name} از طریق انتقال پل`),
    ).toBeVisible();
    await button(page, /موضوع پرداخت/).click();
    await button(page, 'اجاره و ودیعه مسکن').click();
    await confirm(page);
    await typeCode(page, bank);
    await button(page, 'بازگشت به خانه').click();
    await page.getByRole('tab', { name: 'انتقال وجه', exact: true }).click();
  };
  await choose(page, bank, 'کارت اصلی', OUTSIDERS.landlord.name);
  await enter(page, '1234567');
  await button(page, /پل.*کارمزد 5٬000 ریال/).click();
  await send();
  await button(page, 'تاریخچه انتقال‌ها').click();
  await button(page, /انتقال پل/).click();
  await button(page, 'تکرار تراکنش').click();
  await send();

  const once = [
    [DAILY, 'POL', -1_234_567],
    [DAILY, 'FEE', -5_000],
  ];
  expect(booked()).toEqual([...once, ...once]);
});
