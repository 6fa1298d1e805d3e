/*
 * Checks that Home and the pages around it show the customer's present balances, whatever happens
 * to the requests. Most tests change the ledger directly, behind the app's back, then refresh or
 * move between pages and look for the new amount. Held, failed and aborted requests create the
 * late answers and broken connections. The remaining tests cover the long press on a deposit, the
 * lock after an absence, links from the widgets and the referral code.
 */
import type { Locator, Page } from '@playwright/test';
import { homeOf } from '../../bank/routes/widgetcatalogue';
import { PASSWORD, PEOPLE } from '../../bank/seed/people';
import type { Bank } from '../../bank/serve';
import { homeHasAsked, identify, leaveFor, openApp, passwordField, signIn, tapNotification } from '../signedIn';
import { repeatTopUp } from '../payments/paying';
import { expect, test } from '../test';

const { sara, babak } = PEOPLE;

/**
 * These are the ledger's own objects, so a balance read later from the same account includes
 * payments made in between. Keep a written copy where the old amount is needed.
 */
const accountsOf = (bank: Bank) => bank.steer.books.ledger.accountsOf(bank.steer.customer(sara.nationalCode));
/** The route of the deposits widget alone. Home requests all widgets at once, and the requests arrive in any order. */
const depositsWidget = (bank: Bank) => {
  const { widgets } = homeOf(bank.steer.customer(sara.nationalCode));
  return `GET /widgets/data/${widgets.find(({ type }) => type === 'deposit')?.id}` as const;
};
/**
 * Gives the form in which the app shows amounts: 7000001 becomes 7٬000٬001, with Latin digits and
 * the Arabic thousands separator.
 */
const written = (amount: number) => amount.toLocaleString('en-US').replaceAll(',', '٬');
/**
 * The title must open the button's name and be followed by a space and a digit, so buttons that
 * only mention the deposit don't match.
 */
const deposit = (page: Page, title: string) => page.getByRole('button', { name: new RegExp(`^${title} \\d`) });
/**
 * Refreshes with the keyboard through the update button, so no test depends on the gesture.
 */
const pull = (page: Page) => page.getByRole('button', { name: 'به‌روزرسانی' }).press('Enter');

/** Holds a deposit until the app requests its details. */
const hold = async (page: Page, title: string) => {
  // Listening starts before the press, or a quick request could be missed and the mouse would
  // never be released.
  const asked = page.waitForRequest(/deposits\/\d/);
  await deposit(page, title).hover();
  await page.mouse.down();
  await asked;
  await page.mouse.up();
};

/**
 * Pays into the first deposit in the ledger alone. The app learns of it only when it next asks the
 * bank. The result is the new balance as the app would write it, and since amounts add up, each
 * call gives a text that no earlier balance could match.
 */
const payIn = (bank: Bank, amount: number) => {
  const [account] = accountsOf(bank);
  if (!account) throw new Error('She has no deposit.');
  const to = { number: account.accountNumber, name: 'سارا', contactType: 'DEPOSIT', account } as const;
  bank.steer.books.ledger.move({
    kind: 'SALARY',
    amount,
    from: { number: '', name: 'کارفرما', contactType: 'IBAN' },
    to,
  });
  return written(account.balance);
};

// Signing in is left to the tests, because some must prepare a failure before Home's first
// requests or use another customer.
test.beforeEach(({ page }) => openApp(page));

