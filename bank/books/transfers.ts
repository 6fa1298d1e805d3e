import { Refusal } from '../http/refusal';
import { OWN_BANK } from '../views/banks';
import { partyOf } from '../views/parties';
import { money } from '../views/persian';
import type { Books } from '.';
import type { Card } from './cards';
import { contactsOf } from './contacts';
import { nameOf, type Customer } from './customers';
import { available, type Move, type Party } from './ledger';
import { bankDay, feeFor, isOpenAt, TARIFFS, type Way } from './tariffs';

export type Transfer = {
  way: Way;
  from: Party;
  to: Party;
  amount: number;
  /** The key of one of the configured reasons. */
  reason?: string;
  userDescription?: string;
  payId?: string;
  saveContact?: boolean;
};

export const BANK_ITSELF: Party = { name: OWN_BANK.label, number: '', contactType: 'DEPOSIT' };

export const cardOf = ({ cards }: Books, customer: Customer, number: string): Card | undefined =>
  cards.find(({ holder, pan }) => holder === customer && pan === number);

/** The customer's own deposit or card with this number. */
export function sourceFor(books: Books, customer: Customer, number: string): Party {
  const account = books.ledger.accountsOf(customer).find(({ accountNumber }) => accountNumber === number);
  if (account) return partyOf(account);
  const card = cardOf(books, customer, number);
  if (!card) throw new Refusal(400, 'UNKNOWN_SOURCE', 'مبدأ نادرست', 'این سپرده یا کارت از آن شما نیست.');
  if (card.own && card.own.status !== 'ACTIVE') {
    throw new Refusal(400, 'CARD_NOT_ACTIVE', 'کارت فعال نیست', 'از کارتی که فعال نیست نمی‌توان برداشت کرد.');
  }
  return { number, name: nameOf(customer), contactType: 'CARD', account: card.own?.account };
}

/**
 * The transfer systems that can be used between a source and a destination. For all of them but card-to-card transfers,
 * one of this bank's cards counts as its deposit.
 */
export function waysBetween(from: Party, to: Party): Way[] {
  if (from.number === to.number || (from.account && from.account === to.account)) return [];
  if (from.contactType === 'CARD' && to.contactType === 'CARD') return ['CARD'];
  if (!from.account || from.account.behindCard || to.account?.behindCard) return [];
  if (to.account) return ['NORMAL'];
  return to.contactType === 'IBAN' ? ['PAYA', 'SATNA', 'POL'] : [];
}

/** How much more can be sent from a card or a deposit today. */
export function leftToday({ config, ledger, clock }: Books, from: Party, at = clock.now()): number {
  const ceiling = from.contactType === 'CARD' ? config.maximumCardToCardAmount : config.maximumDepositAmount;
  const today = bankDay(at);
  const sent = ledger.moves
    .filter((move) => move.kind in TARIFFS && move.from.number === from.number && bankDay(move.at) === today)
    .reduce((sum, move) => sum + move.amount, 0);
  return Math.max(0, ceiling - sent);
}

/** From a long-term deposit, only multiples of this amount can be withdrawn. */
export const stepOf = (from: Party) => (from.account?.type.code === '030' ? 1_000_000 : 1);

const refuse = (code: string, message: string) => new Refusal(400, code, 'انتقال انجام نشد', message);

/** Checks the rules that don't depend on the day of the transfer. */
export function checkTerms({ way, from, to, amount, reason }: Transfer): void {
  const tariff = TARIFFS[way];
  if (!waysBetween(from, to).includes(way)) {
    throw refuse('TRANSFER_NOT_POSSIBLE', `انتقال ${tariff.title} از این مبدأ به این مقصد ممکن نیست.`);
  }
  if (amount % stepOf(from)) throw refuse('AMOUNT_OFF_STEP', `مبلغ باید مضربی از ${money(stepOf(from))} ریال باشد.`);
  if (!reason && amount >= (tariff.reasonDescriptionRequired ?? Infinity)) {
    throw refuse('REASON_REQUIRED', 'موضوع پرداخت را انتخاب کنید.');
  }
}

function check(books: Books, order: Transfer, fee: number, at: number): void {
  const { way, from, amount } = order;
  const tariff = TARIFFS[way];
  checkTerms(order);
  if (!isOpenAt(tariff, at)) throw refuse('SERVICE_CLOSED', `${tariff.title} در این ساعت فعال نیست.`);
  const left = leftToday(books, from, at);
  if (amount > left) throw refuse('DAILY_CEILING', `از سقف برداشت امروز ${money(left)} ریال مانده است.`);
  if (from.account && available(from.account) >= amount && available(from.account) < amount + fee) {
    throw refuse('INSUFFICIENT_BALANCE', `موجودی برای این مبلغ و ${money(fee)} ریال کارمزد آن کافی نیست.`);
  }
}

/** Books the amount and its fee, or refuses and books neither. */
export function transfer(books: Books, customer: Customer, order: Transfer, at = books.clock.now()): Move {
  const { way, from, to, amount, reason, userDescription, payId, saveContact } = order;
  const tariff = TARIFFS[way];
  const fee = feeFor(tariff, amount);
  check(books, order, fee, at);

  const purpose = books.config.transferReasons.find(({ key }) => String(key) === reason)?.description;
  const description = [`انتقال ${tariff.title} به ${to.name}`, purpose && `بابت ${purpose}`].filter(Boolean).join(' ');
  // The app copies the reason into an empty description. The bank's own text already contains it.
  const ownWords = userDescription === purpose ? undefined : userDescription;
  const details = { userDescription: ownWords, description, payId, orderedBy: customer, limit: tariff };
  const move = books.ledger.move({ kind: way, from, to, amount, ...details }, at);
  if (fee) {
    books.ledger.move({ kind: 'FEE', from, to: BANK_ITSELF, amount: fee, description: `کارمزد ${tariff.title}` }, at);
  }

  const contacts = contactsOf(customer);
  const isOwn = to.account?.owner === customer || cardOf(books, customer, to.number) !== undefined;
  if (saveContact && !isOwn && !contacts.some(({ number }) => number === to.number)) {
    contacts.push({ ...to, id: books.nextId() });
  }
  return move;
}
