/*
 * Answers balance and statement requests for a card that is named by its number. Each request
 * finds the card with askedCard, passes the checks of its route, and ends in statementOf, from
 * which the balance routes take just the balance. Other route files use checkSecrets too, for
 * actions on a card.
 */
import { USUAL_SECRETS, type Card } from '../books/cards';
import { DAY_MS } from '../books/clock';
import { available } from '../books/ledger';
import { forCustomers, type SignedIn } from '../http/admission';
import type { Fields } from '../http/fields';
import { Refusal } from '../http/refusal';
import { cardsOf } from './cards';

const WRONG = new Refusal(400, 'INVALID_CARD_DATA', 'اطلاعات کارت نادرست', 'اطلاعات کارت یا رمز دوم درست نیست.');
const INACTIVE = new Refusal(400, 'CARD_NOT_ACTIVE', 'کارت فعال نیست', 'این کارت غیرفعال است.');
const NO_BON = new Refusal(400, 'NOT_A_BON_CARD', 'بن کارت پیدا نشد', 'این کارت بن کارت نیست.');

const STATEMENT_ROWS = 30;

/** Refuses the request if one of these card details is wrong. The error never says which one. */
export function checkSecrets(card: Card, body: Fields, names: ('cvv2' | 'expDate' | 'pin')[]): void {
  // A card of another bank has no secrets in the books, so the usual ones stand in. The expiry
  // date is year before month: 07 and 11 give 0711.
  const right = { ...(card.own ?? USUAL_SECRETS), expDate: card.expireYear + card.expireMonth };
  if (names.some((name) => body.text(name, '') !== right[name])) throw WRONG;
}

/** One of the customer's cards, or any gift card, because that belongs to whoever has it. */
function askedCard(request: SignedIn): Card {
  const gifts = request.books.cards.filter(({ own }) => own?.kind === 'GIFT_CARD');
  // A gift card may be held by someone else or be off its holder's list, so the customer's list
  // alone would miss it.
  const card = [...cardsOf(request), ...gifts].find(({ pan }) => pan === request.body.text('cardNumber'));
  // An unknown number gives the same error as a wrong detail.
  if (!card) throw WRONG;
  return card;
}

/** The newest row comes first. All cards of other banks have the same statement. */
function statementOf({ own }: Card, now: number) {
  // Cards of other banks have no status here and pass.
  if (own && own.status !== 'ACTIVE') throw INACTIVE;
  const row = (amount: number, balance: number, at: number) => ({
    amount,
    available: balance,
    transactionTime: new Date(at).toISOString(),
  });
  if (!own) {
    // The rows must agree with each other: 50,000,000 less 2,600,000 leaves the 47,400,000
    // reported as the balance.
    const transactions = [row(-2_600_000, 47_400_000, now - DAY_MS), row(50_000_000, 50_000_000, now - 4 * DAY_MS)];
    return { currentBalance: 47_400_000, transactions };
  }
  // The slice takes the last 30 entries and is a copy, so reversing it leaves the ledger's own
  // order intact.
  const latest = own.account.entries.slice(-STATEMENT_ROWS).reverse();
  return {
    currentBalance: available(own.account),
    transactions: latest.map(({ change, balance, move }) => row(change, balance, move.at)),
  };
}

function provenStatement(request: SignedIn, secrets: Parameters<typeof checkSecrets>[2]) {
  const card = askedCard(request);
  // The secrets come before the status, so a wrong PIN is reported as wrong data even if the card
  // is inactive.
  checkSecrets(card, request.body, secrets);
  return statementOf(card, request.books.clock.now());
}

function bonStatement(request: SignedIn) {
  const card = askedCard(request);
  // This also refuses the gift cards that askedCard finds, and cards of other banks, which have no
  // kind.
  if (card.own?.kind !== 'BON_CARD') throw NO_BON;
  return statementOf(card, request.books.clock.now());
}

export const cardBalances = forCustomers({
  'POST /cards/balance': (request) => ({
    currentBalance: provenStatement(request, ['cvv2', 'expDate', 'pin']).currentBalance,
  }),

  'POST /cards/statements': (request) => provenStatement(request, ['pin']),

  'POST /cards/bon/balance': (request) => ({ availableBalance: bonStatement(request).currentBalance }),

  'POST /cards/bon/statements': (request) => ({ transactions: bonStatement(request).transactions }),
});
