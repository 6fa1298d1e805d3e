/*
 * Tells customers which cards they can order and issues them. Each route first narrows the offers
 * to those the customer is permitted, and obstacleTo then judges the chosen deposit. The inquiry
 * route shows its message to the customer, while issue throws the same message as a refusal, so
 * the two can't disagree. The function issue runs all its checks before it changes anything, then
 * books the fee, blocks the replaced card, and adds the new one to the books and to the customer's
 * orders.
 */
import { CARD_ACCOUNT } from '../books/accountTypes';
import { GIFT_AMOUNTS, GIFT_TEXTS, OFFERS, OTHER_ROWS, type Offer } from '../books/cardoffers';
import { orderedCardsOf, pendingCardsOf } from '../books/cardorders';
import { USUAL_SECRETS, type Card } from '../books/cards';
import { favouritesOf, split } from '../books/favourites';
import { available, type Account } from '../books/ledger';
import { cardNumber, depositNumber, OWN_CARDS } from '../books/numbers';
import { citiesOf } from '../books/places';
import { permissionsOf } from '../books/permissions';
import { BANK_ITSELF } from '../books/transfers';
import { forCustomers, type SignedIn } from '../http/admission';
import type { Fields } from '../http/fields';
import { Refusal } from '../http/refusal';
import { partyOf } from '../views/parties';
import { money, persianDate } from '../views/persian';
import { cardRow } from './cards';
import { depositRow, ownDeposit } from './deposits';

const LONG_TERM = '030';
/** Sixty characters, and the space between the customer's text and the printed sentence. */
const MAX_GIFT_TEXT = 61;
const REISSUE_NOTE = 'این سپرده یک کارت فعال دارد. اگر کارت تازه‌ای درخواست کنید، این کارت باطل می‌شود.';

const refuse = (message: string) => new Refusal(400, 'CARD_ISSUE_REFUSED', 'کارت صادر نشد', message);

const isGift = ({ kind }: Offer) => kind === 'GIFT_CARD';
/**
 * An offer without needs goes with every type of account at this point; obstacleTo still excludes
 * long-term deposits.
 */
const fits = ({ needs }: Offer, { type }: Account) => !needs || needs.code === type.code;
/** The app promises that the first card is free. */
function offersFor({ books, customer }: SignedIn): Offer[] {
  const permissions = permissionsOf(books, customer);
  // Cards of other banks have no own part and don't count. Blocked cards do, because the status is
  // not looked at.
  const hasCard = books.cards.some(({ holder, own }) => own && holder === customer);
  // The free offer is a copy, because OFFERS is shared by all customers. Gift cards keep their fee
  // even for a customer without a card.
  return OFFERS.filter(({ permission }) => permissions.includes(permission)).map((offer) =>
    hasCard || isGift(offer) ? offer : { ...offer, wage: 0 },
  );
}

function offerOf(request: SignedIn, type: string): Offer {
  // Searching the customer's own offers gives the right fee, and treats a type without permission
  // like an unknown one.
  const offer = offersFor(request).find(({ cardType }) => cardType === type);
  if (!offer) throw refuse('این نوع کارت برای شما صادر نمی‌شود.');
  return offer;
}

/** The card that a new one would replace. A gift card replaces none. */
const relatedCardOf = ({ books }: SignedIn, offer: Offer, account: Account) =>
  isGift(offer) ? undefined : books.cards.find(({ own }) => own?.account === account && own.status === 'ACTIVE');

/**
 * Returns the first reason why this deposit can't be used, or undefined if there is none. It
 * changes nothing, so the inquiry can call it freely.
 */
