import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Customer } from '../books/customers';
import { hasDeposit } from '../books/permissions';
import { openWalletsOf } from '../books/wallets';
import { forCustomers } from '../http/admission';
import { SERVICES } from '../seed/extraservices';

/** The services' pages that are of use without a deposit, and what they then say of themselves. */
const OPEN_TO_ALL: Record<string, object> = { cheque: {}, drivingOffences: { body: 'امتیاز ریسک رانندگی' } };

const picture = (name?: string) =>
  name ? readFileSync(join(__dirname, '../seed/catalogue', `${name}.png`), 'base64') : null;

/** The list of wallets can't make the first one. */
const pageFor = (customer: Customer, page?: string) =>
  page === 'digitalWalletList' && !openWalletsOf(customer).length ? 'digitalRialWalletTermsOfService' : page;

export const catalogue = forCustomers({
  'GET /contents/services': ({ books, customer }) => {
    const isHolder = hasDeposit(books, customer);
    return SERVICES.filter(({ internal_page: page }) => isHolder || !page || page in OPEN_TO_ALL).map((service) => ({
      ...service,
      ...(!isHolder && OPEN_TO_ALL[service.internal_page ?? '']),
      internal_page: pageFor(customer, service.internal_page),
      icon: picture(service.icon),
      background: picture(service.background),
    }));
  },
});
