import type { Page } from '@playwright/test';
import { USUAL_SECRETS } from '../bank/books/cards';
import { KINDS, type Account, type Entry, type Move } from '../bank/books/ledger';
import { OUTSIDERS } from '../bank/seed/month';
import type { Bank } from '../bank/serve';
import { button, choose, chooseDeposit, customer, giveCode, openService, pay, signInAsSara } from './payments/paying';
import { expect, test } from './test';

const ROWS_IN_A_WIDGET = 5;

const rials = (amount: number) => `${Math.abs(amount).toLocaleString('en-US').replaceAll(',', '٬')} ریال`;
const openTab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name, exact: true }).click();
const depositRow = (page: Page, { title, accountNumber }: Account) => button(page, `${title} ${accountNumber}`);

async function startTransfer(page: Page, source: string, destination: string, amount: number) {
  await openTab(page, 'انتقال وجه');
  await page.getByTestId('transfer-source').click();
  const sources = page.getByRole('dialog', { name: 'انتخاب مبدأ' });
  await sources.getByRole('tab', { name: source.startsWith('کارت') ? /کارت/ : /سپرده/ }).click();
  await sources.getByText(source).click();
  await page.getByTestId('transfer-destination').click();
  await page
    .getByRole('dialog', { name: 'مقصد انتقال وجه' })
    .getByRole('button', { name: destination })
    .first()
    .click();
  await button(page, 'ادامه').click();
  await page.getByLabel('مبلغ (ریال)').fill(String(amount));
  await button(page, 'تایید مبلغ انتقال').click();
}

const confirmTransfer = (page: Page) => button(page, 'تأیید نهایی و انتقال').click();

/** Each function makes one kind of payment, from the tabs to its receipt. */
const PAYMENTS: Record<string, (page: Page, bank: Bank) => Promise<void>> = {
  'card to card': async (page, bank) => {
    await startTransfer(page, 'کارت اصلی', OUTSIDERS.mother.name, 25_000_000);
    await button(page, /کارت به کارت.*کارمزد 12٬200 ریال/).click();
    await page.getByLabel('CVV2').fill(USUAL_SECRETS.cvv2);
    await button(page, 'درخواست رمز پویا').click();
    await expect(page.getByRole('timer')).toBeVisible();
    await page.getByLabel('رمز دوم کارت').fill(await bank.steer.code(customer(bank).phoneNumber));
    await confirmTransfer(page);
  },
  'between her own deposits': async (page, bank) => {
    await startTransfer(page, 'خرج خانه', 'سفر شمال', 7_000_010);
    await confirmTransfer(page);
    await giveCode(page, bank);
  },
  PAYA: async (page, bank) => {
    await startTransfer(page, 'سفر شمال', OUTSIDERS.landlord.name, 100_000_000);
    await button(page, /پایا.*کارمزد 10٬000 ریال/).click();
    await button(page, /موضوع پرداخت/).click();
    await button(page, 'پرداخت قرض و تسویه بدهی').click();
    await confirmTransfer(page);
    await button(page, 'متوجه شدم').click();
    await giveCode(page, bank);
  },
  'a top-up': async (page, bank) => {
    await openService(page, 'شارژ سیم کارت');
    await button(page, /^مامان/).click();
    await choose(page, 'amount', /100٬000/);
    await choose(page, 'type', 'برای جوانان');
    await page.getByTestId('deposit').click();
    await chooseDeposit(page, bank);
    await button(page, 'ادامه').click();
    await pay(page, bank);
  },
  'a bill': async (page, bank) => {
    await openService(page, 'پرداخت قبض');
    await button(page, /^آب$/).click();
    await page.getByTestId('billId').fill('1234567890117');
    await button(page, 'استعلام قبض').click();
    await button(page, 'مرحله بعد').click();
    await chooseDeposit(page, bank);
    await pay(page, bank);
  },
};

/** Checks the first rows of a list by what a screen reader says for them. */
async function expectFirstRows(page: Page, anyRow: RegExp, rows: RegExp[]) {
  for (const [index, row] of rows.entries()) await expect(button(page, anyRow).nth(index)).toHaveAccessibleName(row);
}

