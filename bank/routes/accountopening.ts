import { forCustomers } from '../http/admission';

export const accountOpening = forCustomers({
  /** Requests to become a customer; everybody in the practice bank already is one or hasn't asked. */
  'GET /customers/v2/define/inquiry': () => [],
});
