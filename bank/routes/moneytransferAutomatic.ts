/*
 * Registers standing orders for transfers, lists their runs, and lets the customer send, skip or
 * cancel what is still to come. A new order passes the checks of destination, transfer terms,
 * schedule and first date before it touches the books, so a refused one leaves the existing order
 * in force. The routes for a single order go through waitingOrder, which demands a coming run.
 * Orders stay in books.standingOrders together with their past runs, and the list and the detail
 * page of a failed run are read from there.
 */
import { contactsOf } from '../books/contacts';
import { cancel, nextRunOf, passRun, payRun, type StandingOrder } from '../books/standingorders';
import { TARIFFS, type Way } from '../books/tariffs';
import { checkTerms } from '../books/transfers';
import { forCustomers, type SignedIn } from '../http/admission';
import { Refusal } from '../http/refusal';
import { partyOf } from '../views/parties';
import { money } from '../views/persian';
import { transactionDetail } from '../views/receipts';
import { ownDeposit } from './deposits';
import { destinationFor } from './transfers';

const WAYS: Way[] = ['NORMAL', 'PAYA', 'SATNA', 'POL'];
/**
 * The same limit holds for both kinds of period, 366 days as well as 366 months.
 */
const LONGEST_PERIOD = 366;
const LATEST_DAY = Date.UTC(2200, 0);
const NOT_FOUND = new Refusal(
  400,
  'AUTOMATIC_TRANSFER_NOT_FOUND',
  'انتقال خودکار پیدا نشد',
  'این انتقال خودکار انجام یا لغو شده است.',
);

/**
 * Builds the refusal without throwing it, so callers write the throw themselves.
 */
const refuse = (code: string, message: string) => new Refusal(400, code, 'انتقال خودکار ثبت نشد', message);

const ordersOf = ({ books, customer }: SignedIn) => books.standingOrders.filter((order) => order.customer === customer);

/**
 * An order with no run left counts as not found, just like an unknown id or one of another
 * customer. Sending, skipping and cancelling therefore can't touch an order that is over.
 */
function waitingOrder(request: SignedIn, id: string): StandingOrder {
  const order = ordersOf(request).find((found) => String(found.id) === id);
  if (!order || nextRunOf(order) === undefined) throw NOT_FOUND;
  return order;
}

function savedContact({ customer, body }: SignedIn) {
  const contact = contactsOf(customer).find(({ id }) => id === body.whole('contactId'));
  if (!contact) throw refuse('UNKNOWN_DESTINATION', 'این مقصد در فهرست شما نیست.');
  return contact;
}

/**
 * Reads the transfer from the body and checks it at registration, so that bad terms are refused
 * now and not on the day of the first run. The destination is passed in because it may come from a
 * saved contact.
 */
function transferIn(request: SignedIn, destination: string) {
  const { books, body } = request;
  const way = WAYS.find((known) => known === body.text('type'));
  if (!way) throw refuse('TRANSFER_NOT_POSSIBLE', 'این نوع انتقال را نمی‌توان خودکار کرد.');
  // An empty reason or payId becomes undefined, so checkTerms sees a missing value and not an
  // empty text.
  const transfer = {
    way,
    from: partyOf(ownDeposit(request, body.text('sourceAccountNumber'))),
    to: destinationFor(books, destination),
    amount: body.whole('amount'),
    reason: body.text('reasonDescription', '') || undefined,
    payId: body.text('payId', '') || undefined,
  };
  checkTerms(transfer);
  const { min, max } = TARIFFS[way];
  // Both limits belong to the range: an amount equal to min or max is accepted.
  if (transfer.amount < min || transfer.amount > max) {
    throw refuse('AMOUNT_OUT_OF_RANGE', `مبلغ باید بین ${money(min)} و ${money(max)} ریال باشد.`);
  }
  return transfer;
}

/**
 * The first and last day may be the same, which allows a single run. A transfer for one date must
 * still name a valid period, because the period is checked whatever oneTime says.
 */
function scheduleIn({ body }: SignedIn) {
  const [firstDay, lastDay] = [body.whole('nextTransfer'), body.whole('expirationDate')];
  const periodicity = (['DAY', 'MONTH'] as const).find((known) => known === body.text('periodicity'));
  const periodAmount = body.whole('periodAmount');
  if (lastDay < firstDay || lastDay > LATEST_DAY) throw refuse('INVALID_DATES', 'تاریخ پایان درست نیست.');
  if (!periodicity || periodAmount === 0 || periodAmount > LONGEST_PERIOD) {
    throw refuse('INVALID_PERIOD', 'دوره پرداخت درست نیست.');
  }
  return { firstDay, lastDay, periodicity, periodAmount, oneTime: body.flag('oneTime') };
}

