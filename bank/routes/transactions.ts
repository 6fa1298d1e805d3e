/*
 * Lists and shows transactions, which come from two sources: the entries of one deposit, and the
 * ledger's moves that the customer ordered in the app. Both lists are turned to newest first and
 * cut into pages. Routes for a single transaction go through ownMove, which finds the move and
 * also checks that the customer has a part in it. Tags are kept per customer under the move's
 * reference, not on the move, so two parties can label the same move differently.
 */
import type { Move } from '../books/ledger';
import { forCustomers, type SignedIn } from '../http/admission';
import type { Fields } from '../http/fields';
import { Refusal } from '../http/refusal';
import { Download } from '../http/routing';
import { pdfOf } from '../views/pdf';
import { historyRow, receipt, statementRow, transactionDetail } from '../views/receipts';
import { ownDeposit } from './deposits';
import { failedRunDetail } from './moneytransferAutomatic';
import { tagsOf } from './tags';

const NOT_FOUND = new Refusal(404, 'TRANSACTION_NOT_FOUND', 'تراکنش پیدا نشد', 'این تراکنش در حساب‌های شما نیست.');
const TOO_MANY = new Refusal(400, 'TOO_MANY_TAGS', 'برچسب‌های زیاد', 'هر تراکنش حداکثر سه برچسب می‌گیرد.');
const PAGE = 20;

/**
 * The index counts from 0. With 45 rows, index 2 gives the last five and hasMoreData is false, as
 * 45 is not above 60. With exactly 40 rows, index 1 is already the last page.
 */
const page = <Row>(rows: Row[], index: number) => ({
  transactions: rows.slice(index * PAGE, (index + 1) * PAGE),
  hasMoreData: rows.length > (index + 1) * PAGE,
});

/** What the customer has ordered in the app, the newest first. */
export const ordersOf = ({ books, customer }: Pick<SignedIn, 'books' | 'customer'>) =>
  books.ledger.moves.filter(({ orderedBy }) => orderedBy === customer).reverse();

function ownMove({ books, customer }: SignedIn, reference: string): Move {
  const move = books.ledger.moves.find((found) => found.reference === reference);
  // The customer may have ordered the move, sent it or received it. An unknown reference and a
  // stranger's move get the same answer.
  if (!move || ![move.orderedBy, move.from.account?.owner, move.to.account?.owner].includes(customer)) throw NOT_FOUND;
  return move;
}

/** The filters of the history. A filter that isn't set has no effect. */
function filter(query: Fields, tagsOn: (move: Move) => string[]): (move: Move) => boolean {
  // Collects the value of each parameter whose name begins with tagNames, so numbered names such
  // as tagNames[0] work too.
  const wanted = Object.entries(query.all).flatMap(([name, value]) =>
    name.startsWith('tagNames') ? [String(value)] : [],
  );
  const from = query.whole('from', 0);
  const to = query.whole('to', Infinity);
  const is = (name: string, ...values: string[]) => !query.has(name) || values.includes(query.text(name));
  // All filters have to match, but one of the wanted tags is enough. Both time limits are
  // inclusive. The account filter accepts the source's own number or that of the account behind
  // it.
  return (move) =>
    move.at >= from &&
    move.at <= to &&
    is('type', move.kind) &&
    is('accountNumber', move.from.number, move.from.account?.accountNumber ?? '') &&
    is('destination', move.to.number) &&
    (wanted.length === 0 || tagsOn(move).some((name) => wanted.includes(name)));
}

export const transactions = forCustomers({
  'GET /transactions': (request) => {
    const { entries } = ownDeposit(request, request.query.text('accountNumber'));
    // The entries are copied first because reverse works in place and would turn the account's own
    // list around. Pages count from 1 here, but from 0 in the route below.
    return page([...entries].reverse().map(statementRow), request.query.whole('page', 1) - 1);
  },

  'GET /transactions/tavoro': (request) => {
    const { onTransactions } = tagsOf(request.customer);
    const fits = filter(request.query, ({ reference }) =>
      (onTransactions.get(reference) ?? []).map(({ name }) => name),
    );
    return page(ordersOf(request).filter(fits).map(historyRow), request.query.whole('page', 0));
  },

  'GET /transactions/:key': (request) => {
    const { customer, params } = request;
    // This has to come before ownMove, which throws when the ledger has no move with the key.
    const failed = failedRunDetail(request, params.key);
    if (failed) return failed;
    const move = ownMove(request, params.key);
    return { ...transactionDetail(move, customer), tags: tagsOf(customer).onTransactions.get(move.reference) ?? [] };
  },

  'GET /transactions/:key/pdf': async (request) =>
    new Download('application/pdf', await pdfOf(receipt(ownMove(request, request.params.key)).receiptAsText)),

  'POST /transactions/:id/tag': (request) => {
    const { customer, params, body } = request;
    const { own, onTransactions } = tagsOf(customer);
    const names = body.records('tags').map((tag) => tag.text('name'));
    if (names.length > 3) throw TOO_MANY;
    // The new list replaces the old one, so an empty list removes all tags. Names that match none
    // of the customer's tags are dropped. ownMove runs before anything is stored, so a refused
    // reference changes nothing.
    onTransactions.set(
      ownMove(request, params.id).reference,
      names.flatMap((name) => own.filter((tag) => tag.name === name)),
    );
  },
});
