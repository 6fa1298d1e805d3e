/*
 * Lets customers join investment funds, order units, redeem them and follow their orders. Lookups
 * build on one another: fundIn finds the fund, ownHolding requires a registration in it, and
 * holdingForOrder also requires that it takes orders. An order takes the money or units from the
 * customer at once and joins the holding's list with status 1, and what the customer gets in
 * return isn't booked by these routes. Joining takes two calls, sendOtp and then register, and
 * both pass fundToJoin.
 */
import type { Customer } from '../books/customers';
import { holdingsOf, ORDER_STATUS, partyOfFund, registerIn, type Fund, type FundOrder } from '../books/funds';
import { codePurpose, forCustomers, type SignedIn } from '../http/admission';
import type { Fields } from '../http/fields';
import { Refusal } from '../http/refusal';
import { Download, forAnyone } from '../http/routing';
import { FUNDS } from '../seed/extraservicesFunds';
import { PEOPLE } from '../seed/people';
import { partyOf } from '../views/parties';
import { pdfOf } from '../views/pdf';
import { persianDate, persianDigits } from '../views/persian';
import { ownDeposit } from './deposits';

/** A purchase must exceed the price of one unit by at least this amount, in rials. */
const MARGIN = 10_000;
/**
 * The keys are the last part of the document links that the fund list builds, so a key and its
 * link must change together.
 */
const DOCUMENTS = new Map([
  ['articles', 'اساسنامه صندوق'],
  ['prospectus', 'امیدنامه صندوق'],
  ['sejam', 'راهنمای ثبت‌نام در سجام'],
]);

const refuse = (code: string, title: string, message: string) => new Refusal(400, code, title, message);
/**
 * A customer without a national code counts as not registered in Sejam, and so does the seeded
 * Parisa.
 */
const isInSejam = ({ nationalCode }: Customer) => !!nationalCode && nationalCode !== PEOPLE.parisa.nationalCode;
/**
 * Funds are compared as objects, so the fund passed in must be the very entry of FUNDS that the
 * holding refers to.
 */
const holdingIn = (customer: Customer, fund: Fund) => holdingsOf(customer).find((held) => held.fund === fund);
/**
 * The fund's dsCode is part of the purpose, so a code requested for one fund doesn't serve to join
 * another.
 */
const purposeOf = (customer: Customer, { dsCode }: Fund) => `${codePurpose('SEJAM', customer)} ${dsCode}`;
const nameOfOrder = ({ isPurchase }: FundOrder) => (isPurchase ? 'صدور' : 'ابطال');

function fundIn(fields: Fields): Fund {
  // A disabled fund is treated as unknown, even for a customer who holds units in it.
  const fund = Object.values(FUNDS).find(({ dsCode, enabled }) => enabled && dsCode === fields.whole('dsCode'));
  if (!fund) throw refuse('FUND_NOT_FOUND', 'صندوق پیدا نشد', 'این صندوق در دسترس نیست.');
  return fund;
}

/**
 * Runs both when the code is sent and when it is used, so a customer who has joined in the
 * meantime is refused the second time.
 */
function fundToJoin(customer: Customer, fields: Fields): Fund {
  const fund = fundIn(fields);
  if (!isInSejam(customer))
    throw refuse('NOT_IN_SEJAM', 'در سجام ثبت‌نام نکرده‌اید', 'ابتدا در سامانه سجام ثبت‌نام کنید.');
  if (holdingIn(customer, fund))
    throw refuse('REGISTERED', 'ثبت‌نام تکراری', 'پیش از این در این صندوق ثبت‌نام کرده‌اید.');
  return fund;
}

/**
 * A holding with no units still counts as a registration.
 */
function ownHolding(customer: Customer, fields: Fields) {
  const holding = holdingIn(customer, fundIn(fields));
  if (!holding) throw refuse('NOT_REGISTERED', 'ثبت‌نام نکرده‌اید', 'ابتدا در این صندوق ثبت‌نام کنید.');
  return holding;
}

function holdingForOrder({ customer, body }: SignedIn) {
  const holding = ownHolding(customer, body);
  // Only orders need an open fund. A closed one can still be looked into through ownHolding.
  if (!holding.fund.takesOrders) throw refuse('FUND_CLOSED', 'صندوق بسته است', 'اکنون درخواستی پذیرفته نمی‌شود.');
  return holding;
}

/**
 * The list is copied first because reverse works in place and would turn round the holding's own
 * orders.
 */
const newestFirst = ({ customer, query }: SignedIn) => [...ownHolding(customer, query).orders].reverse();

/**
 * What a new order of either kind starts with. If nextId gives 5, the order's id is 880,005. The
 * statements leave the order out until its status is 2.
 */
const waiting = ({ books }: SignedIn) => ({ id: 880_000 + books.nextId(), at: books.clock.now(), status: 1 as const });

