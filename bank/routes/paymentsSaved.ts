/*
 * Keeps a customer's list of saved items and shapes them for the answer. Listing and adding work
 * on the saved items alone, while renaming and deleting also reach the transfer contacts, which
 * are a separate list. Deleting a saved item first ends its direct debit, and only then takes it
 * off the list.
 */
import { contactsOf } from '../books/contacts';
import { endDirectDebit } from '../books/directdebits';
import { findSaved, save, savedOf, type Saved } from '../books/saved';
import { forCustomers } from '../http/admission';
import { Refusal } from '../http/refusal';

/**
 * Replaces the debit with a short form that shows the account only by its number. A missing owner
 * or debit becomes null.
 */
const savedRow = ({ directDebit: debit, owner, ...saved }: Saved) => ({
  ...saved,
  owner: owner ?? null,
  billInquiry: debit
    ? {
        id: debit.id,
        paymentAuthorization: {
          accountNumber: debit.account.accountNumber,
          expired: debit.expired,
          maxAmount: debit.maxAmount,
        },
        nextPayment: debit.nextPayment,
        periodicity: debit.periodicity,
        periodAmount: debit.periodAmount,
      }
    : null,
});

/**
 * Returns the stored item itself, so a caller can change it in place. An unknown id is refused and
 * never gives undefined.
 */
function withId<Item extends { id: number }>(items: Item[], id: string): Item {
  const found = items.find((item) => String(item.id) === id);
  if (!found) throw new Refusal(404, 'CONTACT_NOT_FOUND', 'پیدا نشد', 'این مورد در فهرست شما نیست.');
  return found;
}

/** Saved bills, numbers, loans and number plates. The destinations of transfers are also renamed and deleted here. */
export const savedContacts = forCustomers({
  'GET /contact': ({ customer, query }) =>
    savedOf(customer)
      .filter(({ contactType }) => contactType === query.text('contactType'))
      .filter(({ subType }) => !query.has('subType') || subType === query.text('subType'))
      .map(savedRow),

  'POST /contact': ({ books, customer, body }) => {
    const number = body.text('number');
    const item = {
      contactType: body.text('contactType'),
      number,
      subType: body.text('subType'),
      title: body.text('title', number),
    };
    if (findSaved(customer, item))
      throw new Refusal(400, 'DUPLICATE_CONTACT', 'تکراری است', 'این مورد پیش از این ذخیره شده است.');
    return savedRow(save(books, customer, item));
  },

  'PATCH /contact/:id': ({ customer, params, body }) => {
    // Joining the lists makes a new array of the same items, so the new title reaches the stored
    // one. Saved items come first and would win if both lists had the same id.
    withId([...savedOf(customer), ...contactsOf(customer)], params.id).title = body.text('title', '');
  },

  'DELETE /contact/:id': ({ books, customer, params }) => {
    const saved = savedOf(customer).find(({ id }) => String(id) === params.id);
    if (saved) endDirectDebit(books, customer, saved);
    // An id that is no saved item is looked for among the transfer contacts.
    const list: { id: number }[] = saved ? savedOf(customer) : contactsOf(customer);
    // withId refuses an unknown id before splice runs. Otherwise indexOf would give -1, and splice
    // would remove the last item of the list.
    list.splice(list.indexOf(withId(list, params.id)), 1);
  },
});
