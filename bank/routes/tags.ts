/*
 * Keeps a set of tags for each customer and serves the routes that list and extend it; the
 * transaction routes share this state to label transactions.
 */
import { perCustomer } from '../books/customers';
import { forCustomers } from '../http/admission';
import { Refusal } from '../http/refusal';

type Tag = { id: number; name: string; color: string };

/** The customer's tags, and which of them each transaction has. */
export const tagsOf = perCustomer(() => ({
  own: [
    { id: 1, name: 'خانواده', color: 'GREEN' },
    { id: 2, name: 'خانه', color: 'BLUE' },
    { id: 3, name: 'سفر', color: 'ORANGE' },
  ] as Tag[],
  onTransactions: new Map<string, Tag[]>(),
}));

const KNOWN = new Refusal(400, 'TAG_ALREADY_EXISTS', 'برچسب تکراری', 'برچسبی با این نام دارید.');

export const tags = forCustomers({
  'GET /tag': ({ customer }) => tagsOf(customer).own,

  'POST /tag': ({ books, customer, body }) => {
    const { own } = tagsOf(customer);
    const name = body.text('name');
    // Names are compared exactly, so a difference in spacing makes another tag. Uniqueness matters
    // because transactions are tagged by name.
    if (own.some((tag) => tag.name === name)) throw KNOWN;
    own.push({ id: books.nextId(), name, color: body.text('color', 'GRAY') });
  },
});
