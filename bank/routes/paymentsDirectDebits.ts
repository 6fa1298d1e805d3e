/*
 * Manages standing payments for a customer's saved bills and the bills issued under them. A direct
 * debit is attached to a saved bill and draws on one of the customer's own deposits. Reading,
 * paying or canceling an issued bill goes through catchUp first, so these routes work on its
 * current list. Paying and canceling also share one lookup, which accepts only open bills.
 */
import { amountOfBill } from '../books/bills';
import { DAY_MS } from '../books/clock';
import { catchUp, endDirectDebit, isOpen, settle, startDirectDebit, type IssuedBill } from '../books/directdebits';
import { savedOf } from '../books/saved';
import { forCustomers, type SignedIn } from '../http/admission';
import { Refusal } from '../http/refusal';
import { persianDate } from '../views/persian';
import { ownDeposit } from './deposits';

const DEADLINE_AFTER_DUE_MS = 10 * DAY_MS;
const NOT_FOUND = new Refusal(404, 'BILL_NOT_FOUND', 'قبض پیدا نشد', 'این قبض در فهرست شما نیست.');

/**
 * Takes the linked objects out of the spread, so that only chosen fields of the saved bill and the
 * debit reach the answer. The amount comes from the payment id, and the deadline is ten days after
 * the due time.
 */
const billRow = ({ saved, debit, attempts, ...bill }: IssuedBill) => ({
  ...bill,
  title: saved.title,
  number: saved.number,
  subType: saved.subType,
  amount: amountOfBill(bill.paymentId),
  deadline: persianDate(bill.due + DEADLINE_AFTER_DUE_MS).join('/'),
  paymentAuthorization: { accountNumber: debit.account.accountNumber },
  payments: attempts.map((transaction) => ({ transaction })),
});

/**
 * Searches only the customer's own bills, so another customer's id is answered as not found. Ids
 * are compared as text: "07" doesn't find bill 7.
 */
function openBill({ books, customer }: SignedIn, id: string): IssuedBill {
  const bill = catchUp(books, customer).find((issued) => String(issued.id) === id);
  if (!bill) throw NOT_FOUND;
  if (!isOpen(bill))
    throw new Refusal(
      400,
      'BILL_CLOSED',
      'این قبض قابل پرداخت نیست',
      'این قبض پرداخت شده یا پرداخت آن در حال بررسی است.',
    );
  return bill;
}

export const directDebits = forCustomers({
  'POST /bill-inquiry': (request) => {
    const { books, customer, body } = request;
    const saved = savedOf(customer).find(
      ({ id, contactType }) => id === body.whole('contactId') && contactType === 'BILL',
    );
    if (!saved) throw NOT_FOUND;
    const [nextPayment, expired] = [body.whole('nextInquiry'), body.whole('expired')];
    const [periodicity, periodAmount] = [body.text('periodicity'), body.whole('periodAmount')];
    // A debit may end on the very date of its next payment, as equal values pass.
    if (expired < nextPayment) {
      throw new Refusal(400, 'INVALID_DATES', 'تاریخ نادرست', 'تاریخ پایان نباید پیش از پرداخت بعدی باشد.');
    }
    if ((periodicity !== 'DAY' && periodicity !== 'MONTH') || periodAmount === 0) {
      throw new Refusal(400, 'INVALID_PERIOD', 'دوره نادرست', 'دوره پرداخت درست نیست.');
    }
    const account = ownDeposit(request, body.text('accountNumber'));
    const maxAmount = body.whole('maxAmount');
    // The id is drawn only after the checks and the deposit lookup, so a request refused by them
    // uses none up.
    startDirectDebit(customer, saved, {
      id: books.nextId(),
      account,
      maxAmount,
      expired,
      nextPayment,
      periodicity,
      periodAmount,
    });
  },

  'DELETE /bill-inquiry/:id': ({ books, customer, params }) => {
    // The id in the path is that of the debit, not of the saved bill. A saved bill without a debit
    // gives undefined, which equals no number.
    const saved = savedOf(customer).find(({ directDebit }) => directDebit?.id === Number(params.id));
    if (!saved) throw NOT_FOUND;
    endDirectDebit(books, customer, saved);
  },

  'GET /bill': ({ books, customer, query }) => {
    const size = query.whole('size', 100);
    // Pages count from zero: page 2 with size 20 starts at index 40 and ends before 60.
    const first = query.whole('page', 0) * size;
    return {
      data: [...catchUp(books, customer)]
        .reverse()
        .slice(first, first + size)
        .map(billRow),
    };
  },

  'POST /payment-transaction': (request) =>
    settle(request.books, openBill(request, request.body.text('billId')), request.customer),

  'DELETE /bill/:id': (request) => {
    // A canceled bill stays in the list with its new status and the time on the bank's clock.
    Object.assign(openBill(request, request.params.id), { status: 'CANCELED', canceled: request.books.clock.now() });
  },
});