test('the customer sees her money after the sign-in, for one refresh of an expired token and no request too many', async ({
  page,
  bank,
}) => {
  await identify(page, bank, sara);
  // Stops the app between the sign-in and the loading of Home, which leaves a moment to expire the
  // token that it has just received.
  const widgets = bank.steer.hold('GET /widgets/mine');
  await passwordField(page).fill(PASSWORD);
  await passwordField(page).press('Enter');
  await widgets.arrived;
  bank.steer.expire(sara.nationalCode);
  // Requests up to here belong to the sign-in and are cut off from the counts below.
  const before = bank.steer.requests.length;
  widgets.release();

  const shown = accountsOf(bank).slice(0, 3);
  for (const { title, balance } of shown) await expect(deposit(page, title)).toContainText(written(balance));
  await expect(page.getByText('همه‌ی 4 سپرده')).toBeVisible();
  const sent = (status: number) =>
    bank.steer.requests
      .slice(before)
      .filter((request) => request.status === status)
      .map(({ method, path }) => `${method} ${path}`);
  // Every request that was refused because of the expired token is sent again.
  await expect.poll(() => sent(401).filter((request) => !sent(200).includes(request))).toEqual([]);
  expect(sent(200)).toContain('POST /auth/token');
  // A Set drops repeats, so the lists are equal only if no request succeeded twice. For a, b, a it
  // would give a, b and fail. This also limits the token refresh to one.
  expect(sent(200)).toEqual([...new Set(sent(200))]);
});

test('pulling brings new balances, and an answer that is late does not bring the old ones back', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, sara);
  const [first] = accountsOf(bank);
  await expect(deposit(page, first?.title ?? '')).toBeVisible();

  const late = bank.steer.hold(depositsWidget(bank));
  await pull(page);
  // The first pull has to reach the bank before the payment is made, so that its request is the
  // older of the two.
  const { path } = await late.arrived;
  const balance = payIn(bank, 7_000_001);
  await pull(page);
  await expect(deposit(page, 'خرج خانه')).toContainText(balance);
  const answer = page.waitForResponse(`**${path}`);
  late.release();
  // Waits for the whole body. Otherwise the last check could pass merely because the late answer
  // was still on its way.
  await (await answer).finished();
  await expect(deposit(page, 'خرج خانه')).toContainText(balance);
});

test('pulling on the page of a deposit or a card brings the balance with the payment that changed it', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, sara);
  // The page of the card shows the balance of the first deposit too, so one payment serves both
  // turns.
  for (const account of [deposit(page, 'خرج خانه'), page.getByRole('button', { name: /کارت اصلی/ })]) {
    await account.click();
    const balance = page.getByRole('button', { name: 'موجودی کل' });
    await expect(balance).toContainText(written(accountsOf(bank)[0]?.balance ?? 0));
    // The page must have finished loading before the payment. Otherwise its first load could
    // already bring the new balance and the pull would prove nothing.
    await expect(page.getByRole('heading', { name: /\d{4}$/ }).first()).toBeVisible();
    const paid = payIn(bank, 7_000_001);
    await pull(page);
    await expect(balance).toContainText(paid);
    await page.goBack();
  }
});

test('whichever page is pulled, no other goes on showing the old balance', async ({ page, bank }) => {
  await signIn(page, bank, sara);
  const accounts = page.getByRole('tab', { name: 'کارت و سپرده' });
  const home = page.getByRole('tab', { name: 'تاورو', exact: true });
  // Visited first so that this tab has an old balance to show when it is opened again.
  await accounts.click();
  await expect(deposit(page, 'خرج خانه')).toBeVisible();

  await home.click();
  const onHome = payIn(bank, 7_000_001);
  await pull(page);
  await accounts.click();
  await expect(deposit(page, 'خرج خانه')).toContainText(onHome);

  const onTab = payIn(bank, 7_000_001);
  await pull(page);
  await home.click();
  await expect(deposit(page, 'خرج خانه')).toContainText(onTab);

  await deposit(page, 'خرج خانه').click();
  const onItsPage = payIn(bank, 7_000_001);
  await pull(page);
  await page.goBack();
  await expect(deposit(page, 'خرج خانه')).toContainText(onItsPage);

  // No pull follows this payment. Opening the deposit must be enough to bring the new balance, and
  // Home must then take it over.
  const unnoticed = payIn(bank, 7_000_001);
  await deposit(page, 'خرج خانه').click();
  await expect(page.getByRole('button', { name: 'موجودی کل' })).toContainText(unnoticed);
  await page.goBack();
  await expect(deposit(page, 'خرج خانه')).toContainText(unnoticed);
});

