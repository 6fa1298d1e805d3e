/*
 * Lists loans, takes instalments and settlement requests, and draws contracts as images. The list
 * and the contracts go through loansOf, which covers loans that the customer borrowed or
 * guarantees. Inquiry, payment and settlement look a loan up by its number with openLoan, which
 * isn't told who asks, so settlement adds its own check of the borrower. The routes work on the
 * loan objects in the books, so a settlement request shows up in the next list.
 */
import { nameOf } from '../books/customers';
import {
  collectedCount,
  maturityOf,
  nextInstalment,
  openLoan,
  overdue,
  payable,
  repay,
  usualPayment,
  type Loan,
} from '../books/loans';
import { save } from '../books/saved';
import { forCustomers, type SignedIn } from '../http/admission';
import { Refusal } from '../http/refusal';
import { partyOf } from '../views/parties';
import { pngOf } from '../views/pdf';
import { money, persianDigits } from '../views/persian';
import { receipt } from '../views/receipts';
import { ownDeposit } from './deposits';

const STATUS = { normal: 0, overdue: 1, settled: 4 };
const NOT_YOURS = new Refusal(400, 'LOAN_NOT_FOUND', 'تسهیلات پیدا نشد', 'این تسهیلات در فهرست شما نیست.');

const loansOf = ({ books, customer }: SignedIn) =>
  books.loans.filter(({ borrower, guarantor }) => borrower === customer || guarantor === customer);

/**
 * A loan of other people and an unknown number get the same refusal. Both contract routes start
 * here.
 */
function signedLoan(request: SignedIn): Loan {
  const loan = loansOf(request).find(({ id }) => id === request.query.text('loanId'));
  if (!loan) throw NOT_YOURS;
  return loan;
}

/**
 * The next instalment is the one after those collected: with 3 collected, this is the date of
 * number 4. A loan with nothing left to pay has no next date, hence null.
 */
const nextMaturity = (loan: Loan) => (payable(loan) ? maturityOf(loan, collectedCount(loan) + 1) : null);

/**
 * Settled is tested first, because a paid loan has nothing overdue and would otherwise count as
 * normal.
 */
function statusOf(loan: Loan, now: number): number {
  if (!payable(loan)) return STATUS.settled;
  return overdue(loan, now) ? STATUS.overdue : STATUS.normal;
}

/**
 * The same loan reads differently for its two parties: the borrower gets relation 001, the
 * guarantor 002. Settlement is offered to the borrower alone and only while something is payable.
 * The account is the borrower's first one, also when the guarantor reads, and is left undefined if
 * there is none. Amounts and counts go out as text.
 */
const loanRow = (loan: Loan, { customer: reader, books: { clock, ledger } }: SignedIn) => ({
  loanId: loan.id,
  branchCode: '1042',
  branchName: 'شعبه مرکزی',
  customerRelationCode: loan.borrower === reader ? '001' : '002',
  loanDetail: {
    contractTypeDesc: loan.title,
    loanSubtypeDesc: loan.purpose,
    customerName: nameOf(loan.borrower),
    account: ledger.accountsOf(loan.borrower)[0]?.accountNumber,
    loanDateTimeStamp: loan.grantedAt,
    lastInstallmentMaturityDateTimeStamp: maturityOf(loan, loan.months),
    currentMaturityDateTimeStamp: nextMaturity(loan),
    installmentAmount: String(nextInstalment(loan)),
    currentInstallmentAmount: String(overdue(loan, clock.now())),
    penaltyAmount: String(loan.penalty),
    payableAmount: String(payable(loan)),
    chargeCode: String(loan.fee),
    totalInstallmentsNo: String(loan.months),
    currentInstalledNo: String(collectedCount(loan)),
    loanStatusCode: statusOf(loan, clock.now()),
    settlementType: loan.borrower === reader && payable(loan) ? loan.settlement : 'CANT_SETTLEMENT',
  },
});

export const loans = forCustomers({
  'GET /loans/costumerLoans': (request) => ({
    loans: loansOf(request).map((loan) => loanRow(loan, request)),
  }),

  'POST /loans/loanGeneralInfo': ({ books, query }) => {
    const loan = openLoan(books, query.text('loanId'));
    return {
      customerName: nameOf(loan.borrower),
      currentMaturityDateTimeStamp: nextMaturity(loan),
      currentInstallmentAmount: String(usualPayment(loan)),
      payableAmount: String(payable(loan)),
    };
  },

  'POST /loans/payment/selvane': (request) => {
    const { books, customer, body } = request;
    const loan = openLoan(books, body.text('loanId'));
    // An amount of 0 is replaced by usualPayment, the same sum that the inquiry names as the
    // current instalment. The money comes from a deposit that ownDeposit looks up for this
    // request, while the loan may be somebody else's.
    const move = repay(books, loan, {
      amount: body.whole('amount') || usualPayment(loan),
      from: partyOf(ownDeposit(request, body.text('fromAccount'))),
      orderedBy: customer,
    });
    // Comes after repay, so a payment that is refused saves no contact.
    if (body.flag('saveContact'))
      save(books, customer, { contactType: 'SELVANE_LOAN', number: loan.id, title: nameOf(loan.borrower) });
    return receipt(move);
  },

  'POST /loan-settlement/request': ({ books, customer, body }) => {
    const loan = openLoan(books, body.text('loanNumber'));
    // A guarantor is refused here too, although the loan is in their list.
    if (loan.borrower !== customer) throw NOT_YOURS;
    // Tested apart from CANT_SETTLEMENT, so a second request is told that the first is pending and
    // not that settlement is impossible.
    if (loan.settlement === 'REQUEST_SENT')
      throw new Refusal(400, 'SETTLEMENT_REQUESTED', 'درخواست تکراری', 'درخواست تسویه این تسهیلات در حال بررسی است.');
    if (loan.settlement === 'CANT_SETTLEMENT')
      throw new Refusal(
        400,
        'CANT_SETTLEMENT',
        'تسویه آنلاین ممکن نیست',
        'برای تسویه این تسهیلات به شعبه مراجعه کنید.',
      );
    // Only marks the loan. No money moves, and the mark is what refuses the next request.
    loan.settlement = 'REQUEST_SENT';
  },

  'GET /loans/contracts': (request) =>
    signedLoan(request).contracts.map((title, index) => ({ nidFile: String(index + 1), title })),

  'GET /loans/contracts/files': async (request) => {
    const loan = signedLoan(request);
    // File ids count from 1, as the list of contracts hands them out: id 1 reads index 0. Id 0
    // reads index -1, which is undefined and ends in the refusal below.
    const title = loan.contracts[request.query.whole('fileId') - 1];
    if (!title) throw new Refusal(400, 'FILE_NOT_FOUND', 'فایل پیدا نشد', 'این تسهیلات چنین قراردادی ندارد.');
    const lines = [
      title,
      `گیرنده تسهیلات: ${nameOf(loan.borrower)}`,
      `شماره تسهیلات: ${loan.id}`,
      `بازپرداخت: ${loan.months} قسط ${money(loan.instalment)} ریالی`,
    ];
    // Digits are changed after joining, so those in the title, the loan number and the number of
    // instalments become Persian as well.
    return { file: (await pngOf(persianDigits(lines.join('\n')))).toString('base64') };
  },
});
