import { citiesOf, PROVINCES } from '../books/places';
import { forCustomers } from '../http/admission';

/** Provinces and cities for choosing an address: of a new customer, or for sending a card. */
export const places = forCustomers({
  'GET /customers/v2/define/address/provinces': () => PROVINCES.map(({ id, name }) => ({ id, name })),

  'GET /customers/v2/define/address/cities': ({ query }) => citiesOf(query.whole('provinceId')),
});
