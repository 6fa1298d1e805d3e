/*
 * Picks the two ends of a transfer and checks that what the customer chose or typed last is what
 * counts, even if an older answer comes late. "Continue" asks the bank for the limits of the pair,
 * and only a usable answer leads on to the amount. A number that isn't saved is looked up to show
 * its holder. The tests hold, refuse or lose these answers, and change the choice meanwhile.
 */
import type { Page } from '@playwright/test';
import { contactsOf } from '../../bank/books/contacts';
import { cardNumber, iban, OWN_CARDS } from '../../bank/books/numbers';
import { OUTSIDERS } from '../../bank/seed/month';
import { PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { partyFor } from '../../bank/views/parties';
import { openApp, signIn } from '../signedIn';
import { expect, STILL, test } from '../test';

const LOOKUP = 'GET /user/:number/info';
const LIMITS = 'GET /transfer/amounts';
const REFUSAL = { title: 'انجام نشد', message: 'دوباره تلاش کنید.' };
const SARAS_CARD = cardNumber(OWN_CARDS, 101234567);
const STRANGERS_CARD = cardNumber('589463', 111222333);
const STRANGERS_IBAN = iban('555666', '013');

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const source = (page: Page) => page.getByTestId('transfer-source');
const destination = (page: Page) => page.getByTestId('transfer-destination');
const sources = (page: Page) => page.getByRole('dialog', { name: 'انتخاب مبدأ' });
const book = (page: Page) => page.getByRole('dialog', { name: 'مقصد انتقال وجه' });
const row = (page: Page, name: string) => book(page).getByRole('button', { name });
const goOn = (page: Page) => page.getByRole('button', { name: 'ادامه' });
/**
 * The constant for the IBAN starts with IR, but the bank's books know the number by its digits
 * alone.
 */
const holderOf = (bank: Bank, number: string) => partyFor(bank.steer.books, number.replace('IR', ''))!.name;

const openTab = async (page: Page, bank: Bank) => {
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
  await tab(page, 'انتقال وجه').click();
};

test('a card and a saved destination lead to the amount, unless the bank says no or the customer has left', async ({
  page,
  bank,
}) => {
  // Set before the app is opened, as the sources are requested while the tab opens. The refusal
  // must not last: the same list is used right afterwards.
  bank.steer.next('GET /contact/sources/:type', 400, REFUSAL);
  await openTab(page, bank);
  await expect(page.getByText(REFUSAL.title)).toBeVisible();

  const choose = async () => {
    await source(page).click();
    await sources(page).getByText('کارت اصلی').click();
    await expect(goOn(page)).toBeDisabled();
    await destination(page).click();
    await expect(row(page, 'کارت سفر')).toBeVisible();
    // The card that was just chosen as the source is missing among the destinations, so it can't
    // pay itself.
    await expect(row(page, 'کارت اصلی')).toBeHidden();
    await row(page, OUTSIDERS.mother.name).click();
    await expect(destination(page)).toContainText(OUTSIDERS.mother.name);
  };
  await choose();
  bank.steer.next(LIMITS, 200, { limitations: [] });
  await goOn(page).click();
  await expect(page.getByText('امکان واریز به این مقصد وجود ندارد.')).toBeVisible();
  await tab(page, 'تاورو').click();
  await tab(page, 'انتقال وجه').click();

  await choose();
  const late = bank.steer.hold(LIMITS);
  await goOn(page).click();
  await late.arrived;
  await tab(page, 'تاورو').click();
  // The wait starts before the release, or the answer could slip by. Once it has come, the empty
  // fields prove that it neither moved the page on nor brought back the old choice.
  const answered = page.waitForResponse(/transfer\/amounts/);
  late.release();
  await answered;
  await tab(page, 'انتقال وجه').click();
  await expect(source(page)).toHaveText('انتخاب مبدأ');
  await expect(destination(page)).toHaveText('نوشتن یا جستجوی مقصد');

  await choose();
  await goOn(page).click();
  await expect(source(page)).toBeHidden();
  expect(bank.steer.requestsTo(LIMITS).at(-1)?.query).toEqual({
    source: SARAS_CARD,
    destination: OUTSIDERS.mother.number,
  });
});

test('a customer who returns to the tab needn’t wait for the answer to the choice left behind', async ({
  page,
  bank,
}) => {
  await openTab(page, bank);
  const choose = async (card: string) => {
    // On the second round the first answer is still held. The short limit makes the test fail soon
    // if the loading state of the abandoned choice still blocks the field.
    await source(page).click({ timeout: 5000 });
    await sources(page).getByText(card).click();
    await destination(page).click();
    await row(page, OUTSIDERS.mother.name).click();
    await goOn(page).click();
  };
  const late = bank.steer.hold(LIMITS);
  await choose('کارت اصلی');
  await late.arrived;
  await tab(page, 'تاورو').click();
  await tab(page, 'انتقال وجه').click();
  await choose('کارت سفر');
  await expect(source(page)).toBeHidden();
  await expect(page.getByText('کارت سفر').filter({ visible: true })).toBeVisible();
  late.release();
});

test.describe('quick fingers', () => {
  test.use(STILL);

  test('who is chosen last is paid, though the press on "continue" or its answer is still on the way', async ({
    page,
    bank,
  }) => {
    // The clock must be replaced before the app is loaded, so that its timers can be stopped
    // later.
    await page.clock.install();
    await openTab(page, bank);
    await source(page).tap();
    await sources(page).getByText('کارت اصلی').tap();
    await destination(page).tap();
    await row(page, OUTSIDERS.mother.name).tap();
    await expect(book(page)).toHaveCount(0);

    // Both touches come within the time for which a button waits for further presses.
    await page.clock.pauseAt(Date.now() + 1000);
    await goOn(page).tap();
    await destination(page).tap();
    await page.clock.runFor(1000);
    await page.clock.resume();
    await row(page, OUTSIDERS.friend.name).tap();
    await expect(destination(page)).toContainText(OUTSIDERS.friend.name);
    // A second has passed, so the delayed press on "continue" would have sent its request by now.
    // Opening the destinations must have cancelled it.
    expect(bank.steer.requestsTo(LIMITS)).toEqual([]);

    const late = bank.steer.hold(LIMITS);
    await goOn(page).click();
    await late.arrived;
    // The loading layer blocks touches, but not keys. On a phone it doesn't block a finger either that was on the field
    // before.
    await source(page).press('Enter');
    await expect(sources(page)).toBeVisible();
    const answered = page.waitForResponse(/transfer\/amounts/);
    late.release();
    // The answer for the first card arrives while the sources are open. It must not lead to the
    // amount, because the customer is about to pick another card.
    await answered;
    await sources(page).getByText('کارت سفر').tap();
    await goOn(page).tap();
    await expect(source(page)).toBeHidden();
    await expect(page.getByText(OUTSIDERS.friend.name).filter({ visible: true })).toBeVisible();
    await expect(page.getByText('کارت سفر').filter({ visible: true })).toBeVisible();

    await page.goBack();
    await expect(source(page)).toHaveText('انتخاب مبدأ');
    await expect(destination(page)).toHaveText('نوشتن یا جستجوی مقصد');
  });
});

test('the holder shown is that of the number in the field, whatever is late or fails', async ({ page, bank }) => {
  await openTab(page, bank);
  await destination(page).click();
  const field = book(page).getByRole('textbox');
  const [cardHolder, ibanHolder] = [holderOf(bank, STRANGERS_CARD), holderOf(bank, STRANGERS_IBAN)];
  // With equal names, the checks below couldn't tell whose holder is shown.
  expect(cardHolder).not.toBe(ibanHolder);

  await field.fill(STRANGERS_CARD);
  await expect(row(page, cardHolder)).toBeVisible();

  bank.steer.next(LOOKUP, 400, REFUSAL);
  // A space goes in after every fourth character, as in "IR12 3456 ". The field must drop them
  // all.
  await field.fill(STRANGERS_IBAN.replace(/.{4}/g, '$& '));
  await expect(field).toHaveValue(STRANGERS_IBAN);
  await expect(book(page).getByText('نام صاحب این شماره دریافت نشد.')).toBeVisible();
  await expect(row(page, cardHolder)).toBeHidden();

  const late = bank.steer.hold(LOOKUP);
  await row(page, 'تلاش مجدد').click();
  await late.arrived;
  await field.fill(STRANGERS_CARD);
  await expect(row(page, cardHolder)).toBeVisible();
  // Several lookups go to the same route, so the late one is recognised by the IBAN's digits in
  // its address. Only after it has come does the absence of its holder mean anything.
  const answered = page.waitForResponse(new RegExp(STRANGERS_IBAN.slice(2)));
  late.release();
  await answered;
  await expect(row(page, ibanHolder)).toBeHidden();
  await row(page, cardHolder).click();
  await expect(destination(page)).toContainText(cardHolder);
  await expect(destination(page)).toContainText(STRANGERS_CARD.replace(/.{4}(?=.)/g, '$& '));
});

test('a number is pasted from a message, or typed in Persian digits from card to IBAN', async ({
  page,
  bank,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await openTab(page, bank);
  await page.evaluate((text) => navigator.clipboard.writeText(text), `سلام، به ${STRANGERS_IBAN} بریز`);
  await destination(page).click();
  const field = book(page).getByRole('textbox');
  await row(page, 'جاگذاری شبا از متن کپی شده').click();
  await expect(field).toHaveValue(STRANGERS_IBAN);
  await expect(row(page, holderOf(bank, STRANGERS_IBAN))).toBeVisible();
  await row(page, 'پاک کردن').click();

  const saved = OUTSIDERS.landlord.number;
  // Each digit serves as the index of its Persian form, so 5 becomes ۵.
  const persian = saved.replace(/\d/g, (digit) => '۰۱۲۳۴۵۶۷۸۹'[Number(digit)]!);
  await field.pressSequentially(persian.slice(0, 16));
  // Sixteen digits could be a whole card number, so they are grouped as one, like
  // 1234-5678-9012-3456. The digits that follow turn the same entry into an IBAN: the hyphens go
  // and IR is put in front.
  await expect(field).toHaveValue(saved.slice(0, 16).replace(/.{4}(?=.)/g, '$&-'));
  await field.pressSequentially(persian.slice(16));
  await expect(field).toHaveValue(`IR${saved}`);
  await expect(row(page, OUTSIDERS.mother.name)).toBeHidden();
  await row(page, OUTSIDERS.landlord.name).click();
  // This one lookup was for the pasted IBAN. Neither the sixteen digits on the way nor the
  // landlord's saved number may cause another.
  expect(bank.steer.requestsTo(LOOKUP)).toHaveLength(1);

  await expect(book(page)).toBeHidden();
  await destination(page).click();
  await expect(field).toHaveValue('');
});

test('a saved destination is renamed and deleted, and comes back when the bank refuses', async ({ page, bank }) => {
  await openTab(page, bank);
  await destination(page).click();
  await book(page).getByRole('textbox').fill(OUTSIDERS.friend.name);
  const saved = () =>
    contactsOf(bank.steer.customer(PEOPLE.sara.nationalCode)).find(({ number }) => number === OUTSIDERS.friend.number);
  const choose = async (name: string) => {
    // The search must have left a single row, or the press could open the menu of another
    // destination.
    await expect(row(page, 'گزینه‌های بیشتر')).toHaveCount(1);
    await row(page, 'گزینه‌های بیشتر').click();
    await page.getByRole('button', { name, exact: true }).click();
  };

  await choose('ویرایش عنوان');
  await expect(page.getByRole('textbox', { name: 'عنوان' })).toHaveValue(OUTSIDERS.friend.name);
  await page.getByRole('textbox', { name: 'عنوان' }).fill(' دنگ سفر ');
  await page.getByRole('button', { name: 'ذخیره' }).click();
  await expect(row(page, 'دنگ سفر')).toBeVisible();
  // The title was typed with a space at either end and is stored without them. The bank is polled,
  // since the list can show the new name before the request is done.
  await expect.poll(() => saved()?.title).toBe('دنگ سفر');

  bank.steer.next('DELETE /contact/:id', 400, REFUSAL);
  await choose('حذف');
  await expect(page.getByText(REFUSAL.title)).toBeVisible();
  await expect(row(page, 'دنگ سفر')).toBeVisible();

  // The answer and the next list are lost, so nothing shows that the destination still exists.
  bank.steer.cutOff('DELETE /contact/:id');
  bank.steer.next('GET /contact/destinations', 500, {});
  await choose('حذف');
  await expect(row(page, 'دنگ سفر')).toBeHidden();
  await row(page, 'تلاش مجدد، فهرست مقصدها').click();
  await expect.poll(saved).toBeUndefined();
  await expect(row(page, 'تلاش مجدد')).toHaveCount(0);
  await expect(book(page).getByRole('heading', { name: OUTSIDERS.friend.name })).toBeHidden();
});

test.describe('on a narrow phone', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('an IBAN stays on one line, in its field and above the amount', async ({ page, bank }) => {
    // Counts the lines of each visible occurrence of the IBAN. Wrapped text has rectangles at
    // different heights, so tops of 100 and 120 would give 2. The expected [1] thus means one
    // occurrence on one line.
    const lines = () =>
      page
        .getByText(STRANGERS_IBAN)
        .filter({ visible: true })
        .evaluateAll((numbers) =>
          numbers.map((number) => {
            const text = document.createRange();
            text.selectNodeContents(number);
            return new Set([...text.getClientRects()].map(({ top }) => top)).size;
          }),
        );
    await openTab(page, bank);
    await source(page).click();
    await sources(page).getByRole('tab', { name: 'سپرده‌ها' }).click();
    await sources(page).getByText('خرج خانه').click();
    await destination(page).click();
    await book(page).getByRole('textbox').fill(STRANGERS_IBAN);
    await row(page, holderOf(bank, STRANGERS_IBAN)).click();
    // The list shows the IBAN as well, and would add to the count until it has closed.
    await expect(book(page)).toBeHidden();
    await expect.poll(lines).toEqual([1]);

    await goOn(page).click();
    await expect(source(page)).toBeHidden();
    await expect.poll(lines).toEqual([1]);
  });
});