/** Of the coming transfers only the next is listed, because only that one can be sent at once or skipped. */
function rowsOf(order: StandingOrder) {
  const { id, oneTime, transfer, runs } = order;
  // Both kinds of row share this shape. A past run takes date and amount from its move, the coming
  // one from the order, and the coming one has no receipt yet, hence the null.
  const row = (transactionDate: number, amount: number, status: string, receiptReference: string | null) => ({
    id,
    oneTime,
    type: { code: transfer.way },
    destination: { fullName: transfer.to.name },
    transactionDate,
    amount,
    status,
    receiptReference,
  });
  // The presence of a failure text decides the status. A failed run keeps its reference, by which
  // failedRunDetail finds it.
  const past = runs.map(({ move, failure }) =>
    row(move.at, move.amount, failure ? 'FAILED' : 'SUCCESS', move.reference),
  );
  const next = nextRunOf(order);
  return next === undefined ? past : [...past, row(next, transfer.amount, 'SCHEDULED', null)];
}

/** A failed transfer isn't in the ledger, but has a page with details like a successful one. */
export function failedRunDetail(request: SignedIn, reference: string) {
  // Searches the runs of this customer alone. An unknown reference and a successful run both give
  // undefined, which leaves the answer to the caller.
  const runs = ordersOf(request).flatMap((order) => order.runs);
  const { move, failure } = runs.find((run) => run.move.reference === reference) ?? {};
  if (!move || !failure) return undefined;
  // The reason of the failure takes the place of the description. The fields after the spread must
  // stay there, since they override what transactionDetail returns under the same names.
  return {
    ...transactionDetail({ ...move, description: failure }, request.customer),
    id: undefined,
    status: 'FAILED',
    message: failure,
    transactionDetailActionType: [],
  };
}

export const automaticTransfers = forCustomers({
  'POST /automatic-transfer': (request) => {
    const { books, customer, body } = request;
    const named = body.has('contactId') ? savedContact(request) : undefined;
    // A contact wins over a destination in the body, which is read only when no contact was named.
    const transfer = transferIn(request, named?.number ?? body.text('destination'));
    const order = { id: books.nextId(), customer, transfer, ...scheduleIn(request), passed: 0, runs: [] };
    // Asks for the actual first run, which can fall later than the first day when a way of
    // transfer waits over a Friday. An order without a run counts as 0 and is refused as past.
    if ((nextRunOf(order) ?? 0) <= books.clock.now()) throw refuse('INVALID_DATES', 'تاریخ پرداخت گذشته است.');

    // Only an order that hangs on the named contact is replaced. This has to follow the checks, or
    // a refused order would cost the customer the old one.
    const replaced = ordersOf(request).find(({ id }) => id === named?.automaticTransfer?.id);
    if (replaced) cancel(replaced);
    books.standingOrders.push(order);
    // Without a contactId, a contact with the same number is still linked. An order it already has
    // is kept and stays linked, and the new one runs beside it.
    const contact = named ?? contactsOf(customer).find(({ number }) => number === transfer.to.number);
    // Fills the link only when it is empty, so after a replacement it depends on cancel having
    // cleared the old one. A transfer for one date isn't linked.
    if (contact && !order.oneTime) contact.automaticTransfer ??= { id: order.id };
  },

  'GET /automatic-transfer/transactions': (request) => {
    // Past and coming rows are sorted together, the latest date first, so scheduled runs stand
    // above the past ones.
    const rows = ordersOf(request)
      .flatMap(rowsOf)
      .sort((one, other) => other.transactionDate - one.transactionDate);
    const size = request.query.whole('size', 50);
    // Pages count from 0: with 50 rows a page, page 1 starts at row 50.
    const first = request.query.whole('page', 0) * size;
    return { transactions: rows.slice(first, first + size), hasMoreData: rows.length > first + size };
  },

  'GET /automatic-transfer/:id': (request) => {
    const { transfer, lastDay, periodicity, periodAmount } = waitingOrder(request, request.params.id);
    const { from, to } = transfer;
    // An IBAN is kept without its country letters in the transfer, so they are put back for the
    // client.
    const destination = to.contactType === 'IBAN' ? `IR${to.number}` : to.number;
    return { sourceAccountNumber: from.number, destination, expirationDate: lastDay, periodicity, periodAmount };
  },

  'POST /automatic-transfer/transfer': (request) =>
    payRun(request.books, waitingOrder(request, request.body.text('id'))),

  'POST /automatic-transfer/skip/:id': (request) => passRun(waitingOrder(request, request.params.id)),

  'DELETE /automatic-transfer/:id': (request) => cancel(waitingOrder(request, request.params.id)),
});
