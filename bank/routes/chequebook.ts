/*
 * Answers customers' requests about cheques, from looking one up to issuing, accepting, passing on
 * and returning it. The lookups build on each other: a cheque is found by its number, then tied to
 * the customer as issuer or receiver, then checked for being in his hands, and lastly for being
 * free to give. Orders that change a cheque read and check the request first, and only then let
 * `handOver` or `handBack` work on the cheque object that the issuer's book holds. A refusal is
 * thrown on the way, so these checks leave the cheque as it was.
 */
import { handBack, handOver, type Cheque, type Handover } from '../books/cheques';
import { codeOf, type Customer } from '../books/customers';
import { isIban } from '../books/numbers';
import { forCustomers, type SignedIn } from '../http/admission';
import { Refusal } from '../http/refusal';
import { bouncedChequesOf, chequeBookOf, COMPANIES } from '../seed/chequebook';
import { blankLeaf, CHEQUE_VALUES, chequeRecord } from '../views/cheques';

/**
 * The refusals below are made once, when the module loads, and the same object is thrown for each
 * request, so they must not carry anything that belongs to one request.
 */
const no = (code: string, title: string, message: string) => new Refusal(400, code, title, message);

const NOT_FOUND = no('CHEQUE_NOT_FOUND', 'چک پیدا نشد', 'چکی با این شماره صیاد برای شما ثبت نشده است.');
const RECORDED = no('CHEQUE_ALREADY_ISSUED', 'چک ثبت شده است', 'این برگه پیش از این ثبت شده است.');
const OTHER_LEAF = no('CHEQUE_MISMATCH', 'مشخصات نادرست', 'سری و سریال با شماره صیاد نمی‌خواند.');
const NOT_HOLDER = no('CHEQUE_NOT_HELD', 'چک در دست شما نیست', 'این چک اکنون به نام شما نیست.');
const ANSWERED = no('CHEQUE_ALREADY_ANSWERED', 'پاسخ ثبت شده است', 'این چک در انتظار تایید شما نیست.');
const UNCONFIRMED = no('CHEQUE_NOT_CONFIRMED', 'چک تایید نشده است', 'نخست دریافت چک را تایید کنید.');
const BLOCKED = no('CHEQUE_BLOCKED', 'چک مسدود است', 'چک مسدود را نمی‌توان انتقال یا عودت داد.');
const WRONG_RECEIVER = no('INVALID_RECEIVER', 'گیرنده نادرست', 'مشخصات گیرنده چک درست نیست.');
const TO_ONESELF = no('RECEIVER_IS_SENDER', 'گیرنده نادرست', 'گیرنده چک نمی‌تواند خود شما باشد.');
const NO_REASON = no('REASON_REQUIRED', 'بابت لازم است', 'برای این مبلغ موضوع پرداخت را انتخاب کنید.');
const NO_AMOUNT = no('INVALID_AMOUNT', 'مبلغ نادرست', 'مبلغ چک باید بیشتر از صفر باشد.');
const WRONG_DATE = no('INVALID_DUE_DATE', 'تاریخ نادرست', 'تاریخ سررسید چک درست نیست.');
const WRONG_IBAN = no('INVALID_IBAN', 'شبای نادرست', 'شماره شبای مقصد درست نیست.');
const UNKNOWN_PARTY = no('SHAHAB_NOT_FOUND', 'کد شهاب پیدا نشد', 'نام گیرنده را خودتان وارد کنید.');

const PERSON = 1;
const COMPANY = 2;
/**
 * A type that isn't listed has no pattern. The optional call in `handoverIn` then yields
 * undefined, and the receiver is refused like one whose code has the wrong length.
 */
const ID_CODES: Record<number, RegExp> = { [PERSON]: /^\d{10}$/, [COMPANY]: /^\d{11}$/ };

