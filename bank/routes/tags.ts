import { forCustomers } from '../admission';
import { Refusal } from '../refusal';
import { tagsOf } from '../tags';

const KNOWN = new Refusal(400, 'TAG_ALREADY_EXISTS', 'برچسب تکراری', 'برچسبی با این نام دارید.');

export const tags = forCustomers({
  'GET /tag': ({ customer }) => tagsOf(customer).own,

  'POST /tag': ({ books, customer, body }) => {
    const { own } = tagsOf(customer);
    const name = body.text('name');
    if (own.some((tag) => tag.name === name)) throw KNOWN;
    own.push({ id: books.nextId(), name, color: body.text('color', 'GRAY') });
  },
});
