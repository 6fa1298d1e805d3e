/*
 * Tells the app how money can go from a source to a destination, and carries out the transfers.
 * The GET routes resolve the pair of numbers and report the possible systems, the ceiling and any
 * warning. The POST routes resolve them again from the body, and pass the order to transfer, whose
 * result becomes a receipt. Transfers from deposits share one handler for four systems. Card
 * transfers first go through cardOrder, and a card with a dynamic PIN needs a request to the otp
 * route before the transfer itself.
 */
import type { Books } from '../books';
import { USUAL_SECRETS, type Card } from '../books/cards';
import type { Party } from '../books/ledger';
import { TARIFFS, type Way } from '../books/tariffs';
import { cardOf, leftToday, sourceFor, stepOf, transfer, waysBetween } from '../books/transfers';
import { forCustomers, type SignedIn } from '../http/admission';
import type { Fields } from '../http/fields';
import { Refusal } from '../http/refusal';
import { contactOf, partyFor, partyOf } from '../views/parties';
import { money } from '../views/persian';
import { receipt } from '../views/receipts';
import { depositRow } from './deposits';

const SUGGESTIONS = [1_000_000, 2_000_000, 5_000_000, 10_000_000, 50_000_000];
const PIN_TTL_SECONDS = 120;

/** Warnings that the app shows for some transfer reasons, by the key of the reason. */
const WARNINGS: Record<number, string> = {
  4: 'با انتخاب این موضوع تایید می‌کنید که مبلغ بابت قرض یا بدهی شخصی است و درآمد تجاری به شمار نمی‌آید. مسئولیت درستی آن با شماست.',
};

/**
 * Accepts an IBAN with or without its leading IR. The destination may belong to anyone, so no
 * customer is passed, unlike for sourceFor.
 */
export function destinationFor(books: Books, number: string): Party {
  const party = partyFor(books, number.replace(/^IR/, ''));
  if (!party) throw new Refusal(400, 'UNKNOWN_DESTINATION', 'مقصد نادرست', 'سپرده، کارت یا شبایی با این شماره نیست.');
  return party;
}

const pairOf = ({ books, customer, query }: SignedIn) => ({
  from: sourceFor(books, customer, query.text('source')),
  to: destinationFor(books, query.text('destination')),
});

function messageAbout({ config }: Books, from: Party, to: Party) {
  // The long-term warning takes precedence over the notice about one's own deposits, even if both
  // would apply. The step is also sent as amountRatio.
  if (stepOf(from) > 1) {
    const { title, description: body } = config.longTermWarning;
    const notice = { source: 'EXTERNAL', type: 'WARNING', showMode: 'MODAL_SHEET', contentType: 'PLAIN' };
    return { ...notice, title, body, amountRatio: stepOf(from), warning: '' };
  }
  const areDeposits = from.contactType === 'DEPOSIT' && to.contactType === 'DEPOSIT';
  if (!areDeposits || from.account?.owner !== to.account?.owner) return undefined;
  const notice = { source: 'INTERNAL', type: 'INFO', showMode: 'IN_PAGE', contentType: 'PLAIN' };
  const body = 'انتقال بین سپرده‌های خودتان کارمزد ندارد و همان لحظه انجام می‌شود.';
  return { ...notice, title: 'انتقال به سپرده خودتان', body, amountRatio: 1, warning: '' };
}

/**
 * Only card-to-card transfers name cards. For all other transfer systems, a card or IBAN of this bank is replaced by
 * its deposit.
 */
function entryFor(way: Way, from: Party, to: Party) {
  // Gives undefined when nothing has to be replaced: for card-to-card transfers, for a party that
  // is already a deposit, and for one without an account here.
  const depositOf = ({ contactType, account }: Party) =>
    way !== 'CARD' && contactType !== 'DEPOSIT' ? account : undefined;
  const [source, destination] = [depositOf(from), depositOf(to)];
  return {
    [way.toLowerCase()]: {
      ...TARIFFS[way],
      enabled: true,
      source: source && depositRow(source),
      destination: destination && contactOf(partyOf(destination)),
    },
  };
}

/**
 * Empty optional texts become undefined, so transfer sees an empty field as one that was left out.
 * The amount has no default.
 */
const wishesIn = (body: Fields) => ({
  amount: body.whole('amount'),
  reason: body.text('reasonDescription', '') || undefined,
  userDescription: body.text('userDescription', '') || undefined,
  payId: body.text('payId', '') || undefined,
  saveContact: body.flag('saveContact'),
});

/**
 * Takes the system first and returns the route's handler, so the four deposit routes differ only
 * in their tariff and rules.
 */
