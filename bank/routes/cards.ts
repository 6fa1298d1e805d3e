/*
 * Lists, adds, edits and removes a customer's cards and keeps their favourites. A card of this
 * bank has an own part with its account and status; a card of another bank is just what the
 * customer typed in. That difference decides most cases: the first can be hidden and shown again
 * but keeps its number, while the second can be changed and really deleted. Other routes use
 * cardsOf and ownCard to reach the customer's cards, so hidden cards are out of their reach too.
 */
import type { Card } from '../books/cards';
import { nameOf } from '../books/customers';
import { favouritesOf, reorder, split, toggle } from '../books/favourites';
import { available } from '../books/ledger';
import { iban, isCardNumber, OWN_CARDS } from '../books/numbers';
import { forCustomers, type SignedIn } from '../http/admission';
import type { Fields } from '../http/fields';
import { Refusal } from '../http/refusal';
import { bankOf, cardFilters } from '../views/banks';

const NOT_FOUND = new Refusal(404, 'CARD_NOT_FOUND', 'کارت پیدا نشد', 'این کارت در فهرست کارت‌های شما نیست.');
const KNOWN = new Refusal(400, 'CARD_ALREADY_EXISTS', 'کارت تکراری', 'این کارت از پیش در فهرست کارت‌های شماست.');
const WRONG_NUMBER = new Refusal(400, 'INVALID_CARD_NUMBER', 'شماره کارت نادرست', 'شماره کارت را دوباره بررسی کنید.');
const WRONG_EXPIRY = new Refusal(400, 'INVALID_EXPIRY', 'تاریخ انقضا نادرست', 'ماه و سال انقضای کارت را انتخاب کنید.');
const NOT_YOURS = new Refusal(400, 'CARD_OF_ANOTHER', 'کارت به نام شما نیست', 'این کارت به نام شما صادر نشده است.');
const FIXED = new Refusal(
  400,
  'CARD_IS_FIXED',
  'ویرایش ممکن نیست',
  'شماره و تاریخ انقضای کارت‌های این بانک تغییر نمی‌کند.',
);
const MAX_FAVOURITES = 4;

type Owned = Pick<SignedIn, 'books' | 'customer'>;

export const cardsOf = ({ books, customer }: Owned) =>
  books.cards.filter(({ holder, own }) => holder === customer && !own?.unlisted);

/**
 * A card of someone else and a hidden card give the same error as an id that doesn't exist.
 */
export function ownCard(request: Owned, id: string): Card {
  const found = cardsOf(request).find((card) => String(card.id) === id);
  if (!found) throw NOT_FOUND;
  return found;
}

/**
 * The account behind a gift card is no deposit, so its number must not be shown as one.
 */
const depositOf = (own: Card['own']) => (own?.account.behindCard ? undefined : own?.account);

/**
 * A card of another bank is shown as an active cash card, with null for the balance that this bank
 * can't know.
 */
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
  isSelvaneDaranCard: own?.inLoyaltyPlan ?? false,
  isBankCard: own !== undefined,
  mainType: { code: own?.kind ?? 'CASH_CARD' },
  accountNumber: depositOf(own)?.accountNumber,
});

/**
 * The details of a card that customers can choose themselves. Missing ones stay as they are; an empty title is replaced
 * by one with the bank's name.
 */
function formOf(body: Fields, before?: Card) {
  // Looks for the field's name and not its value: an omitted field keeps the old value, but one
  // that is sent empty is read as empty and refused below.
  const read = (name: 'pan' | 'expireYear' | 'expireMonth') =>
    name in body.all ? body.text(name, '') : (before?.[name] ?? '');
  const [pan, expireYear, expireMonth] = [read('pan'), read('expireYear'), read('expireMonth')];
  if (!isCardNumber(pan)) throw WRONG_NUMBER;
  // The month needs two digits from 01 to 12, so 7, 00 and 13 are all refused.
  if (!/^\d\d$/.test(expireYear) || !/^(0[1-9]|1[0-2])$/.test(expireMonth)) throw WRONG_EXPIRY;
  const title = 'title' in body.all || !before ? body.text('title', `کارت ${bankOf(pan).label}`) : before.title;
  // The colour is left out if it wasn't sent. An undefined one would erase the old colour when
  // editCard assigns the form.
  return { pan, expireYear, expireMonth, title, ...(body.has('color') && { color: body.text('color') }) };
}

