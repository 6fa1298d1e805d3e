/*
 * Keeps settings as text under free keys for each customer, starting from two defaults, and lets
 * the customer list, set and delete them.
 */
import { perCustomer } from '../books/customers';
import { forCustomers } from '../http/admission';
import type { Fields } from '../http/fields';

const preferencesOf = perCustomer(
  () =>
    new Map([
      ['FONT_SIZE', '1'],
      ['BIOMETRIC_AUTH_ON_TRX', 'false'],
    ]),
);

const set = (preferences: Map<string, string>, key: string, body: Fields) => {
  // Reads the value first, so a body that is refused here leaves the old setting in place.
  const value = body.text('value');
  preferences.set(key, value);
  return { value };
};

export const preferences = forCustomers({
  'GET /preference': ({ customer }) => [...preferencesOf(customer)].map(([key, value]) => ({ key, value })),
  'POST /preference': ({ customer, body }) => set(preferencesOf(customer), body.text('key'), body),
  'PUT /preference/:key': ({ customer, params, body }) => set(preferencesOf(customer), params.key, body),
  'DELETE /preference/:key': ({ customer, params }) => void preferencesOf(customer).delete(params.key),
});