const fromDeposit =
  (way: Way) =>
  ({ books, customer, body }: SignedIn) => {
    const { account } = sourceFor(books, customer, body.text('fromAccount'));
    if (!account) throw new Refusal(400, 'UNKNOWN_SOURCE', 'مبدأ نادرست', 'مبدأ این انتقال باید سپرده باشد.');
    const to = destinationFor(books, body.text('toAccount'));
    // partyOf(account) makes the deposit the source of the booking, even if the app sent the
    // number of a card that belongs to it.
    return receipt(transfer(books, customer, { way, from: partyOf(account), to, ...wishesIn(body) }));
  };

/**
 * Other cards, including those without own data, need a dynamic PIN sent by SMS.
 */
const hasStaticPin = ({ own }: Card) => own?.kind === 'GIFT_CARD' || own?.kind === 'BON_CARD';

/**
 * Both card routes call this, so the PIN is requested and used under the same checks and the same
 * purpose. A change to the amount or to either number gives another purpose, under which the PIN
 * isn't found.
 */
function cardOrder({ books, customer, body }: SignedIn) {
  const from = sourceFor(books, customer, body.text('sourceCardNo'));
  const to = destinationFor(books, body.text('destCardNo'));
  const card = cardOf(books, customer, from.number);
  // Both parts are strings and are joined, not added: year 21 and month 05 give 2105. A card that
  // isn't found leaves this falsy and gets the same refusal as a wrong date.
  const isExpiry = card && body.text('expDate') === card.expireYear + card.expireMonth;
  if (!isExpiry || (card.own ?? USUAL_SECRETS).cvv2 !== body.text('cvv2')) {
    throw new Refusal(400, 'WRONG_CARD_DATA', 'اطلاعات کارت نادرست است', 'CVV2 یا تاریخ انقضای کارت درست نیست.');
  }
  // A dynamic PIN is valid only for the transfer for which it was requested.
  return { card, from, to, purpose: `${body.whole('amount')} from ${from.number} to ${to.number}` };
}

export const transfers = forCustomers({
  'GET /transfer/amounts': (request) => {
    const { books } = request;
    const { from, to } = pairOf(request);
    const ways = waysBetween(from, to);
    // The ceiling is that of the account that will be charged. From a card to a deposit of this
    // bank the system is normal, so the deposit's ceiling counts; for card-to-card it is the
    // card's own.
    const max = leftToday(books, from.account && !ways.includes('CARD') ? partyOf(from.account) : from);
    return {
      min: books.config.minimumDepositAmount,
      max,
      suggestions: SUGGESTIONS.filter((amount) => amount <= max),
      reasons: books.config.transferReasons.map((reason) => ({ ...reason, warning: WARNINGS[reason.key] })),
      message: messageAbout(books, from, to),
      limitations: ways.map((way) => entryFor(way, from, to)),
    };
  },

  'GET /transfer/config': (request) => {
    const { from, to } = pairOf(request);
    const message = messageAbout(request.books, from, to);
    // With a step of 1 the text is plain, and empty if there is no message. The amount is read
    // only after this, so the query needs it only for sources with a larger step.
    if (stepOf(from) === 1) return { contentType: 'PLAIN', body: message?.body ?? '' };
    const amount = money(request.query.whole('amount'));
    return { contentType: 'HTML', body: `<p>${message?.body}</p><p>مبلغ برداشت: <b>${amount} ریال</b></p>` };
  },

  'POST /transfer/normal': fromDeposit('NORMAL'),
  'POST /transfer/paya': fromDeposit('PAYA'),
  'POST /transfer/satna': fromDeposit('SATNA'),
  'POST /transfer/pol': fromDeposit('POL'),

  'POST /transfer/card/otp': (request) => {
    const { books, customer, body } = request;
    const { card, to, purpose } = cardOrder(request);
    // cardOrder has already checked the card's data, so neither wrong data nor a card with a
    // static PIN causes an SMS.
    if (hasStaticPin(card)) {
      throw new Refusal(400, 'STATIC_PIN', 'این کارت رمز پویا ندارد', 'رمز دوم ثابت کارت را وارد کنید.');
    }
    books.codes.send(purpose, customer.phoneNumber, {
      length: books.config.bankPinRules.SelvaneBank.length,
      ttl: PIN_TTL_SECONDS,
      text: (pin) => `تاورو\nرمز پویا: ${pin}\nانتقال ${money(body.whole('amount'))} ریال به ${to.name}`,
    });
    return {};
  },

  'POST /transfer/card': (request) => {
    const { books, customer, body } = request;
    const { card, from, to, purpose } = cardOrder(request);
    // Booking is wrapped in a function so that no money moves before the PIN is accepted.
    // codes.use calls it for a dynamic PIN, and the last line calls it once a static PIN has
    // matched.
    const book = () => receipt(transfer(books, customer, { way: 'CARD', from, to, ...wishesIn(body) }));
    if (!hasStaticPin(card)) return books.codes.use(purpose, body.text('pin'), book);
    if (card.own?.pin !== body.text('pin')) {
      throw new Refusal(400, 'WRONG_PIN', 'رمز نادرست است', 'رمز دوم ثابت کارت درست نیست.');
    }
    return book();
  },
});