function addCard(request: SignedIn): void {
  const { books, customer, body } = request;
  const form = formOf(body);
  // Looks at listed cards only, so that a hidden card can be added again.
  if (cardsOf(request).some(({ pan }) => pan === form.pan)) throw KNOWN;
  // Without an own part, the new card counts as one of another bank everywhere else.
  if (!form.pan.startsWith(OWN_CARDS)) return void books.cards.push({ id: books.nextId(), holder: customer, ...form });
  // Searches all the books, because a hidden card is missing from cardsOf. Adding it again clears
  // the mark and so brings back the same card with its id, account and status.
  const { own } = books.cards.find(({ pan, holder }) => pan === form.pan && holder === customer) ?? {};
  if (!own) throw NOT_YOURS;
  own.unlisted = false;
}

function editCard(request: SignedIn, card: Card): void {
  const form = formOf(request.body, card);
  // Title and colour of this bank's cards can still change, because a form that repeats the old
  // number and expiry passes.
  if (card.own && (['pan', 'expireYear', 'expireMonth'] as const).some((name) => form[name] !== card[name]))
    throw FIXED;
  // Otherwise an edited entry would carry this bank's prefix without an account behind it.
  if (!card.own && form.pan.startsWith(OWN_CARDS)) throw NOT_YOURS;
  // The card itself is skipped, or keeping its number would count as a duplicate.
  if (cardsOf(request).some((other) => other !== card && other.pan === form.pan)) throw KNOWN;
  // Changes the card in place after all checks, so its id and its place in the list stay.
  Object.assign(card, form);
}

function deleteCard({ books, customer }: SignedIn, card: Card): void {
  const favourites = favouritesOf(customer).cards;
  // The check is needed because toggle would make the card a favourite if it weren't one yet.
  if (favourites.includes(card.id)) toggle(favourites, card.id);
  // A card of this bank stays in the books with its account, so its money isn't lost and a gift
  // card can still be asked for by number.
  if (card.own) card.own.unlisted = true;
  else books.cards.splice(books.cards.indexOf(card), 1);
}

export const cards = forCustomers({
  'GET /cards': (request) => ({
    ...split(cardsOf(request).map(cardRow), favouritesOf(request.customer).cards),
    filters: cardFilters(),
    filterMaxLength: MAX_FAVOURITES,
  }),

  'POST /cards': addCard,

  'GET /cards/:id': (request) => {
    const card = ownCard(request, request.params.id);
    const { own } = card;
    // Only this bank's cards get the second group of fields. A gift card has a balance in it but
    // no IBAN.
    return {
      ...cardRow(card),
      owner: nameOf(card.holder),
      favorite: favouritesOf(card.holder).cards.includes(card.id),
      ...(own && {
        shaba: depositOf(own) && iban(own.account.accountNumber),
        availableBalance: available(own.account),
        branch: { name: 'شعبه مرکزی', code: '101' },
      }),
    };
  },

  'PATCH /cards/:id': (request) => editCard(request, ownCard(request, request.params.id)),

  'DELETE /cards/:id': (request) => deleteCard(request, ownCard(request, request.params.id)),

  'POST /cards/order': (request) =>
    reorder(favouritesOf(request.customer).cards, request.body.list('favoriteItems'), cardsOf(request)),

  'POST /cards/:id/favorite': (request) =>
    toggle(favouritesOf(request.customer).cards, ownCard(request, request.params.id).id),
});
