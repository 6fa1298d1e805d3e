import { citiesOf, PROVINCES } from '../books/places';
import { forCustomers } from '../http/admission';

/** For every address: of a card that is posted, of a new customer. */
export const places = forCustomers({
  'GET /customers/v2/define/address/provinces': () => PROVINCES.map(({ id, name }) => ({ id, name })),

  'GET /customers/v2/define/address/cities': ({ query }) => citiesOf(query.whole('provinceId')),
});