test('once a page has shown money that came in, Home shows it too, as soon as the line allows', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, sara);
  await homeHasAsked(bank);
  const home = page.getByRole('tab', { name: 'تاورو', exact: true });
  const accounts = page.getByRole('tab', { name: 'کارت و سپرده' });
  const balance = page.getByRole('button', { name: 'موجودی کل' });
  const sources = page.getByRole('dialog', { name: 'انتخاب مبدأ' });

  // Each entry pairs a way to open a page with the place where the new money must appear. The
  // functions run only in their turn, after that turn's payment.
  const pages: [open: () => Promise<unknown>, shown: Locator][] = [
    [() => accounts.click(), deposit(page, 'خرج خانه')],
    [() => page.getByRole('button', { name: /کارت اصلی/ }).click(), balance],
    [
      async () => {
        await page.getByRole('tab', { name: 'انتقال وجه' }).click();
        await page.getByTestId('transfer-source').click();
      },
      sources,
    ],
    [() => hold(page, 'خرج خانه'), page.getByRole('dialog', { name: 'جزئیات سپرده' })],
  ];
  for (const [open, shown] of pages) {
    const paid = payIn(bank, 7_000_001);
    await open();
    await expect(shown).toContainText(paid);
    // Some of these pages cover the tabs and have to be left first. The check answers at once,
    // without waiting.
    if (!(await home.isVisible())) await page.goBack();
    await home.click();
    await expect(deposit(page, 'خرج خانه')).toContainText(paid);
  }

  const paid = payIn(bank, 7_000_001);
  await deposit(page, 'خرج خانه').click();
  await expect(balance).toContainText(paid);
  let failed = 0;
  // Set before going back, so that Home's attempt to catch up meets a broken line.
  await page.route('**/api/**', (route) => {
    failed += 1;
    return route.abort();
  });
  await page.goBack();
  // She has four deposits, so at least five requests must fail. Only then is it certain that Home
  // has tried and that a missing error message means something.
  await expect.poll(() => failed).toBeGreaterThan(accountsOf(bank).length);
  await expect(page.getByText('یه چیزی سرجاش نیست!')).toHaveCount(0);
  await page.unroute('**/api/**');
  // Leaving and returning must make Home try again, since its first attempt was lost.
  await accounts.click();
  await home.click();
  await expect(deposit(page, 'خرج خانه')).toContainText(paid);
});

test('a pull loads only the page in front, and spoils no other one if it fails', async ({ page, bank }) => {
  await signIn(page, bank, sara);
  await homeHasAsked(bank);
  const home = page.getByRole('tab', { name: 'تاورو', exact: true });
  await page.getByRole('tab', { name: 'کارت و سپرده' }).click();
  await expect(deposit(page, 'خرج خانه')).toBeVisible();

  const failed: string[] = [];
  page.on('requestfailed', (request) => failed.push(request.url()));
  await page.route('**/api/**', (route) => route.abort());
  await pull(page);
  await expect(page.getByText('مشکل در برقراری ارتباط با سرور')).toBeVisible();
  // Exactly one request may fail. A second entry would mean that the pull had also reloaded a page
  // behind this one.
  expect(failed).toEqual([expect.stringMatching('/deposits')]);

  await home.click();
  // The failed pull is counted too. Waiting for Home's own failures makes sure that the deposit
  // below has survived them.
  await expect.poll(() => failed.length).toBeGreaterThan(accountsOf(bank).length);
  await expect(deposit(page, 'خرج خانه')).toBeVisible();
  await expect(page.getByText('یه چیزی سرجاش نیست!')).toHaveCount(0);
});

