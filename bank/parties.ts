import { bankOf } from './banks';
import { nameOf } from './customers';
import type { Account, Party } from './ledger';

export const partyOf = (account: Account): Party => ({
  number: account.accountNumber,
  name: nameOf(account.owner),
  contactType: 'DEPOSIT',
  account,
});

/** One end of a move as the app's receipts and lists of destinations show it. */
export const contactOf = ({ number, name, contactType }: Party) => ({
  number,
  title: name,
  fullName: name,
  contactType,
  bank: ['CARD', 'DEPOSIT', 'IBAN'].includes(contactType) && number ? bankOf(number) : undefined,
  avatarId: null,
});
