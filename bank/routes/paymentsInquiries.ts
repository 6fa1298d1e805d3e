/*
 * Answers what can be bought from fixed lists, and works out what is due on a bill. A bill inquiry
 * checks the id and its type, finds the payment id for the current period and reads the amount
 * from it. The ledger then tells whether that same pair of ids has been paid, in which case the
 * amount is 0.
 */
import { amountOfBill, billIdOf, isBillPaid, kindOfBill, paymentIdFor, withCheckDigit } from '../books/bills';
import { catchUp } from '../books/directdebits';
import { forCustomers, type SignedIn } from '../http/admission';
import { Refusal } from '../http/refusal';
import { BILL_TYPES, OPERATOR_NAMES, PACKAGES, SIM_TYPES, TOP_UP_TYPES } from '../seed/payments';

const MID_TERM = '_NOW';

/**
 * Every valid bill id has a bill each month, whose amount is derived from the id. If the bill has a direct debit, its
 * newest issued bill is used instead.
 */
function paymentIdDue({ books, customer }: SignedIn, billId: string, isMidTerm: boolean): string {
  // The last match is the newest bill. Without any match this is undefined, and the amount is
  // calculated below.
  const issued = catchUp(books, customer)
    .filter((bill) => bill.billId === billId)
    .at(-1);
  if (issued && !isMidTerm) return issued.paymentId;
  // Gives 300,000 to 1,999,000 in steps of 1,000. Bill id 1700600 leaves 600 when divided by
  // 1,700, so its amount is 900,000 and its mid-term amount is 300,000.
  const amount = 300_000 + (Number(billId) % 1700) * 1000;
  // getUTCMonth counts from 0, so January becomes 1.
  const month = new Date(books.clock.now()).getUTCMonth() + 1;
  // Adding 100 keeps the mid-term periods, 101 to 112, apart from the monthly ones, 1 to 12.
  return isMidTerm ? paymentIdFor(billId, amount / 3, 100 + month) : paymentIdFor(billId, amount, month);
}

/** Lists what can be bought, and inquires what is due. */
export const paymentInquiries = forCustomers({
  'GET /topup/topUpTypes': () => ({ topUpChargeTypes: TOP_UP_TYPES }),

  'GET /package/packageTypes': () => ({
    packageChargeTypes: Object.fromEntries(Object.keys(OPERATOR_NAMES).map((operator) => [operator, SIM_TYPES])),
  }),

  'POST /package/inquiry': ({ body }) => ({
    packageDetailsList: PACKAGES.filter(({ operatorCode }) => operatorCode === body.text('operatorCode')),
  }),

  'GET /refund/types': () => BILL_TYPES,

  'GET /refund/bill/inquiry': (request) => {
    const billingType = request.query.text('billingType');
    const billId = billIdOf(request.query.text('parameter'));
    const { type } = kindOfBill(billId);
    // Only these two types can be asked for in mid-term, as TEL_NOW or MOBILE_NOW.
    const isMidTerm = ['TEL', 'MOBILE'].includes(type) && billingType === type + MID_TERM;
    // Calculates the last digit again from the digits before it, so a mistyped id is refused like
    // a wrong type.
    if (billId !== withCheckDigit(billId.slice(0, -1)) || (billingType !== type && !isMidTerm)) {
      throw new Refusal(400, 'BILL_NOT_FOUND', 'قبض پیدا نشد', 'قبضی با این مشخصات پیدا نشد.');
    }
    const paymentId = paymentIdDue(request, billId, isMidTerm);
    return isBillPaid(request.books.ledger, { billId, paymentId })
      ? { billId, amount: 0, payId: '' }
      : { billId, amount: amountOfBill(paymentId), payId: paymentId };
  },
});
