/*
 * Lists the places from which a customer can pay and those to which he can send money. Deposits,
 * cards and saved contacts come from different books, so they are first brought into a common
 * shape and then grouped for display. Sources are filtered down to what can be used for paying,
 * while the customer's own accounts are all listed as destinations. Nothing is changed here; both
 * lists are built anew for each request.
 */
import type { Books } from '../books';
import type { Card } from '../books/cards';
import { contactsOf, type Contact } from '../books/contacts';
import { nameOf, type Customer } from '../books/customers';
import { favouritesOf, split } from '../books/favourites';
import { available } from '../books/ledger';
import { forCustomers, type SignedIn } from '../http/admission';
import { contactOf, partyOf } from '../views/parties';
import { cardRow, cardsOf } from './cards';
import { depositRow } from './deposits';

type Group = {
  owner: string;
  mySelf: boolean;
  avatarId: null;
  contacts: (ReturnType<typeof contactOf> & Pick<Contact, 'id' | 'automaticTransfer'>)[];
};

/**
 * Gives a card the shape of a saved contact, so that `contactOf` can treat both alike. A card
 * without `own` has no account.
 */
const cardParty = ({ pan, title, id, own }: Card): Contact => ({
  id,
  number: pan,
  name: title,
  contactType: 'CARD',
  account: own?.account,
});

/** One group for each person: all his numbers together. */
export function grouped(contacts: Contact[]): Group[] {
  // A map keeps the order of insertion, so groups appear in the order in which each name first
  // occurs. Contacts belong together only if their names are exactly equal.
  const groups = new Map<string, Group>();
  for (const contact of contacts) {
    const group = groups.get(contact.name) ?? { owner: contact.name, mySelf: false, avatarId: null, contacts: [] };
    // The defaults apply to undefined alone: a contact without a title shows its name, and a
    // missing automatic transfer becomes an explicit null.
    const { id, title = contact.name, automaticTransfer = null } = contact;
    group.contacts.push({ ...contactOf(contact), id, title, automaticTransfer });
    groups.set(contact.name, group);
  }
  return [...groups.values()];
}

/** Where the customer can send money: to his contacts, and to his own accounts and cards. */
function destinationsOf(books: Books, customer: Customer): Group[] {
  // `name` comes after the spread and replaces the one from `partyOf`, so the customer sees the
  // title of each account there.
  const deposits = books.ledger
    .accountsOf(customer)
    .map((account) => ({ ...partyOf(account), name: account.title, id: account.id }));
  const own = [...deposits, ...cardsOf({ books, customer }).map(cardParty)];
  const self = {
    owner: nameOf(customer),
    mySelf: true,
    avatarId: null,
    contacts: own.map((party) => ({ ...contactOf(party), id: party.id })),
  };
  return [...grouped(contactsOf(customer)), self];
}

/** The accounts from which the customer can pay, favourites first. */
function sourcesOf({ books, customer }: SignedIn) {
  const { deposits, cards } = favouritesOf(customer);
  // An account that is dormant, or whose right to withdraw still waits for something, can't pay
  // and is left out.
  const accounts = books.ledger
    .accountsOf(customer)
    .filter(({ isDormant, withdrawalNeeds }) => !isDormant && !withdrawalNeeds)
    .map((account) => ({ ...depositRow(account), availableBalance: available(account) }));
  // Cards without `own` carry no status to check, so they stay in the list. The others must be
  // active.
  const usable = cardsOf({ books, customer }).filter(({ own }) => !own || own.status === 'ACTIVE');
  return { deposits: split(accounts, deposits), cards: split(usable.map(cardRow), cards) };
}

export const contacts = forCustomers({
  /** Cards can only be used for transfers, so for every purpose but "ALL" only deposits are returned. */
  'GET /contact/sources/:type': (request) => {
    const sources = sourcesOf(request);
    return request.params.type === 'ALL' ? sources : sources.deposits;
  },

  'GET /contact/destinations': ({ books, customer }) => destinationsOf(books, customer),
});
