/*
 * Sells a credit report for a fee, confirmed by a code sent to the customer's phone. The purchase
 * stores an expiry time and a file id in the customer's boughtBy entry, and the cache route and
 * the PDF route both answer from that entry. The score is worked out from the customer's id each
 * time, so the report and its PDF agree without storing it.
 */
import { randomUUID } from 'node:crypto';
import { DAY_MS } from '../books/clock';
import { nameOf, perCustomer, type Customer } from '../books/customers';
import { BANK_ITSELF } from '../books/transfers';
import { codePurpose, forCustomers, type SignedIn } from '../http/admission';
import { Refusal } from '../http/refusal';
import { Download, forAnyone } from '../http/routing';
import { partyOf } from '../views/parties';
import { pdfOf } from '../views/pdf';
import { persianDigits } from '../views/persian';
import { ownDeposit } from './deposits';

const WEEK_MS = 7 * DAY_MS;
const NOT_FOUND = new Refusal(404, 'FILE_NOT_FOUND', 'فایل پیدا نشد', 'این گزارش دیگر در دسترس نیست.');

/**
 * The credit report that each customer has bought. It is opened outside the app, where nobody is signed in, so only its
 * secret address protects it.
 */
const boughtBy = perCustomer(() => ({ until: 0, fileId: '' }));

/**
 * Sending and using a code must name the same purpose, so both take it from here.
 */
const purposeOf = (customer: Customer) => codePurpose('CREDIT_REPORT', customer);
/**
 * Customer 1 scores 665. For customer 8, 7 * 47 = 329 leaves 29, which gives 636. Positive whole
 * ids stay within 366 to 665.
 */
const scoreOf = (customer: Customer) => 665 - (((customer.id - 1) * 47) % 300);

/**
 * The link is built from the stored file id, so a purchase must store its new id before calling
 * this.
 */
const reportOf = ({ customer, headers }: SignedIn) => ({
  user: { gender: customer.id % 2 ? 'FEMALE' : 'MALE', birthPlace: 'تهران', marital: 'SINGLE' },
  link: `http://${headers.host}/api/iranian-inquiry/files/${boughtBy(customer).fileId}`,
  getGeneratedReportV2DTO: { score: { Score: { _text: String(scoreOf(customer)) } } },
});

export const creditReports = [
  ...forCustomers({
    'GET /iranian-inquiry/cache/inquiry': (request) =>
      request.books.clock.now() < boughtBy(request.customer).until ? reportOf(request) : {},

    'POST /iranian-inquiry/sendOtp': ({ books, customer }) =>
      books.codes.send(purposeOf(customer), customer.phoneNumber, {
        length: 5,
        ttl: 120,
        text: (code) => `رتبه‌بندی ایرانیان\nکد مجوز: ${code}`,
      }),

    'POST /iranian-inquiry/inquiry': (request) => {
      const { books, customer, body } = request;
      return books.codes.use(purposeOf(customer), body.text('otp'), () => {
        // The fee moves first. If the deposit isn't found or the move throws, no report is stored.
        books.ledger.move({
          kind: 'FEE',
          from: partyOf(ownDeposit(request, body.text('accountNumber'))),
          to: BANK_ITSELF,
          amount: books.config.iranianInquiry.totalWage,
          description: 'کارمزد گزارش رتبه‌بندی ایرانیان',
        });
        // Each purchase replaces the file id, so the link of an earlier report no longer finds a
        // file.
        Object.assign(boughtBy(customer), { until: books.clock.now() + WEEK_MS, fileId: randomUUID() });
        return reportOf(request);
      });
    },
  }),

  ...forAnyone({
    'GET /iranian-inquiry/files/:id': async ({ books, params }) => {
      // No customer is signed in here, so the file id is looked for among the owners of the
      // ledger's accounts.
      const customer = books.ledger.accounts.find(({ owner }) => boughtBy(owner).fileId === params.id)?.owner;
      // The expiry moment itself counts as expired, just as in the cache route.
      if (!customer || boughtBy(customer).until <= books.clock.now()) throw NOT_FOUND;
      const text = `گزارش رتبه‌بندی ایرانیان\n${nameOf(customer)}\nامتیاز اعتباری: ${scoreOf(customer)}`;
      return new Download('application/pdf', await pdfOf(persianDigits(text)));
    },
  }),
];
