/*
 * Registers, pays, skips, replaces and cancels automatic transfers, and checks that no sum is sent
 * twice and no outcome is claimed that the app can't know. A test starts either from the form,
 * through openRegistration, or from a weekly order that giveWeeklyOrder puts into the bank's books
 * before the app is opened. Time is set by the test, so the dates on the screen follow from the
 * order's first day and its period. Answers are lost, delayed or replaced on purpose, and the
 * bank's own books then tell what was really done.
 */
import type { Page } from '@playwright/test';
import { contactsOf } from '../../bank/books/contacts';
import { depositNumber } from '../../bank/books/numbers';
import { OUTSIDERS } from '../../bank/seed/month';
import { PASSWORD, PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { partyOf } from '../../bank/views/parties';
import { leaveFor, openApp, passwordField, signIn } from '../signedIn';
import { expect, STILL, test } from '../test';

const DAILY = depositNumber(1234567);
const { landlord } = OUTSIDERS;
/** Saturday, 17 Dey 1418. */
const TODAY = new Date('2040-01-07T10:00+03:30');
/**
 * Gives midnight UTC of a day counted from the start of Dey: 17 becomes 7 January and 20 becomes
 * 10 January. Days past the month's end roll over, so 90 means 80 January, which is 20 March in
 * the leap year 2040.
 */
const dayOfDey = (day: number) => Date.UTC(2040, 0, day - 10);

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first();
const sheet = (page: Page, name: string) => page.getByRole('dialog', { name });
const waiting = (page: Page) => button(page, /در انتظار/);

const typeCode = async (page: Page, bank: Bank) =>
  page.getByLabel('کد تایید', { exact: true }).fill(await bank.steer.code(PEOPLE.sara.phoneNumber));

const openTab = async (page: Page, bank: Bank, now = TODAY) => {
  bank.steer.clock.set(now);
  // The page and the bank must start from the same moment, before the app is opened, or they would
  // disagree about which runs are still to come.
  await page.clock.setSystemTime(now);
  await openApp(page);
  await signIn(page, bank, PEOPLE.sara);
  await page.getByRole('tab', { name: 'انتقال وجه', exact: true }).click();
};

const pickDay = async (page: Page, field: string, day: number) => {
  await page.getByTestId(field).click();
  await page.getByRole('radio', { name: ` ${day} دی` }).click();
  // The day's radio button disappears with the calendar. Until then, the next press could land on
  // the calendar instead of the form.
  await expect(page.getByRole('radio', { name: ` ${day} دی` })).toHaveCount(0);
};

/** Opens the list of destinations, with the landlord's alone in it. */
const findLandlord = async (page: Page) => {
  await page.getByTestId('transfer-destination').click();
  const book = sheet(page, 'مقصد انتقال وجه');
  await book.getByRole('textbox').fill(landlord.name);
  // Until the list is filtered, a row can move away while it is being pressed.
  await expect(book.getByLabel('گزینه‌های بیشتر')).toHaveCount(1);
  return book;
};

/**
 * Goes from the tab to the registration form: a deposit as the source, the landlord as the
 * destination, 2,000,000 rials, and PAYA as the way. `offer` is the text of the entry that is
 * pressed at the end, which decides between a repeated transfer and one on a given date.
 */
const openRegistration = async (page: Page, offer: string) => {
  await page.getByTestId('transfer-source').click();
  await sheet(page, 'انتخاب مبدأ').getByRole('tab', { name: /سپرده/ }).click();
  await sheet(page, 'انتخاب مبدأ').getByText('خرج خانه').click();
  const book = await findLandlord(page);
  await book.getByRole('button', { name: landlord.name }).click();
  await button(page, 'ادامه').click();
  await page.getByLabel('مبلغ (ریال)').fill('2000000');
  await button(page, 'تایید مبلغ انتقال').click();
  await button(page, /پایا/).click();
  await button(page, 'گزینه‌های بیشتر').click();
  await sheet(page, 'پرداخت خودکار').getByText(offer).click();
};

const pickReason = async (page: Page) => {
  await button(page, /موضوع پرداخت \(بابت\)/)
    .last()
    .click();
  await page.getByText('اجاره و ودیعه مسکن').click();
};

/** Creates an order that pays the landlord every week from 20 Dey on. */
const giveWeeklyOrder = (bank: Bank) => {
  const { books } = bank.steer;
  const customer = bank.steer.customer(PEOPLE.sara.nationalCode);
  const account = books.ledger.accounts.find(({ accountNumber }) => accountNumber === DAILY);
  const contact = contactsOf(customer).find(({ number }) => number === landlord.number);
  if (!account || !contact) throw new Error('Sara lacks her deposit or her landlord.');
  // The contact and the order share one id, which ties the saved destination to its automatic
  // transfer. With an order alone, the destination's menu would have nothing to edit or delete.
  contact.automaticTransfer = { id: books.nextId() };
  // With a period of 7 days from 20 Dey, the runs fall on 20 and 27 Dey, then on 4 and 11 Bahman,
  // as Dey has 30 days. The tests below recognise by these dates how many runs were used up.
  books.standingOrders.push({
    ...contact.automaticTransfer,
    customer,
    transfer: { way: 'PAYA', from: partyOf(account), to: landlord, amount: 2_000_000 },
    firstDay: dayOfDey(20),
    lastDay: dayOfDey(90),
    oneTime: false,
    periodicity: 'DAY',
    periodAmount: 7,
    passed: 0,
    runs: [],
  });
};

/**
 * Moves from before the test's day are left out. What remains is reduced to kind and amount; a
 * paid PAYA transfer shows up as two moves, the sum and its fee.
 */
const bookedSinceToday = (bank: Bank) =>
  bank.steer.books.ledger.moves.filter(({ at }) => at >= TODAY.getTime()).map(({ kind, amount }) => [kind, amount]);

test.use(STILL);

test('a weekly transfer is registered once, and paid when its day comes', async ({ page, bank }) => {
  await openTab(page, bank);
  await openRegistration(page, 'انتقال وجه مستمر');
  const register = button(page, 'انتقال وجه مستمر').last();
  await expect(shown(page, 'انتقال وجه پایا')).toBeVisible();
  await register.click();
  await expect(shown(page, 'تاریخ شروع پرداخت الزامی است.')).toBeVisible();
  await pickDay(page, 'startDate', 18);
  // Weekly runs from the 18th to the 29th fall on the 18th and the 25th, and the next would come
  // after the end. So one run is left to wait when the first has been paid.
  await pickDay(page, 'expiredDate', 29);
  await pickReason(page);
  await page.getByRole('radio', { name: 'هر هفته' }).click();
  await register.dblclick();
  // The list of transactions is to fail once, right after the registration. This must be set
  // before the code is typed, because that completes the registration and brings up the list.
  bank.steer.next('GET /automatic-transfer/transactions', 500, {});
  await typeCode(page, bank);
  await expect(shown(page, 'انتقال خودکار ثبت شد.')).toBeVisible();
  await button(page, 'تلاش مجدد، تراکنش‌ها').click();
  await expect(waiting(page)).toBeVisible();
  await expect(shown(page, 'یکشنبه 18 دی 1418')).toBeVisible();

  expect(bookedSinceToday(bank)).toEqual([]);

  // Only the bank's clock moves on, from 17 to 18 Dey, so the first run comes due there. The page
  // learns of it by the refresh.
  bank.steer.clock.advance({ days: 1 });
  await button(page, 'به‌روزرسانی').press('Enter');
  await expect(shown(page, 'یکشنبه 25 دی 1418')).toBeVisible();
  await button(page, /^موفق.*2٬000٬000/).click();
  await expect(shown(page, 'بابت اجاره و ودیعه مسکن')).toBeVisible();

  await page.goBack();
  await expect(waiting(page)).toBeVisible();
  await page.goBack();
  // Back must lead neither to the filled form nor to the final check, where the same sum could be sent again.
  await expect(page.getByTestId('transfer-source')).toBeVisible();
  expect(bank.steer.requestsTo('POST /automatic-transfer')).toHaveLength(1);
  expect(bookedSinceToday(bank)).toEqual([
    ['PAYA', 2_000_000],
    ['FEE', 3_000],
  ]);

  // The app loaded the list of destinations before there was an automatic transfer.
  const book = await findLandlord(page);
  await book.getByLabel('گزینه‌های بیشتر').click();
  await expect(button(page, 'حذف پرداخت خودکار')).toBeVisible();
});

test('where answers are lost, the list tells that a dated transfer was registered, and then paid', async ({
  page,
  bank,
}) => {
  await openTab(page, bank);
  await openRegistration(page, 'انتقال وجه در تاریخ مشخص');
  await pickDay(page, 'expiredDate', 25);
  await pickReason(page);
  // The bank carries out the request and only its answer is lost. The app therefore can't report
  // success, and the waiting transfer in the list is what tells the customer that it was
  // registered.
  bank.steer.cutOff('POST /automatic-transfer');
  await button(page, 'انتقال وجه در تاریخ مشخص').last().click();
  await typeCode(page, bank);
  await button(page, 'متوجه شدم').click();

  await waiting(page).click();
  await expect(sheet(page, 'انتقال پایا')).toContainText(/تاریخ انتقال.*25 دی 1418/);
  // A transfer on a single date has no later run, so leaving out just this one isn't offered.
  await expect(button(page, 'لغو فقط این انتقال خودکار')).toHaveCount(0);
  bank.steer.cutOff('POST /automatic-transfer/transfer');
  await button(page, 'انتقال آنی').click();
  await typeCode(page, bank);
  await button(page, 'متوجه شدم').click();
  await expect(button(page, /^موفق.*2٬000٬000/)).toBeVisible();
  await expect(waiting(page)).toHaveCount(0);
  expect(bookedSinceToday(bank)).toHaveLength(2);
});

test('a cancellation that only a gateway has answered may have been made', async ({ page, bank }) => {
  giveWeeklyOrder(bank);
  await openTab(page, bank);
  await button(page, 'انتقال‌های خودکار').click();
  await waiting(page).click();
  await button(page, 'لغو فقط این انتقال خودکار').click();
  // This status doesn't come from the bank's own logic, so the app must neither confirm the
  // cancellation nor deny it. Both messages below say what may have happened.
  bank.steer.next('POST /automatic-transfer/skip/:id', 499);
  await button(page, 'تایید').click();
  await expect(shown(page, 'ممکن است پرداخت دوره بعدی لغو شده باشد')).toBeVisible();
  await button(page, 'متوجه شدم').click();

  await waiting(page).click();
  await button(page, 'لغو تمامی انتقال‌های خودکار').click();
  bank.steer.next('DELETE /automatic-transfer/:id', 499);
  await button(page, 'تایید').click();
  await expect(shown(page, 'ممکن است انتقال خودکار لغو نشده باشد')).toBeVisible();
});

test('who leaves the list while a run is left out can’t leave out the next one too', async ({ page, bank }) => {
  giveWeeklyOrder(bank);
  await openTab(page, bank);
  // The request is stopped on its way out of the page until letThrough is called. Back is thus
  // pressed while the bank hasn't yet heard of the request.
  let letThrough = () => {};
  const slowLine = new Promise<void>((done) => (letThrough = done));
  await page.route('**/automatic-transfer/skip/*', async (route) => {
    await slowLine;
    await route.continue();
  });
  await button(page, 'انتقال‌های خودکار').click();
  await waiting(page).click();
  await button(page, 'لغو فقط این انتقال خودکار').click();
  const sent = page.waitForRequest('**/automatic-transfer/skip/*');
  await button(page, 'تایید').click();
  await sent;
  await page.goBack();
  await expect(page.getByRole('progressbar', { name: 'در حال انجام درخواست شما' })).toBeVisible();
  letThrough();
  await expect(shown(page, 'پرداخت دوره بعدی لغو شد.')).toBeVisible();
  // One run was left out, that of 20 Dey. A second request would have moved the next run on to 4
  // Bahman.
  await expect(shown(page, '27 دی 1418')).toBeVisible();
});

test('a run is sent at once, the next left out, and the rest cancelled', async ({ page, bank }) => {
  giveWeeklyOrder(bank);
  await openTab(page, bank);
  await button(page, 'انتقال‌های خودکار').click();
  await waiting(page).click();
  await expect(sheet(page, 'انتقال پایا')).toContainText(/شماره شبا مقصد.*دوره.*هر هفته/);
  await button(page, 'انتقال آنی').dblclick();
  await typeCode(page, bank);
  await expect(shown(page, 'پرداخت آنی با موفقیت انجام شد.')).toBeVisible();
  await expect(shown(page, '27 دی 1418')).toBeVisible();

  await waiting(page).click();
  await button(page, 'لغو فقط این انتقال خودکار').click();
  // The double press must count once: leaving out 27 Dey makes 4 Bahman the next run, while two
  // requests would lead to 11 Bahman.
  await button(page, 'تایید').dblclick();
  await expect(shown(page, 'پرداخت دوره بعدی لغو شد.')).toBeVisible();
  await expect(shown(page, ' 4 بهمن 1418')).toBeVisible();

  await waiting(page).click();
  await button(page, 'لغو فقط این انتقال خودکار').click();
  bank.steer.cutOff('POST /automatic-transfer/skip/:id');
  // Both the answer and the list after it are lost. Only the repeated loading, with 11 Bahman as
  // the next run, shows that 4 Bahman was left out.
  bank.steer.next('GET /automatic-transfer/transactions', 500, {});
  await button(page, 'تایید').click();
  await button(page, 'متوجه شدم').click();
  await button(page, 'تلاش مجدد، تراکنش‌ها').click();
  await expect(shown(page, '11 بهمن 1418')).toBeVisible();

  await waiting(page).click();
  await button(page, 'لغو تمامی انتقال‌های خودکار').click();
  await button(page, 'تایید').click();
  await expect(shown(page, 'پرداخت خودکار لغو شد.')).toBeVisible();
  await expect(button(page, /^ناموفق/)).toBeVisible();
  await expect(waiting(page)).toHaveCount(0);
  expect(bookedSinceToday(bank)).toEqual([
    ['PAYA', 2_000_000],
    ['FEE', 3_000],
  ]);
});

test('a run that the bank makes while its list is open can’t be paid or left out a second time', async ({
  page,
  bank,
}) => {
  giveWeeklyOrder(bank);
  await openTab(page, bank, new Date('2040-01-10T07:50+03:30'));
  await button(page, 'انتقال‌های خودکار').click();
  await expect(waiting(page)).toBeVisible();
  // The list was loaded at 07:50 on 20 Dey, and the bank makes that day's run before 08:10. The
  // row on the screen is now out of date, and pressing it must lead to a fresh list instead of the
  // run's actions.
  bank.steer.clock.advance({ minutes: 20 });
  await waiting(page).click();
  await expect(shown(page, 'این انتقال دیگر در انتظار نیست.')).toBeVisible();
  await expect(button(page, /^موفق.*2٬000٬000/)).toBeVisible();
  await expect(shown(page, '27 دی 1418')).toBeVisible();
  await waiting(page).click();
  await expect(button(page, 'انتقال آنی')).toBeVisible();
});

test("a saved destination's automatic transfer isn't thought to be cancelled, though the answer is lost in a long absence", async ({
  page,
  bank,
}) => {
  giveWeeklyOrder(bank);
  await openTab(page, bank);
  const book = await findLandlord(page);
  const openMenu = async () => {
    await expect(book.getByLabel('گزینه‌های بیشتر')).toHaveCount(1);
    await book.getByLabel('گزینه‌های بیشتر').click();
    await expect(button(page, 'ویرایش عنوان')).toBeVisible();
  };
  const cancel = button(page, 'حذف پرداخت خودکار');

  bank.steer.next('DELETE /automatic-transfer/:id', 400, { code: 'BUSY', title: 'لغو نشد' });
  await openMenu();
  await cancel.click();
  await expect(shown(page, 'لغو نشد')).toBeVisible();
  await openMenu();
  const late = bank.steer.hold('DELETE /automatic-transfer/:id');
  // The held answer will be a 504, released while the app is locked. It doesn't tell whether the
  // order was cancelled, so the doubt must be shown after the password.
  bank.steer.next('DELETE /automatic-transfer/:id', 504);
  await cancel.click();
  await late.arrived;
  await leaveFor(page, 1000);
  late.release();
  await passwordField(page).fill(PASSWORD);
  await passwordField(page).press('Enter');
  await expect(shown(page, 'ممکن است انتقال خودکار لغو نشده باشد')).toBeVisible();
  expect(bank.steer.books.standingOrders.filter(({ isCancelled }) => !isCancelled)).toHaveLength(1);
});

test("a saved destination's automatic transfer is replaced, after a refusal that loses nothing", async ({
  page,
  bank,
}) => {
  giveWeeklyOrder(bank);
  await openTab(page, bank);
  const book = await findLandlord(page);
  await book.getByLabel('گزینه‌های بیشتر').click();
  await button(page, 'ویرایش پرداخت خودکار').click();
  const form = sheet(page, 'پرداخت خودکار');
  await form.getByTestId('deposit').click();
  await sheet(page, 'انتخاب سپرده').getByText('خرج خانه').click();
  await form.getByLabel('مبلغ(ریال)').fill('۵۰۰');
  await pickDay(page, 'startDate', 22);
  await pickDay(page, 'expiredDate', 29);
  await pickReason(page);
  await button(page, /نوع انتقال‌وجه/).click();
  await sheet(page, 'نوع انتقال‌وجه').getByText('پایا').click();
  await form.getByRole('button', { name: 'تایید' }).click();
  await typeCode(page, bank);
  await expect(shown(page, 'انتقال خودکار ثبت نشد')).toBeVisible();

  // Only the amount is typed again. The deposit, days, reason and way must have survived the
  // refusal of 500 rials, or the form couldn't be sent now.
  await form.getByLabel('مبلغ(ریال)').fill('3000000');
  await form.getByRole('button', { name: 'تایید' }).click();
  await typeCode(page, bank);
  await expect(shown(page, 'انتقال خودکار ثبت شد.')).toBeVisible();
  await expect(form).toHaveCount(0);
  // An array must match in length too, so exactly one order is active: the new one. The old order
  // from 20 Dey must have been cancelled.
  expect(bank.steer.books.standingOrders.filter(({ isCancelled }) => !isCancelled)).toMatchObject([
    { firstDay: dayOfDey(22), transfer: { amount: 3_000_000, to: { number: landlord.number } } },
  ]);
});
