import { CONTACT_TYPE } from '@/core/constants/transfers';
import type { Contact } from '@/core/types/contact';
import type { TransferSource } from '@/core/types/transfer';
import { formatNumber } from '@/core/util/accountNumbers';

/** One of the customer's cards or deposits, from the bank's list or handed over by another screen. */
export type SourceRecord = TransferSource['info'] & { number?: string };

/** An account as a row shows it, whichever end of a transfer it is. */
export type Party = Partial<Contact>;

/** IBANs come with and without their "IR". */
export const withoutIR = (number: string) => number.replace(/^IR/i, '');

export const isSameNumber = (one?: string | null, other?: string | null) =>
  !!one && !!other && withoutIR(one) === withoutIR(other);

/** A card of this bank also carries its deposit's number, but it is the card that pays. */
export const numberOfRecord = ({ pan, accountNumber, number }: SourceRecord) => pan || accountNumber || number || '';

/** The chosen account as it travels to the amount, the final check and the receipt. */
export const toTransferSource = (record: SourceRecord): TransferSource => ({
  info: { ...record, accountNumber: numberOfRecord(record) },
  type: record.accountNumber || !record.pan ? 'DEPOSIT' : 'CARD',
});

export const numberToDebit = ({ info }: TransferSource) => info.accountNumber || info.pan || '';

/** Not `type`, which calls this bank's cards "DEPOSIT". */
export const isCardSource = ({ info }: TransferSource) => !!info.pan;

export const partyOfSource = (source: TransferSource): Party => ({
  number: numberToDebit(source),
  contactType: isCardSource(source) ? CONTACT_TYPE.card : CONTACT_TYPE.deposit,
  title: source.info.title,
  bank: source.info.bank,
});

/** The bank writes a number that it lacks as the text "null" or "undefined". */
export const isKnownNumber = (number?: string | null): number is string =>
  !!number && number !== 'null' && number !== 'undefined';

export const shownNumber = ({ number, contactType }: Party) =>
  isKnownNumber(number) ? formatNumber(contactType, number) : 'نامشخص';
