import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Customer } from '../books/customers';
import { hasDeposit } from '../books/permissions';
import { openWalletsOf } from '../books/wallets';
import { forCustomers } from '../http/admission';
import { SERVICES } from '../seed/extraservices';

/** Of the services' pages only these are of use without a deposit. */
const OPEN_TO_ALL = ['cheque', 'drivingOffences'];

const picture = (name?: string) =>
  name ? readFileSync(join(__dirname, '../seed/catalogue', `${name}.png`), 'base64') : null;

/** The list of wallets can't make the first one. */
const pageFor = (customer: Customer, page?: string) =>
  page === 'digitalWalletList' && !openWalletsOf(customer).length ? 'digitalRialWalletTermsOfService' : page;

export const catalogue = forCustomers({
  'GET /contents/services': ({ customer }) =>
    SERVICES.filter(({ internal_page: page }) => hasDeposit(customer) || !page || OPEN_TO_ALL.includes(page)).map(
      (service) => ({
        ...service,
        internal_page: pageFor(customer, service.internal_page),
        icon: picture(service.icon),
        background: picture(service.background),
      }),
    ),
});