function obstacleTo({ customer }: SignedIn, offer: Offer, account: Account): string | undefined {
  if (account.isDormant) return 'این سپرده راکد است.';
  if (account.withdrawalNeeds) return 'شما حق برداشت از این سپرده را ندارید.';
  // A gift card gets an account of its own and the deposit merely pays for it, so the rules on the
  // type of deposit and on pending cards don't apply.
  if (isGift(offer)) return undefined;
  if (account.type.code === LONG_TERM || !fits(offer, account)) return 'روی این نوع سپرده کارت صادر نمی‌شود.';
  // The pending card does not have the status ACTIVE yet, so relatedCardOf would not find it.
  // Without this check a deposit could get two new cards.
  if (pendingCardsOf(customer).some(({ own }) => own?.account === account)) {
    return 'کارتی برای این سپرده در حال صدور است.';
  }
  return undefined;
}

function checkDelivery(body: Fields): void {
  const address = body.record('postalAddress');
  // The anchors demand exactly ten digits, so 123456789 fails, and so does a code with a dash.
  if (!/^\d{10}$/.test(body.text('postalCode', ''))) throw refuse('کد پستی باید ۱۰ رقم باشد.');
  if (!citiesOf(address.whole('provinceId')).some(({ id }) => id === address.whole('townId'))) {
    throw refuse('این شهر در استان انتخاب‌شده نیست.');
  }
  // Trimming makes a field of mere spaces count as missing.
  if (['street', 'houseNumber', 'floor'].some((name) => !address.text(name, '').trim())) {
    throw refuse('نشانی کامل نیست.');
  }
}

function checkDesign({ designs }: Offer, body: Fields): void {
  // An order may leave out the design only if the offer has exactly one. With none or several, the
  // customer has to name one.
  const isKnown = body.has('templateId')
    ? designs.some(({ id }) => id === body.whole('templateId'))
    : designs.length === 1;
  if (!isKnown) throw refuse('طرح کارت را انتخاب کنید.');
}

function giftAmountOf(body: Fields): number {
  if (body.text('textOnPan').length > MAX_GIFT_TEXT) throw refuse('این متن روی کارت جا نمی‌شود.');
  // The amount must be on the list itself; one that lies between two listed amounts is refused
  // too.
  if (!GIFT_AMOUNTS.includes(body.whole('amount'))) throw refuse('کارت هدیه با این مبلغ صادر نمی‌شود.');
  return body.whole('amount');
}

/** Opens the account of a new gift card and fills it from the deposit that pays. */
function fillPurse({ books: { ledger }, customer }: SignedIn, id: number, payer: Account, amount: number): Account {
  // The card's id makes the account number distinct: id 57 gives depositNumber(9,100,057).
  const purse = ledger.open({
    owner: customer,
    accountNumber: depositNumber(9_100_000 + id),
    title: 'کارت هدیه',
    type: CARD_ACCOUNT,
  });
  // This mark makes the card routes leave out the account number and IBAN, because the purse is no
  // deposit of the customer.
  purse.behindCard = true;
  // As a PURCHASE this also counts in rewardsOf: if the paying deposit has a card in the loyalty
  // plan, a gift of 5,000,000 earns 50,000.
  ledger.move({ kind: 'PURCHASE', description: 'خرید کارت هدیه', from: partyOf(payer), to: partyOf(purse), amount });
  return purse;
}