test('a deposit that is opened again shows the present balance, though an answer came after it had been closed', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, sara);
  const slow = bank.steer.hold('GET /deposits/:accountNumber');
  await deposit(page, 'خرج خانه').click();
  await slow.arrived;
  await page.goBack();
  const answer = page.waitForResponse(/deposits\/\d/);
  slow.release();
  await (await answer).finished();
  // Made after the delayed answer has fully arrived, so that answer can only contain the old
  // balance, and the second opening has to ask again.
  const paid = payIn(bank, 7_000_001);
  await deposit(page, 'خرج خانه').click();
  await expect(page.getByRole('button', { name: 'موجودی کل' })).toContainText(paid);
});

test('after a payment whose answer was lost, no page shows the old balance while the bank can’t be asked', async ({
  page,
  bank,
}) => {
  await signIn(page, bank, sara);
  const [first] = accountsOf(bank);
  // Kept as text, because the account object itself will change with the payment.
  const before = written(first?.balance ?? 0);
  await page.getByRole('tab', { name: 'کارت و سپرده' }).click();
  await page.getByRole('tab', { name: /سپرده‌ها/ }).click();
  // Pages behind the tab may contain the same amount, so only visible text counts.
  await expect(page.getByText(before).filter({ visible: true })).toBeVisible();
  await repeatTopUp(page);

  // The payment goes through at the bank but its answer never arrives, so the app cannot tell
  // whether the money has left.
  bank.steer.cutOff('POST /topup/buy');
  // Covers the data of all widgets and the two lists, but not a single deposit: /api/deposits
  // matches, /api/deposits/12 does not.
  const balances = /api\/(widgets\/data|deposits$|cards$)/;
  let failed = 0;
  await page.route(balances, (route) => {
    failed += 1;
    return route.fulfill({ status: 504, body: 'Gateway Timeout' });
  });
  await page.getByRole('button', { name: 'تایید و پرداخت' }).click();
  await page.getByLabel('کد تایید', { exact: true }).fill(await bank.steer.code(sara.phoneNumber));
  await expect(page.getByText('وضعیت تراکنش نامشخص می باشد.')).toBeVisible();
  await expect.poll(() => failed).toBeGreaterThan(8);
  // The app reloads balances by itself here, and the failure of that must not add a second message
  // to the one about the payment.
  await expect(page.getByText('خطا سمت سرور')).toHaveCount(0);
  await page.getByRole('button', { name: 'متوجه شدم' }).click();

  await tapNotification(page, { internalPage: 'Deposits' });
  await expect(page.getByText('فهرست سپرده‌ها دریافت نشد.')).toBeVisible();
  await page.getByRole('tab', { name: 'تاورو', exact: true }).click();
  await expect(page.getByRole('button', { name: 'تلاش مجدد، سپرده‌ها' })).toBeVisible();
  // Counts hidden elements as well, so the old amount may not remain even in a page behind.
  await expect(page.getByText(before)).toHaveCount(0);

  await page.unroute(balances);
  await pull(page);
  await expect(deposit(page, 'خرج خانه')).toContainText(written(first?.balance ?? 0));
  // Proves that the payment did change the balance. Without this, the old amount would have been
  // right all along.
  expect(written(first?.balance ?? 0)).not.toBe(before);
});

test('a widget that did not come says so in its place and can be tried again', async ({ page, bank }) => {
  // Prepared before the sign-in, because Home requests its widgets as soon as it opens.
  bank.steer.next(depositsWidget(bank), 500, {});
  await signIn(page, bank, sara);
  await page.getByRole('button', { name: 'تلاش مجدد، سپرده‌ها' }).click();
  await expect(deposit(page, 'خرج خانه')).toBeVisible();
});

test('a widget that did not come is loaded when the customer comes back to Home', async ({ page, bank }) => {
  bank.steer.next(depositsWidget(bank), 500, {});
  await signIn(page, bank, sara);
  await expect(page.getByRole('button', { name: 'تلاش مجدد، سپرده‌ها' })).toBeVisible();
  await page.getByRole('tab', { name: 'کارت و سپرده' }).click();
  await expect(deposit(page, 'خرج خانه')).toBeVisible();
  // The retry button is not touched in this test: returning to Home has to load the missing
  // widget.
  await page.getByRole('tab', { name: 'تاورو', exact: true }).click();
  await expect(deposit(page, 'خرج خانه')).toBeVisible();
});

