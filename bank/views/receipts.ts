/*
 * Turns moves from the ledger into what the app shows of them. Statements start from an `Entry`,
 * which adds the account, the signed change and the balance, whereas history and receipts start
 * from the move alone. `transactionDetail` extends the receipt with the actions open to the
 * customer who asks. Texts for reading are formatted here, and the reference ties the rows, the QR
 * code and the PDF address to the same move.
 */
import type { Customer } from '../books/customers';
import { KINDS, type Entry, type Move, type Party } from '../books/ledger';
import { contactOf } from './parties';
import { longDate, money, persianDigits, rialsInWords } from './persian';
import { qrPicture } from './qr';

/** How a finished move looks in a statement, in the app's history and on a receipt. */

const typeOf = ({ kind }: Move) => ({ code: kind, desc: KINDS[kind] });

export function statementRow({ move, account, change, balance }: Entry) {
  // True only if the owner of this account ordered the move, so the same move can be marked on the
  // payer's statement and not on the receiver's.
  const inApp = move.orderedBy !== undefined && move.orderedBy === account.owner;
  return {
    type: typeOf(move),
    transactionDate: move.at,
    transactionAmountDebit: Math.max(0, -change),
    transactionAmountCredit: Math.max(0, change),
    balance,
    referenceKey: move.reference,
    status: 'SUCCESS',
    accountNumber: account.accountNumber,
    additionalParams: {},
    extraInformation: move.description ?? KINDS[move.kind],
    hasDetail: true,
    isTavoro: inApp,
    tavoroTransaction: inApp
      ? {
          type: move.kind,
          receiptReference: move.reference,
          status: 'SUCCESS',
          userDescription: move.userDescription,
          extraDescription: move.description,
        }
      : undefined,
  };
}

/**
 * The amount has no sign, and the row names the receiver whichever side the customer was on.
 */
export const historyRow = (move: Move) => ({
  type: typeOf(move),
  status: 'SUCCESS',
  destination: { avatarId: null, fullName: move.to.name },
  amount: move.amount,
  transactionDate: move.at,
  receiptReference: move.reference,
});

/**
 * Contact types that aren't listed get no text, which `Partial` makes the compiler admit.
 */
const ACCOUNT_KINDS: Partial<Record<Party['contactType'], string>> = {
  CARD: 'کارت',
  DEPOSIT: 'سپرده',
  IBAN: 'شبا',
  WALLET: 'کیف پول',
};

const end = (party: Party, label: string) => ({
  ...contactOf(party),
  label,
  type: party.number ? ACCOUNT_KINDS[party.contactType] : undefined,
});

/** The answer to every payment, and what its receipt shows. */
export function receipt(move: Move) {
  // The empty default lets the bill fields below be read for moves without extra information.
  const { kind, amount, at, reference, from, to, userDescription, description, payId, extraInformation = {} } = move;
  const lines = [
    KINDS[kind],
    `مبلغ: ${money(amount)} ریال`,
    `از: ${from.name} ${from.number}`,
    `به: ${to.name} ${to.number}`,
    `تاریخ: ${longDate(at)}`,
    `شماره پیگیری: ${reference}`,
  ];
  // `amount` and `transactionDate` are formatted texts here, not numbers. In `receiptAsText` each
  // line is trimmed, since a party without a number would leave a space at the end, and the digits
  // are converted last so that the reference gets Persian ones too.
  return {
    status: 'SUCCESS',
    message: 'عملیات با موفقیت انجام شد.',
    type: KINDS[kind],
    pureType: kind,
    pureSubType: extraInformation.billType && `BILL_${extraInformation.billType}`,
    subType: extraInformation.billType && to.name,
    extraInformation,
    amount: money(amount),
    currency: 'ریال',
    persianAmount: rialsInWords(amount),
    transactionDate: longDate(at),
    originKey: reference,
    payId,
    source: end(from, 'برداشت از'),
    destination: end(to, 'واریز به'),
    userDescription,
    // The app shows the customer's description only if there is one from the bank too, so the kind of payment replaces
    // a missing one.
    extraDescription: description ?? (userDescription && KINDS[kind]),
    terminalNumber: kind === 'PURCHASE' ? `41${reference.slice(-6)}` : undefined,
    receiptQR: qrPicture(reference),
    receiptAsText: persianDigits(lines.map((line) => line.trim()).join('\n')),
    receiptPdfUrl: `/transactions/${reference}/pdf`,
    receiptReference: reference,
  };
}

const REPEATABLE = ['NORMAL', 'CARD', 'PAYA', 'SATNA', 'POL', 'CHARGE'];

/**
 * Any kind other than `PRESENT_RECEIVE` leads to the sent gifts, so call this only for kinds that
 * begin with `PRESENT_`.
 */
const giftTabOf = ({ kind }: Move) =>
  `giftHistory/${kind === 'PRESENT_RECEIVE' ? 'giftReceivedHistory' : 'giftSendHistory'}`;

/**
 * `pureAmount` is the number behind the formatted `amount` of the receipt. Repeating is offered
 * only to the customer who ordered the move, and only for the kinds in `REPEATABLE`.
 */
export const transactionDetail = (move: Move, customer: Customer) => ({
  ...receipt(move),
  id: move.reference,
  pureAmount: move.amount,
  transactionDetailActionType: [
    'VIEW_RECEIPT',
    'RECEIVE_PDF',
    ...(move.orderedBy === customer && REPEATABLE.includes(move.kind) ? ['REPEAT_TRANSACTION'] : []),
  ],
  description: move.description,
  extraDetails: move.kind.startsWith('PRESENT_') ? { internalPage: giftTabOf(move) } : undefined,
});