export const funds = [
  ...forCustomers({
    'GET /investments/funds': ({ customer, headers }) => {
      // The links use the host that the request was addressed to.
      const documents = `http://${headers.host}/api/investments/documents`;
      // Disabled funds are listed too, with enabled set to false, although the other fund routes
      // refuse them.
      return Object.values<Fund>(FUNDS).map((fund) => ({
        dsCode: fund.dsCode,
        title: fund.title,
        description: fund.description,
        information: fund.information,
        enabled: fund.enabled,
        registered: !!holdingIn(customer, fund),
        sejami: isInSejam(customer),
        sejamUrl: `${documents}/sejam`,
        baseConsentUrl: `${documents}/articles`,
        prospectConsentUrl: `${documents}/prospectus`,
      }));
    },

    'GET /investments/stats': ({ books, query }) => {
      const { purchaseNav, saleNav, takesOrders } = fundIn(query);
      // Here enabled says whether the fund takes orders. In the fund list it says whether the fund
      // is available at all.
      return { purchaseNav, saleNav, enabled: takesOrders, calcDate: persianDate(books.clock.now()).join('/') };
    },

    'GET /investments/licenses': ({ customer, query }) => {
      const { units, licenseNumber } = ownHolding(customer, query);
      // A holding without units gives an empty list, not a licence for 0 units.
      return { inquiryResult: units ? [{ fundUnit: units, licenseNumber }] : [] };
    },

    'GET /investments/statements': (request) => ({
      result: newestFirst(request)
        .filter(({ status }) => status === 2)
        .map((order) => ({
          transactionType: nameOfOrder(order),
          comments: persianDigits(`${nameOfOrder(order)} ${order.units} واحد سرمایه‌گذاری`),
          creditAmount: order.isPurchase ? order.amount : 0,
          debitAmount: order.isPurchase ? 0 : order.amount,
          transactionDate: order.at,
        })),
    }),

    'GET /investments': (request) => ({
      result: newestFirst(request).map((order) => ({
        orderTypeName: nameOfOrder(order),
        fundOrderId: order.id,
        isPurchase: order.isPurchase,
        orderAmount: order.amount,
        orderDate: order.at,
        fundUnit: order.units,
        foStatusId: order.status,
        foStatusName: ORDER_STATUS[order.status],
      })),
    }),

    'POST /investments/issue': (request) => {
      const { books, customer, body } = request;
      const { fund, orders } = holdingForOrder(request);
      const amount = body.whole('amount');
      // At a unit price of 1,000,000 the least amount is 1,010,000, so an accepted order buys at
      // least one unit.
      if (amount < fund.purchaseNav + MARGIN)
        throw refuse('AMOUNT_TOO_LOW', 'مبلغ کافی نیست', 'مبلغ باید از قیمت صدور یک واحد بیشتر باشد.');
      // The money moves before the order is added, so a move that throws, as for a balance that is
      // too low, leaves no order behind.
      books.ledger.move({
        kind: 'FUND_ISSUE',
        amount,
        from: partyOf(ownDeposit(request, body.text('account'))),
        to: partyOfFund(fund),
        orderedBy: customer,
        description: fund.title,
      });
      // Only whole units are bought: 5,000,000 at a price of 1,200,000 gives 4. The order keeps
      // the full amount, including the 200,000 left over.
      orders.push({ ...waiting(request), isPurchase: true, amount, units: Math.floor(amount / fund.purchaseNav) });
    },

    'POST /investments/revoke': (request) => {
      const holding = holdingForOrder(request);
      const units = request.body.whole('fundUnit');
      if (request.body.text('licenseNumber') !== holding.licenseNumber)
        throw refuse('LICENSE_NOT_FOUND', 'گواهی پیدا نشد', 'این گواهی به نام شما نیست.');
      // With 12 units held, 1 to 12 may be redeemed.
      if (units === 0 || units > holding.units)
        throw refuse('INVALID_UNITS', 'تعداد نادرست', 'تعداد ابطال باید از یک تا تعداد واحدهای شما باشد.');
      // The units leave the holding at once, so a second order can't redeem them again while this
      // one waits.
      holding.units -= units;
      // The amount is fixed at the sale price of the moment the order is placed.
      holding.orders.push({ ...waiting(request), isPurchase: false, amount: units * holding.fund.saleNav, units });
    },

    'POST /investments/sendOtp': ({ books, customer, query }) =>
      books.codes.send(purposeOf(customer, fundToJoin(customer, query)), customer.phoneNumber, {
        length: 5,
        ttl: 600,
        text: (code) => `سجام\nکد اعتبارسنجی: ${code}`,
      }),

    'POST /investments/register': async ({ books, customer, body }) => {
      // The fund comes from the body here and from the query in sendOtp, and both must name the
      // same one for the code to fit.
      const fund = fundToJoin(customer, body);
      // Registration happens inside the callback, so it depends on the code being accepted.
      await books.codes.use(purposeOf(customer, fund), body.text('otp'), () => registerIn(customer, fund));
    },
  }),

  ...forAnyone({
    'GET /investments/documents/:name': async ({ params }) => {
      // Only names in DOCUMENTS give a file. The name is never used as a path.
      const title = DOCUMENTS.get(params.name);
      if (!title) throw new Refusal(404, 'FILE_NOT_FOUND', 'فایل پیدا نشد', 'این سند وجود ندارد.');
      return new Download('application/pdf', await pdfOf(`${title}\nنمونه بانک تمرینی`));
    },
  }),
];