function chequeNamed({ books, query, body }: SignedIn): Cheque {
  // The configuration requires a code for the address with this query. A request without the query is refused, so that
  // nobody gets around the code.
  query.whole('personType');
  // Orders carry the number in the body and inquiries in the query, so the query serves as the
  // default and one function handles both.
  const sayadId = body.text('sayadId', query.text('sayadId', ''));
  const leafOf = (customer: Customer) => chequeBookOf(customer).find((leaf) => leaf.sayadId === sayadId);
  // A cheque stays in the book of its issuer even when somebody else holds it, so the books of all
  // customers have to be searched, not just that of the customer who asks.
  const issuer = books.register.search((customer) => Boolean(leafOf(customer)));
  const cheque = issuer && leafOf(issuer);
  if (!cheque) throw NOT_FOUND;
  return cheque;
}

/**
 * Somebody else's leaf gets the same answer as a number that doesn't exist.
 */
function ownLeaf(request: SignedIn): Cheque {
  const cheque = chequeNamed(request);
  if (cheque.issuer !== request.customer) throw NOT_FOUND;
  return cheque;
}

/**
 * Having received a cheque is enough here, even if it has since been passed on. That is why a
 * giver can still look it up, and why a second transfer ends in NOT_HOLDER and not in NOT_FOUND.
 */
function received(request: SignedIn): Cheque {
  const cheque = chequeNamed(request);
  if (!cheque.receivers.has(codeOf(request.customer))) throw NOT_FOUND;
  return cheque;
}

function held(request: SignedIn): Cheque {
  const cheque = received(request);
  // The last link of the chain names the present holder. An empty chain gives undefined, which
  // equals no customer's code, so a cheque that went all the way back to its issuer is held by no
  // receiver.
  if (cheque.chain.at(-1)?.to.idCode !== codeOf(request.customer)) throw NOT_HOLDER;
  return cheque;
}

function freeToGive(request: SignedIn): Cheque {
  const cheque = held(request);
  // This comes before the check for a block, so a cheque that is both waiting and blocked is
  // reported as unconfirmed.
  if (cheque.state === 'WAITING') throw UNCONFIRMED;
  if (cheque.isBlocked) throw BLOCKED;
  return cheque;
}

/**
 * Looks among the customers first and then among the known companies, and returns undefined for
 * anybody else. A person's code is filled up on the left to 16 digits: 0012345678 lacks six, takes
 * 100000 from the padding and becomes 1000000012345678.
 */
function partyKnownAs({ books }: SignedIn, idCode: string) {
  const person = books.register.find(idCode);
  if (person)
    return { firstName: person.firstName, lastName: person.lastName, shahabCode: idCode.padStart(16, '1000000') };
  const company = COMPANIES.find((known) => known.idCode === idCode);
  return company && { firstName: company.name, lastName: null, shahabCode: company.shahabCode };
}

/**
 * Reads the one receiver and the terms of a handover from the body, and changes nothing itself.
 * The caller passes in the rule for the reason, because the limit can depend on the receiver's
 * type, which is only known here.
 */
function handoverIn(request: SignedIn, needsReason: (idType: number) => boolean): Handover {
  const { body, customer } = request;
  const [receiver, ...more] = body.records('receivers');
  if (!receiver || more.length > 0) throw WRONG_RECEIVER;
  const idCode = receiver.text('idCode');
  const idType = receiver.whole('idType');
  const shahabCode = partyKnownAs(request, idCode)?.shahabCode;
  if (!ID_CODES[idType]?.test(idCode)) throw WRONG_RECEIVER;
  // The code can only be compared for parties that the bank knows. For others it is ignored, and
  // if a known party's code is left out, the default makes the comparison succeed.
  if (shahabCode && receiver.text('shahabId', shahabCode) !== shahabCode) throw WRONG_RECEIVER;
  if (idCode === codeOf(customer)) throw TO_ONESELF;

  const reason = body.text('reason', '') || null;
  // A reason that is given must be on the list, even for an amount that needs none. Only when it
  // is absent does the amount decide.
  if (reason ? !Object.hasOwn(CHEQUE_VALUES.chequeReasons, reason) : needsReason(idType)) throw NO_REASON;
  const toIban = body.text('toIban', '') || null;
  if (toIban && !(toIban.startsWith('IR') && isIban(toIban.slice(2)))) throw WRONG_IBAN;
  return { to: { idCode, name: receiver.text('name', '') }, description: body.text('description'), reason, toIban };
}

