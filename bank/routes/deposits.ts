/*
 * Answers the signed-in customer's requests about deposits: the list, one deposit in detail, a new
 * title, and the order and choice of favourites. Routes that name one deposit find it through
 * ownDeposit, which searches only that customer's accounts and throws a 404 otherwise. depositRow
 * gives the fields that the list and the detail page share. Favourites are a list of deposit ids,
 * so toggle is handed the id and not the account number.
 */
import { nameOf } from '../books/customers';
import { favouritesOf, reorder, split, toggle } from '../books/favourites';
import { available, type Account } from '../books/ledger';
import { iban } from '../books/numbers';
import { forCustomers, type SignedIn } from '../http/admission';
import { Refusal } from '../http/refusal';
import { OWN_BANK } from '../views/banks';

const NOT_FOUND = new Refusal(404, 'DEPOSIT_NOT_FOUND', 'سپرده پیدا نشد', 'این سپرده در فهرست سپرده‌های شما نیست.');
const MAX_FAVOURITES = 4;

/** The customer's deposit with this number or id. Other people's deposits aren't found. */
export function ownDeposit({ books, customer }: Pick<SignedIn, 'books' | 'customer'>, key: string): Account {
  // Ids are compared as text because the key arrives as text: id 7 matches '7' but not '07'.
  const found = books.ledger
    .accountsOf(customer)
    .find(({ accountNumber, id }) => accountNumber === key || String(id) === key);
  if (!found) throw NOT_FOUND;
  return found;
}

/**
 * Only a dormant deposit gets the status BLOCKED. Sums blocked on a deposit leave its status as it
 * is.
 */
export const depositRow = ({ id, accountNumber, title, type, balance, isDormant }: Account) => ({
  id,
  accountNumber,
  title,
  type,
  currentBalance: balance,
  businessFlag: type.code === '015',
  status: isDormant ? 'BLOCKED' : 'ACTIVE',
  bank: OWN_BANK,
});

export const deposits = forCustomers({
  'GET /deposits': ({ books, customer }) => ({
    ...split(books.ledger.accountsOf(customer).map(depositRow), favouritesOf(customer).deposits),
    filterMaxLength: MAX_FAVOURITES,
  }),

  'GET /deposits/:accountNumber': (request) => {
    const { books, customer, params } = request;
    const account = ownDeposit(request, params.accountNumber);
    // A deposit without a card falls back to an empty object, which leaves pan undefined instead
    // of failing.
    const { pan } = books.cards.find(({ own }) => own?.account === account) ?? {};
    const balance = available(account);
    // blockBalance is what the balance holds beyond the available part: 1,000,000 with 800,000
    // available gives 200,000.
    return {
      ...depositRow(account),
      name: customer.firstName,
      family: customer.lastName,
      owner: nameOf(customer),
      shaba: iban(account.accountNumber),
      favorite: favouritesOf(customer).deposits.includes(account.id),
      accountType: account.type,
      availableBalance: balance,
      blockBalance: account.balance - balance,
      blockingList: account.blocked.map((block) => ({ ...block, days: 0, type: 'BLOCK' })),
      withdrawable: !account.withdrawalNeeds,
      canBeWithDrawable: account.withdrawalNeeds !== 'OWN_NUMBER',
      relatedCardPan: pan,
      branch: { name: 'شعبه مرکزی', code: '101' },
    };
  },

  'PATCH /deposits/:id': (request) => {
    // The deposit is looked up before the title is read, so an unknown id is refused whatever the
    // body holds.
    ownDeposit(request, request.params.id).title = request.body.text('title');
  },

  'POST /deposits/order': ({ books, customer, body }) =>
    reorder(favouritesOf(customer).deposits, body.list('favoriteItems'), books.ledger.accountsOf(customer)),

  'POST /deposits/:id/favorite': (request) =>
    toggle(favouritesOf(request.customer).deposits, ownDeposit(request, request.params.id).id),
});
