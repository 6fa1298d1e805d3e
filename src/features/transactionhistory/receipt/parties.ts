import { CONTACT_TYPE, NUMBER_TYPE, type ContactType } from '@/core/constants/transfers';
import type { Contact } from '@/core/types/contact';
import type { TransferSource } from '@/core/types/transfer';
import { encryptedFormatNumber, findTypeOfNumber } from '@/core/util/accountNumbers';

const KIND_OF_TRANSFER: Partial<Record<string, ContactType>> = {
  IBAN: CONTACT_TYPE.iban,
  POL: CONTACT_TYPE.iban,
  PAYA: CONTACT_TYPE.iban,
  SATNA: CONTACT_TYPE.iban,
  NORMAL: CONTACT_TYPE.deposit,
};

/** The type of destination for a type of transfer. Other types, such as "DEPOSITTOCARD", are returned unchanged. */
export const getContactType = (type: string) => KIND_OF_TRANSFER[type] ?? (type as ContactType);

/** Converts the payer of a receipt into the source of a new transfer. */
export function changeSourceFormat({ number, fullName, bank, avatarId }: Contact): TransferSource {
  const info = { title: fullName, bank };
  return findTypeOfNumber(number) === NUMBER_TYPE.CARD
    ? { info: { ...info, pan: number }, avatarId, type: 'CARD' }
    : { info: { ...info, accountNumber: number }, avatarId, type: 'DEPOSIT' };
}

/**
 * Hides the middle of a number. The format is found by the number itself, since the payer and the receiver often have
 * different types of account.
 */
export function maskedNumber(number: string) {
  if (/^\d{16}$/.test(number)) return encryptedFormatNumber(CONTACT_TYPE.card, number);
  if (/^(IR)?\d{24}$/.test(number)) return encryptedFormatNumber(CONTACT_TYPE.iban, number);
  return encryptedFormatNumber(CONTACT_TYPE.deposit, number);
}
