/*
 * Sells a text message service by the month and ties phone numbers to single deposits. Each
 * customer has one record with the approval, the paid end time and the numbers, and the handlers
 * change it in place. Approval must come before a purchase, and a purchase before a number can be
 * added. Purchase and inquiry answer with the same view of that record.
 */
import { perCustomer } from '../books/customers';
import { BANK_ITSELF } from '../books/transfers';
import { forCustomers, type SignedIn } from '../http/admission';
import { Refusal } from '../http/refusal';
import { partyOf } from '../views/parties';
import { ownDeposit } from './deposits';

const PACKAGES = [
  { id: 1, title: 'بسته ۶ ماهه', amount: 200_000, duration: 6 },
  { id: 2, title: 'بسته ۱۲ ماهه', amount: 350_000, duration: 12 },
];

const NEVER_BOUGHT = new Refusal(400, 'TESMO_REQUEST_NOT_FOUND', 'سرویس پیامک فعال نیست', 'هنوز بسته‌ای نخریده‌اید.');
const EXPIRED = new Refusal(400, 'TESMO_EXPIRED', 'بسته پیامک فعال نیست', 'نخست یک بسته پیامک بخرید.');
const NOT_APPROVED = new Refusal(400, 'TESMO_NOT_APPROVED', 'شرایط پذیرفته نشده', 'نخست شرایط سرویس را بپذیرید.');
const NO_PACKAGE = new Refusal(400, 'PACKAGE_NOT_FOUND', 'بسته پیدا نشد', 'این بسته دیگر فروخته نمی‌شود.');
const WRONG_NUMBER = new Refusal(400, 'INVALID_PHONE_NUMBER', 'شماره نادرست', 'شماره موبایل درست نیست.');

type Registered = { id: number; phoneNumber: string; color: string; deposits: Set<string> };

export const smsServiceOf = perCustomer<{ isApproved: boolean; until?: number; numbers: Registered[] }>(() => ({
  isApproved: false,
  numbers: [],
}));

function subscriptionOf({ books, customer }: SignedIn) {
  const { until, numbers } = smsServiceOf(customer);
  // Only a customer without a purchase ends here. A package that has run out still gets an answer,
  // with its past end date.
  if (until === undefined) throw NEVER_BOUGHT;
  const shown = (list: Registered[]) => list.map(({ id, phoneNumber, color }) => ({ id, phoneNumber, color }));
  return {
    lastRequest: { expireDate: new Date(until).toISOString() },
    phoneNumbers: shown(numbers),
    deposits: books.ledger.accountsOf(customer).map(({ title, accountNumber }) => ({
      deposit: { title, accountNumber },
      phoneNumbers: shown(numbers.filter(({ deposits }) => deposits.has(accountNumber))),
    })),
  };
}

function numberIn({ body }: SignedIn): string {
  // Needs 09 and nine more ASCII digits, 11 in all. A number that starts with +98 or has Persian
  // digits is refused.
  if (!/^09\d{9}$/.test(body.text('phoneNumber'))) throw WRONG_NUMBER;
  return body.text('phoneNumber');
}

const registered = ({ customer }: SignedIn, phoneNumber: string) =>
  smsServiceOf(customer).numbers.find((number) => number.phoneNumber === phoneNumber);

function register(request: SignedIn, phoneNumber: string, deposits: string[]): Registered {
  const number = {
    id: request.books.nextId(),
    phoneNumber,
    color: request.body.text('color', 'GREEN'),
    deposits: new Set(deposits),
  };
  smsServiceOf(request.customer).numbers.push(number);
  return number;
}

export const smsService = forCustomers({
  'GET /tesmo/inquiry': subscriptionOf,

  'GET /tesmo/config': () => ({ packages: PACKAGES }),

  'POST /tesmo/approve': ({ customer }) => {
    smsServiceOf(customer).isApproved = true;
  },

  'POST /tesmo/purchase': (request) => {
    const { books, customer, body } = request;
    const service = smsServiceOf(customer);
    const phoneNumber = numberIn(request);
    const bought = PACKAGES.find(({ id }) => id === body.whole('packageId'));
    if (!bought) throw NO_PACKAGE;
    if (!service.isApproved) throw NOT_APPROVED;
    const from = partyOf(ownDeposit(request, body.text('source')));
    // The checks above throw before any money moves, and the end time changes only after this call
    // has returned.
    books.ledger.move({
      kind: 'FEE',
      from,
      to: BANK_ITSELF,
      amount: bought.amount,
      description: `سرویس پیامک، ${bought.title}`,
    });

    // A new package begins when the running one ends.
    const end = new Date(Math.max(service.until ?? 0, books.clock.now()));
    // setUTCMonth returns the changed time in milliseconds. If 1 March is still paid for on 10
    // January, six more months give 1 September. A day that the target month lacks runs over, so
    // 31 August plus six months lands in early March.
    service.until = end.setUTCMonth(end.getUTCMonth() + bought.duration);
    const everyDeposit = books.ledger.accountsOf(customer).map(({ accountNumber }) => accountNumber);
    // A new number starts with all deposits the customer has now. A known number keeps its own
    // selection, so a renewal doesn't bring back deposits that were removed from it.
    if (!registered(request, phoneNumber)) register(request, phoneNumber, everyDeposit);
    return subscriptionOf(request);
  },

  'POST /tesmo/addPhoneNumber': (request) => {
    // Without a purchase the end counts as 0, so the answer is the same as for a package that has
    // run out.
    if ((smsServiceOf(request.customer).until ?? 0) < request.books.clock.now()) throw EXPIRED;
    const { accountNumber } = ownDeposit(request, request.body.text('deposit'));
    const phoneNumber = numberIn(request);
    (registered(request, phoneNumber) ?? register(request, phoneNumber, [])).deposits.add(accountNumber);
  },

  'POST /tesmo/removePhoneNumber': (request) => {
    const { accountNumber } = ownDeposit(request, request.body.text('deposit'));
    // An unknown number changes nothing. A known one stays registered even when its last deposit
    // goes.
    registered(request, numberIn(request))?.deposits.delete(accountNumber);
  },
});
