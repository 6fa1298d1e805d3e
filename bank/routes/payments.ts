/*
 * Takes payments from a signed-in customer's own deposit: top-ups and packages for mobile numbers,
 * and bills. Each route first checks what is particular to it, such as the charge type, the
 * package price or the bill's two ids. The two mobile routes then share one function that books
 * the ledger move, while bills go through payBill. The contact is saved only after the money has
 * moved, so a refused payment leaves no saved contact behind.
 */
import { amountOfBill, kindOfBill, payBill } from '../books/bills';
import { save } from '../books/saved';
import { forCustomers, type SignedIn } from '../http/admission';
import { Refusal } from '../http/refusal';
import { OPERATOR_NAMES, PACKAGES, TOP_UP_TYPES } from '../seed/payments';
import { partyOf } from '../views/parties';
import { receipt } from '../views/receipts';
import { ownDeposit } from './deposits';

const TOP_UP_LIMIT = { min: 10_000, max: 2_000_000 };
const WRONG_AMOUNT = new Refusal(400, 'AMOUNT_MISMATCH', 'مبلغ نادرست', 'این مبلغ با مبلغ قابل پرداخت یکی نیست.');

/** Buys a top-up or a package for a mobile number. */
function purchase(request: SignedIn, kind: 'CHARGE' | 'PACKAGE', description?: string) {
  const { books, customer, body } = request;
  const [cellNumber, operatorCode] = [body.text('cellNumber'), body.text('operatorCode')];
  const name = OPERATOR_NAMES[operatorCode];
  // The number must be 09 and nine more digits, eleven in all, so a number that starts with +98 is
  // refused. An operator code without a name gets the same refusal.
  if (!name || !/^09\d{9}$/.test(cellNumber)) {
    throw new Refusal(400, 'INVALID_CELL_NUMBER', 'شماره نادرست', 'شماره موبایل یا اپراتور آن درست نیست.');
  }
  // The same type marks the receiver in the ledger and the saved contact, so the two agree.
  const contactType = kind === 'CHARGE' ? 'PHONE_CHARGE' : 'PHONE_PACKAGE';
  // A refusal thrown here ends the purchase before anything is saved. Only top-ups carry a limit,
  // as the price of a package has already been compared with its offer.
  const move = books.ledger.move({
    kind,
    amount: body.whole('amount'),
    from: partyOf(ownDeposit(request, body.text('account'))),
    to: { number: cellNumber, name, contactType },
    orderedBy: customer,
    description,
    extraInformation: { cellNumber, operatorCode, chargeType: body.text('chargeType', 'NORMAL_ALL') },
    limit: kind === 'CHARGE' ? TOP_UP_LIMIT : undefined,
  });
  if (body.flag('saveContact'))
    save(books, customer, { contactType, number: cellNumber, title: name, subType: operatorCode });
  return receipt(move);
}

export const payments = forCustomers({
  'POST /topup/buy': (request) => {
    const { body } = request;
    // "NORMAL" is the type of older top-ups, which customers can repeat.
    const chargeType = body.text('chargeType', 'NORMAL');
    // For an operator without top-up types the optional chain gives undefined, so every type but
    // NORMAL is refused. With NORMAL, an unknown operator is caught later, in purchase.
    if (chargeType !== 'NORMAL' && !TOP_UP_TYPES[body.text('operatorCode')]?.some(({ id }) => id === chargeType)) {
      throw new Refusal(400, 'UNKNOWN_CHARGE_TYPE', 'نوع شارژ نادرست', 'این اپراتور چنین شارژی ندارد.');
    }
    return purchase(request, 'CHARGE');
  },

  'POST /package/buy': (request) => {
    const { body } = request;
    const offer = PACKAGES.find(({ packageId }) => packageId === body.text('packageId'));
    // A package that doesn't exist gives undefined here, which differs from the requested operator
    // too. One test therefore covers both cases, and offer is known to exist below it.
    if (offer?.operatorCode !== body.text('operatorCode')) {
      throw new Refusal(400, 'UNKNOWN_PACKAGE', 'بسته پیدا نشد', 'این اپراتور چنین بسته‌ای ندارد.');
    }
    if (body.whole('amount') !== offer.amountWithTax) throw WRONG_AMOUNT;
    return purchase(request, 'PACKAGE', offer.title);
  },

  'POST /refund/bill/payment': (request) => {
    const { books, customer, body } = request;
    const [billId, paymentId] = [body.text('billId'), body.text('paymentId')];
    if (![billId, paymentId].every((id) => /^\d{6,13}$/.test(id))) {
      throw new Refusal(400, 'INVALID_BILL', 'قبض نادرست', 'شناسه قبض یا شناسه پرداخت درست نیست.');
    }
    // The amount owed is read from the payment id, and the request must repeat it exactly.
    if (body.whole('amount') !== amountOfBill(paymentId)) throw WRONG_AMOUNT;
    // Without a phone number the bill id takes its place as the number to save. payBill is then
    // told that there is no phone number.
    const number = body.text('phoneNumber', billId);
    const move = payBill(
      books.ledger,
      { billId, paymentId },
      {
        account: ownDeposit(request, body.text('account')),
        orderedBy: customer,
        phoneNumber: number === billId ? undefined : number,
      },
    );
    const { type, name } = kindOfBill(billId);
    const item = { contactType: 'BILL', number, title: name, subType: `BILL_${type}` };
    return { ...receipt(move), contactId: body.flag('saveContact') ? save(books, customer, item).id : undefined };
  },
});
