/*
 * Builds the monthly invoices of a credit card, and the loyalty rewards of a card, from the
 * entries of the account behind it. Nothing is stored here: each request walks the entries again,
 * so the answers follow the ledger and the bank's clock. The two invoice routes share periodsOf,
 * and the two selvaneCard routes share rewardsOf. Both functions rely on the entries being in
 * order of time, oldest first.
 */
import { nameOf } from '../books/customers';
import { KINDS, type Entry } from '../books/ledger';
import { forCustomers, type SignedIn } from '../http/admission';
import { Refusal } from '../http/refusal';
import { persianDate } from '../views/persian';
import { ownCard } from './cards';

const NO_CREDIT = new Refusal(400, 'NOT_A_CREDIT_CARD', 'صورتحساب پیدا نشد', 'این کارت اعتباری نیست.');
const NO_PERIOD = new Refusal(400, 'PERIOD_NOT_FOUND', 'صورتحساب پیدا نشد', 'این دوره صورتحسابی ندارد.');
const NO_PLAN = new Refusal(400, 'NOT_IN_LOYALTY_PLAN', 'طرح پیدا نشد', 'این کارت عضو طرح سلوان داران نیست.');

const PERIODS = 3;
const LEAST_PAYMENT_SHARE = 0.1;
const REWARD_SHARE = 0.01;

/** The number of a Persian month, counted through all years. */
function monthOf(time: number): number {
  // Counting from zero lets months be subtracted and compared across a new year: 1403/05 becomes
  // 1403 * 12 + 4 = 16840.
  const [year, month] = persianDate(time);
  return Number(year) * 12 + Number(month) - 1;
}

/**
 * Reverses monthOf, so 16840 with day 15 gives 1403/05/15. The month after 1403/12 is 16848, which
 * gives 1404/01.
 */
const dayIn = (month: number, day: string) =>
  `${Math.floor(month / 12)}/${String((month % 12) + 1).padStart(2, '0')}/${day}`;

const sumOf = (entries: Entry[]) => entries.reduce((sum, { change }) => sum + Math.abs(change), 0);

/**
 * One period for each month, the current one first. The credit limit is the amount with which the card's account was
 * opened.
 */
function periodsOf(request: SignedIn, id: string) {
  const { own, holder } = ownCard(request, id);
  if (own?.kind !== 'CREDIT_CARD') throw NO_CREDIT;
  // The opening entry sets the limit and is left out of the rest, or it would count as a payment.
  const [opening, ...entries] = own.account.entries;
  const lineOfCredit = opening?.balance ?? 0;
  // A balance above the limit is no debt, so this never goes below zero.
  const debtAt = (balance: number) => Math.max(lineOfCredit - balance, 0);
  const now = request.books.clock.now();

  return Array.from({ length: PERIODS }, (_, age) => {
    const month = monthOf(now) - age;
    const within = entries.filter(({ move }) => monthOf(move.at) === month);
    // The balance at the end of the month is that of the last entry up to then. A month without
    // entries thus inherits the earlier balance, and a card that was not used yet has its whole
    // limit.
    const available = entries.filter(({ move }) => monthOf(move.at) <= month).at(-1)?.balance ?? lineOfCredit;
    const totalDebt = debtAt(available);
    // A past invoice is dated the first day of the next month, the current one today. With a limit
    // of 50,000,000 and 42,000,000 available, the debt is 8,000,000 and the least payment 800,000.
    const creditInvoice = {
      invoiceNo: PERIODS - age,
      invoiceDate: age ? dayIn(month + 1, '01') : persianDate(now).join('/'),
      paymentDue: dayIn(month + 1, '15'),
      customerName: nameOf(holder),
      backupAccountId: own.account.accountNumber,
      subInstId: 101,
      lineOfCredit,
      available,
      totalDebt,
      debtToLiquidation: totalDebt,
      minPayment: Math.ceil(totalDebt * LEAST_PAYMENT_SHARE),
      surplusPayment: Math.max(available - lineOfCredit, 0),
      totalPurchase: sumOf(within.filter(({ change }) => change < 0)),
      totalPayments: sumOf(within.filter(({ change }) => change > 0)),
    };
    const accountTransactions = [...within].reverse().map(({ move, change, balance }) => ({
      dateCapture: persianDate(move.at).map(Number).join('/'),
      amount: Math.abs(change),
      debtor: change < 0,
      totalDebt: debtAt(balance),
      functionCodeDescription: KINDS[move.kind],
    }));
    return { invoices: [{ creditInvoice, accountTransactions }] };
  });
}

/** The loyalty programme rewards every purchase from the card's deposit. The newest reward comes first. */
function rewardsOf(request: SignedIn, id: string) {
  const { own } = ownCard(request, id);
  if (!own?.inLoyaltyPlan) throw NO_PLAN;
  let balanceAmount = 0;
  // The running total needs the oldest purchase first, so the list is reversed only afterwards.
  // Purchases of 1,250,050 and then 300,000 earn 12,500 and 3,000, with totals of 12,500 and
  // 15,500. The first row of the result therefore holds the whole balance, which the balance route
  // reads.
  return own.account.entries
    .filter(({ move, change }) => move.kind === 'PURCHASE' && change < 0)
    .map(({ move }) => {
      const amount = Math.floor(move.amount * REWARD_SHARE);
      balanceAmount += amount;
      return { amount, balanceAmount, documentDateTimeStamp: move.at };
    })
    .reverse();
}

export const cardInvoices = forCustomers({
  'GET /cards/:id/credit/invoices': (request) => periodsOf(request, request.params.id),

  'GET /cards/:id/credit/invoice/:period': (request) => {
    // Period 0 is the current month and 2 the oldest. Another number, or a text that is no number,
    // finds nothing and is refused.
    const period = periodsOf(request, request.params.id)[Number(request.params.period)];
    if (!period) throw NO_PERIOD;
    return period;
  },

  'GET /selvaneCard/balance/:id': (request) => ({
    items: [{ balanceAmount: rewardsOf(request, request.params.id)[0]?.balanceAmount ?? 0 }],
  }),

  'GET /selvaneCard/turnover/:id': (request) => ({ transactions: rewardsOf(request, request.params.id) }),
});