/** Books the fee and the amount of a gift card and issues the card, or refuses and does none of this. */
function issue(request: SignedIn): void {
  const { books, customer, body } = request;
  const offer = offerOf(request, body.text('type'));
  const account = ownDeposit(request, body.text('accountNumber'));
  const obstacle = obstacleTo(request, offer, account);
  if (obstacle) throw refuse(obstacle);
  // The fee is taken from the deposit found above, so an order that names another one is refused
  // instead of being charged elsewhere.
  if (body.text('chargeAccountNumber') !== account.accountNumber)
    throw refuse('کارمزد از سپرده خود کارت برداشت می‌شود.');
  checkDelivery(body);
  checkDesign(offer, body);
  // Zero for other cards lets the check below serve both cases.
  const amount = isGift(offer) ? giftAmountOf(body) : 0;
  // Amount and fee are checked together, because they are booked as two moves. Checked one by one,
  // the fee could be taken before the gift turns out to be too expensive.
  if (available(account) < amount + offer.wage) {
    throw refuse(`موجودی این سپرده برای پرداخت ${money(amount + offer.wage)} ریال کافی نیست.`);
  }

  const { title } = offer.row;
  const description = `کارمزد صدور ${title}`;
  // A free first card leaves no empty move in the ledger.
  if (offer.wage) {
    books.ledger.move({ kind: 'FEE', description, from: partyOf(account), to: BANK_ITSELF, amount: offer.wage });
  }
  // Just an ACTIVE card on the same deposit is replaced. For a gift card there is none, and the
  // old card stays usable.
  const replaced = relatedCardOf(request, offer, account)?.own;
  if (replaced) replaced.status = 'BLOCK';

  // One id serves the card, its number and the account of a gift card, so it is drawn once.
  const id = books.nextId();
  const [year, month] = persianDate(books.clock.now());
  // A card lasts five years and a gift card two, of which the last two digits are kept: ordered in
  // 1403, they expire in 08 and 05. For a gift card, building this object also opens and fills the
  // purse, so it must come after the checks.
  const card: Card = {
    id,
    holder: customer,
    pan: cardNumber(OWN_CARDS, 110_000_000 + id),
    title,
    expireYear: String(Number(year) + (isGift(offer) ? 2 : 5)).slice(-2),
    expireMonth: String(month).padStart(2, '0'),
    own: {
      ...USUAL_SECRETS,
      kind: offer.kind,
      status: 'SENT_FOR_CARD_ISSUE',
      account: isGift(offer) ? fillPurse(request, id, account, amount) : account,
    },
  };
  books.cards.push(card);
  // Both lists hold the same object, so a later change of its status shows in each.
  orderedCardsOf(customer).push(card);
}

export const cardIssue = forCustomers({
  'GET /cards/issue': (request) => ({
    cardIssueTypes: [
      ...offersFor(request).map(({ cardType, wage, row }) => ({ cardType, wage, type: null, ...row })),
      ...OTHER_ROWS,
    ],
  }),

  'GET /cards/issue/inquiry': (request) => {
    const { books, customer, query } = request;
    const offer = offerOf(request, query.text('type'));
    const accounts = books.ledger.accountsOf(customer).filter((account) => fits(offer, account));
    // Without a fitting deposit the app gets the kind of account to open and a message, not an
    // empty list.
    if (offer.needs && !accounts.length) {
      return { openAccountSubTypes: [offer.needs.subType], msgDepositNotExist: offer.needs.message };
    }
    const { favoriteItems, otherItems } = split(accounts.map(depositRow), favouritesOf(customer).deposits);
    return { favoriteDeposits: favoriteItems, otherDeposits: otherItems, openAccountSubTypes: [] };
  },

  'POST /deposits/issue/card/inquiry': (request) => {
    const offer = offerOf(request, request.body.text('cardIssueType'));
    const account = ownDeposit(request, request.body.text('accountNumber'));
    const errorMessage = obstacleTo(request, offer, account);
    // The related card is reported even when there is an obstacle, but the note that it will be
    // cancelled is then left out.
    const related = relatedCardOf(request, offer, account);
    return {
      canIssue: !errorMessage,
      errorMessage,
      wage: offer.wage,
      relatedCard: related && {
        ...cardRow(related),
        color: related.color ?? '#007834',
        body: errorMessage ? undefined : REISSUE_NOTE,
      },
    };
  },

  'GET /cards/issue/templates': (request) => offerOf(request, request.query.text('type')).designs,

  'GET /cards/issue/config': () => ({ giftCardTexts: GIFT_TEXTS, giftCardAmounts: GIFT_AMOUNTS }),

  'POST /cards/issue': issue,
});