test('a long press shows what can be done with a deposit, and never with another one', async ({
  page,
  bank,
  context,
}) => {
  // Needed to read the clipboard back further down.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await signIn(page, bank, sara);
  const [daily, house] = accountsOf(bank);
  if (!daily || !house) throw new Error('She has no deposits.');

  // Delays the details of the first deposit only, so they arrive while the popup of the second is
  // open. The copied number shows which deposit the popup acts on.
  const late = bank.steer.hold(`GET /deposits/${daily.accountNumber}`);
  await hold(page, daily.title);
  await page.goBack();
  await hold(page, house.title);
  await expect(page.getByText('واریز به این سپرده')).toBeVisible();
  const answer = page.waitForResponse(/deposits\/\d/);
  late.release();
  await (await answer).finished();
  await page.getByRole('button', { name: 'کپی شماره سپرده' }).click();
  await expect(page.getByText('شماره سپرده کپی شد.')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toContain(house.accountNumber);

  // A right click opens the same actions as a long press, without having to wait for the details.
  await deposit(page, house.title).click({ button: 'right' });
  await page.getByRole('button', { name: 'منتخب' }).click();
  await expect(page.getByText('از سپرده‌های منتخب حذف شد.')).toBeVisible();
  expect(bank.steer.requestsTo('POST /deposits/:id/favorite')).toHaveLength(1);

  await deposit(page, house.title).click({ button: 'right' });
  await page.getByRole('button', { name: 'برداشت از این سپرده' }).click();
  await expect(page.getByRole('tab', { name: 'انتقال وجه' })).toHaveAttribute('aria-selected', 'true');
});

test('a deposit that she was looking at waits behind the password when she was away', async ({ page, bank }) => {
  await signIn(page, bank, sara);
  await deposit(page, 'سفر شمال').click({ button: 'right' });
  const copy = page.getByRole('button', { name: 'کپی شماره سپرده' });
  await expect(copy).toBeVisible();
  await leaveFor(page, 180);
  await expect(passwordField(page)).toBeVisible();
  // Behind the password the popup must be gone from the page, not just covered. It comes back
  // after the password without being opened again.
  await expect(copy).toHaveCount(0);
  await passwordField(page).fill(PASSWORD);
  await passwordField(page).press('Enter');
  await expect(copy).toBeVisible();
});

test('the deposits lead to one of them and to all', async ({ page, bank }) => {
  await signIn(page, bank, sara);
  await deposit(page, 'سفر شمال').click();
  await expect(page.getByRole('button', { name: 'کپی شماره شبا' })).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: 'همه‌ی 4 سپرده' }).click();
  await expect(page.getByRole('tab', { name: 'سپرده‌ها' })).toHaveAttribute('aria-selected', 'true');
});

test('a new customer names whoever has invited them, and is not asked again', async ({ page, bank }) => {
  await signIn(page, bank, babak);
  await page.getByText('کد معرف دارید؟').click();
  const code = page.getByRole('textbox', { name: 'کد معرف' });
  // Differs from the accepted code only in its first letter, so upper and lower case matter.
  await code.fill('sara5679');
  await code.press('Enter');
  await expect(page.getByText('کسی با این کد معرف پیدا نشد.')).toBeVisible();

  await code.fill('Sara5679');
  await code.press('Enter');
  await expect(page.getByText('کد معرف شما با موفقیت ثبت شد.')).toBeVisible();
  // Both the field and the question must disappear, so that she cannot enter a second code.
  await expect(code).toHaveCount(0);
  await expect(page.getByText('کد معرف دارید؟')).toHaveCount(0);
});
