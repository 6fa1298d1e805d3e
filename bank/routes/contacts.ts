import { forCustomers } from '../admission';
import { destinationsOf } from '../contacts';

export const contacts = forCustomers({
  'GET /contact/destinations': ({ books, customer }) => destinationsOf(books, customer),
});
