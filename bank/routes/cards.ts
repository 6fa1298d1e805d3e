import type { Card } from '../books/cards';
import { nameOf } from '../books/customers';
import { favouritesOf, reorder, split, toggle } from '../books/favourites';
import { available } from '../books/ledger';
import { iban, isCardNumber } from '../books/numbers';
import { forCustomers, type SignedIn } from '../http/admission';
import type { Fields } from '../http/fields';
import { Refusal } from '../http/refusal';
import { bankOf, cardFilters } from '../views/banks';

const NOT_FOUND = new Refusal(404, 'CARD_NOT_FOUND', 'کارت پیدا نشد', 'این کارت در فهرست کارت‌های شما نیست.');
const KNOWN = new Refusal(400, 'CARD_ALREADY_EXISTS', 'کارت تکراری', 'این کارت از پیش در فهرست کارت‌های شماست.');
const WRONG_NUMBER = new Refusal(400, 'INVALID_CARD_NUMBER', 'شماره کارت نادرست', 'شماره کارت را دوباره بررسی کنید.');
const MAX_FAVOURITES = 4;

type Owned = Pick<SignedIn, 'books' | 'customer'>;

export const cardsOf = ({ books, customer }: Owned) => books.cards.filter(({ holder }) => holder === customer);

function ownCard(request: Owned, id: string): Card {
  const found = cardsOf(request).find((card) => String(card.id) === id);
  if (!found) throw NOT_FOUND;
  return found;
}

export const cardRow = ({ id, pan, title, color, expireYear, expireMonth, own }: Card) => ({
  id,
  pan,
  title,
  color,
  expireYear,
  expireMonth,
  status: { name: own?.status ?? 'ACTIVE' },
  bank: bankOf(pan),
  currentBalance: own?.account.balance ?? null,
  isSelvaneDaranCard: false,
  isBankCard: own !== undefined,
  mainType: own && { code: own.kind },
  accountNumber: own?.account.accountNumber,
});

/** What customers may choose about a card themselves. */
const formOf = (body: Fields) => ({
  title: body.text('title', ''),
  expireYear: body.text('expireYear'),
  expireMonth: body.text('expireMonth'),
  ...(body.has('color') && { color: body.text('color') }),
});

export const cards = forCustomers({
  'GET /cards': (request) => ({
    ...split(cardsOf(request).map(cardRow), favouritesOf(request.customer).cards),
    filters: cardFilters(),
    filterMaxLength: MAX_FAVOURITES,
  }),

  'POST /cards': (request) => {
    const { books, customer, body } = request;
    const pan = body.text('pan');
    if (!isCardNumber(pan)) throw WRONG_NUMBER;
    if (cardsOf(request).some((card) => card.pan === pan)) throw KNOWN;
    books.cards.push({ id: books.nextId(), holder: customer, pan, ...formOf(body) });
  },

  'GET /cards/:id': (request) => {
    const card = ownCard(request, request.params.id);
    const { own } = card;
    return {
      ...cardRow(card),
      owner: nameOf(card.holder),
      favorite: favouritesOf(card.holder).cards.includes(card.id),
      ...(own && {
        shaba: iban(own.account.accountNumber),
        availableBalance: available(own.account),
        branch: { name: 'شعبه مرکزی', code: '101' },
      }),
    };
  },

  'PATCH /cards/:id': (request) => void Object.assign(ownCard(request, request.params.id), formOf(request.body)),

  'POST /cards/order': (request) =>
    reorder(favouritesOf(request.customer).cards, request.body.list('favoriteItems'), cardsOf(request)),

  'POST /cards/:id/favorite': (request) =>
    toggle(favouritesOf(request.customer).cards, ownCard(request, request.params.id).id),

  /** Kinds of card that the customer could order. */
  'GET /cards/issue': () => ({ cardIssueTypes: [] }),
});
