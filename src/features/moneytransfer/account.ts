import { CONTACT_TYPE } from '@/core/constants/transfers';
import type { Contact } from '@/core/types/contact';
import type { TransferSource } from '@/core/types/transfer';
import { formatNumber } from '@/core/util/accountNumbers';
import { isSameText } from '@/core/util/digits';

/** One of the customer's cards or deposits, as the bank lists it or as another screen passes it. */
export type SourceRecord = TransferSource['info'] & { number?: string };

/** An account that pays or is paid, with the fields that a row shows. */
export type Party = Partial<Contact>;

/** Some IBANs come with their "IR", some without. */
export const withoutIR = (number: string) => number.replace(/^IR/i, '');

export const isSameNumber = (one?: string | null, other?: string | null) =>
  !!one && !!other && withoutIR(one) === withoutIR(other);

/**
 * The number that identifies a source. The record of this bank's cards also contains the number of the card's deposit,
 * so the card's number comes first.
 */
export const numberOfRecord = ({ pan, accountNumber, number }: SourceRecord) => pan || accountNumber || number || '';

/**
 * The chosen account in the format that the amount screen, the final check and the receipt expect. Read it by the
 * functions below: `accountNumber` is a card's number too, and `type` is "DEPOSIT" for this bank's cards too.
 */
export const toTransferSource = (record: SourceRecord): TransferSource => ({
  info: { ...record, accountNumber: numberOfRecord(record) },
  type: record.pan && !record.accountNumber ? 'CARD' : 'DEPOSIT',
});

export const numberToDebit = ({ info }: TransferSource) => info.accountNumber || info.pan || '';

export const isCardSource = ({ info }: TransferSource) => !!info.pan;

export const partyOfSource = (source: TransferSource): Party => ({
  number: numberToDebit(source),
  contactType: isCardSource(source) ? CONTACT_TYPE.card : CONTACT_TYPE.deposit,
  title: source.info.title,
  bank: source.info.bank,
});

/** The owner, as the bank names him, if the customer calls the account otherwise: a title can be anybody's. */
export const ownerBeside = ({ title, fullName }: Party) =>
  title && fullName && !isSameText(title, fullName) ? `به نام ${fullName}` : undefined;

/** If a number is missing, the bank sends the string "null" or "undefined". */
export const isKnownNumber = (number?: string | null): number is string =>
  !!number && number !== 'null' && number !== 'undefined';

export const shownNumber = ({ number, contactType }: Party) =>
  isKnownNumber(number) ? formatNumber(contactType, number) : 'نامشخص';