const { minAmountForChequeReason, legalEntityAmountForChequeReason } = CHEQUE_VALUES;

export const cheques = forCustomers({
  'GET /cheque/values': () => CHEQUE_VALUES,

  'GET /cheque/inquiry-accept': (request) => blankLeaf(request.books, ownLeaf(request)),

  'GET /cheque/inquiry-issuer': (request) => {
    const cheque = ownLeaf(request);
    // A blank leaf has no record to show yet, so its owner is told that no such cheque is
    // registered.
    if (cheque.state === 'BLANK') throw NOT_FOUND;
    return chequeRecord(cheque, 'asGiver');
  },

  'GET /cheque/inquiry': (request) => chequeRecord(received(request), 'asReceiver'),

  'GET /cheque/inquiry-transfer': (request) => chequeRecord(received(request), 'asGiver'),

  'GET /cheque/shahabId': (request) => {
    const party = partyKnownAs(request, request.query.text('nationalCode'));
    if (!party) throw UNKNOWN_PARTY;
    return party;
  },

  'GET /cheque/bouncedCheques': ({ customer }) => ({ cheques: bouncedChequesOf(customer) }),

  'POST /cheque/issue': (request) => {
    const { body } = request;
    const cheque = ownLeaf(request);
    if (cheque.state !== 'BLANK') throw RECORDED;
    if (body.text('seriesNo') !== cheque.seriesNo || body.text('serialNo') !== cheque.serialNo) throw OTHER_LEAF;
    const written = { amount: body.whole('amount'), dueDate: body.text('dueDate') };
    if (written.amount === 0) throw NO_AMOUNT;
    // Eight digits without separators: a year from 1300 to 1499, a month from 01 to 12 and a day
    // from 01 to 31, as in 14060105.
    if (!/^1[34]\d\d(0[1-9]|1[0-2])(0[1-9]|[12]\d|3[01])$/.test(written.dueDate)) throw WRONG_DATE;
    // An amount exactly at the limit needs no reason, only a larger one does. Persons and
    // companies have separate limits.
    const needsReason = (idType: number) =>
      written.amount > (idType === PERSON ? minAmountForChequeReason : legalEntityAmountForChequeReason);
    // `handoverIn` runs before `handOver` because it is its argument, so a wrong receiver or a
    // missing reason leaves the leaf blank. The amount and date are stored last for the same
    // reason.
    handOver(cheque, handoverIn(request, needsReason));
    cheque.written = written;
  },

  'POST /cheque/accept': (request) => {
    const cheque = held(request);
    // Being the holder isn't enough: once confirmed, the cheque is no longer waiting, and a second
    // answer is refused.
    if (cheque.state !== 'WAITING') throw ANSWERED;
    request.body.text('acceptDescription');
    // Only 1 confirms. Any other whole number rejects the cheque and hands it back.
    if (request.body.whole('accept') === 1) cheque.state = 'CONFIRMED';
    else handBack(cheque, 'REJECTED');
  },

  'POST /cheque/transfer': (request) => {
    const cheque = freeToGive(request);
    // The amount comes from the cheque and not from the request, since a transfer passes on what
    // was written at issue. A cheque without a written amount counts as 0.
    const needsReason = () => (cheque.written?.amount ?? 0) > minAmountForChequeReason;
    handOver(cheque, handoverIn(request, needsReason));
  },

  'POST /cheque/cancel': (request) => {
    const cheque = freeToGive(request);
    request.body.text('cancelDescription');
    handBack(cheque, 'RETURNED');
  },
});
