import type { Books } from '../books';
import { nameOf } from '../books/customers';
import type { Account, Party } from '../books/ledger';
import { iban, isCardNumber, isIban } from '../books/numbers';
import { bankOf, OWN_BANK } from './banks';

export const partyOf = (account: Account): Party => ({
  number: account.accountNumber,
  name: nameOf(account.owner),
  contactType: 'DEPOSIT',
  account,
});

/** Names of customers of other banks. */
const STRANGERS = ['مینا شریفی', 'حسین مرادی', 'الهام قاسمی', 'کاوه یزدانی', 'زهرا ابراهیمی'];

/** The owner of a card, a deposit or an IBAN without its "IR"; undefined if there is no such number. */
export function partyFor({ ledger, cards }: Books, number: string): Party | undefined {
  const account = ledger.accounts.find(
    ({ accountNumber, isWallet }) => !isWallet && (accountNumber === number || iban(accountNumber).slice(2) === number),
  );
  if (account) return { ...partyOf(account), number, contactType: number.length === 24 ? 'IBAN' : 'DEPOSIT' };

  const card = cards.find(({ pan, own }) => own && pan === number);
  if (card) return { number, name: nameOf(card.holder), contactType: 'CARD', account: card.own?.account };

  if (bankOf(number) === OWN_BANK || !(isCardNumber(number) || isIban(number))) return undefined;
  const known = ledger.moves.map(({ to }) => to).find((party) => party.number === number);
  const name = known?.name ?? STRANGERS[Number(number.slice(-2)) % STRANGERS.length] ?? '';
  return { number, name, contactType: number.length === 24 ? 'IBAN' : 'CARD' };
}

/** The sender or receiver of a transfer, as the app's receipts and lists of destinations show it. */
export const contactOf = ({ number, name, contactType }: Party) => ({
  number,
  title: name,
  fullName: name,
  contactType,
  bank: ['CARD', 'DEPOSIT', 'IBAN'].includes(contactType) && number ? bankOf(number) : undefined,
  avatarId: null,
});