const expectStatement = (page: Page, entries: Entry[]) =>
  expectFirstRows(
    page,
    /^(برداشت|واریز) .* مانده /,
    entries.map(
      ({ move, change, balance }) =>
        new RegExp(
          `^${change < 0 ? 'برداشت' : 'واریز'} ${KINDS[move.kind]} .* ${rials(change)} .*مانده ${rials(balance)}`,
        ),
    ),
  );

const expectHistory = (page: Page, moves: Move[]) =>
  expectFirstRows(
    page,
    /^موفق /,
    moves.map(({ kind, amount }) => new RegExp(`^موفق ${KINDS[kind]} ${rials(amount)}`)),
  );

async function expectBalances(page: Page, accounts: Account[]) {
  for (const account of accounts)
    await expect(depositRow(page, account)).toHaveAccessibleName(new RegExp(` ${rials(account.balance)}`));
}

test('after five kinds of payment in a row, Home, the tabs, the statements and the history agree with the ledger', async ({
  page,
  bank,
}) => {
  test.setTimeout(180_000);
  const { ledger } = bank.steer.books;
  const accounts = ledger.accountsOf(customer(bank));
  const [daily, house, savings] = accounts as [Account, Account, Account];
  const movesBefore = ledger.moves.length;

  // Tabs stay mounted, so these two hold the old balances when the payments begin.
  await signInAsSara(page, bank);
  await openTab(page, 'کارت و سپرده');
  await expectBalances(page, accounts);
  await openTab(page, /^کارت‌ها/);
  await expect(button(page, `کارت اصلی ${rials(daily.balance)}`)).toBeVisible();

  for (const [name, payment] of Object.entries(PAYMENTS))
    await test.step(name, async () => {
      await payment(page, bank);
      await button(page, 'بازگشت به خانه').click();
      await expect(page.getByRole('tab', { name: 'تاورو', selected: true })).toBeVisible();
      await expectBalances(page, [daily, house, savings]);
    });

  const moves = ledger.moves.slice(movesBefore);
  expect(moves.map(({ kind, from, amount }) => [kind, from.account?.title, amount])).toEqual([
    ['CARD', daily.title, 25_000_000],
    ['FEE', daily.title, 12_200],
    ['NORMAL', daily.title, 7_000_010],
    ['PAYA', savings.title, 100_000_000],
    ['FEE', savings.title, 10_000],
    ['CHARGE', daily.title, 100_000],
    ['BILL', daily.title, 1_917_000],
  ]);
  const payments = moves.filter(({ kind }) => kind !== 'FEE').reverse();
  const newEntries = ({ entries }: Account) => entries.filter(({ move }) => moves.includes(move)).reverse();

  await test.step("Home's widgets", async () => {
    await expectStatement(page, newEntries(daily).slice(0, ROWS_IN_A_WIDGET));
    await expectHistory(page, payments.slice(0, ROWS_IN_A_WIDGET));
  });

  await test.step('the history', async () => {
    await button(page, 'مشاهده تراکنش‌های تاورویی').click();
    await expect(button(page, /^فیلترها،/)).toBeVisible();
    await expectHistory(page, payments);
    await page.goBack();
  });

  await test.step('the tabs', async () => {
    await openTab(page, 'کارت و سپرده');
    await openTab(page, /^کارت‌ها/);
    await expect(button(page, `کارت اصلی ${rials(daily.balance)}`)).toBeVisible();
    await expect(button(page, `کارت سفر ${rials(savings.balance)}`)).toBeVisible();
    await openTab(page, /^سپرده‌ها/);
    await expectBalances(page, accounts);
  });

  for (const account of [daily, savings])
    await test.step(`the statement of ${account.accountNumber}`, async () => {
      await depositRow(page, account).click();
      await expect(button(page, `موجودی کل ${rials(account.balance)}`)).toBeVisible();
      await expectStatement(page, newEntries(account));
      await page.goBack();
    });
});
