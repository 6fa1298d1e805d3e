import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { forCustomers } from '../http/admission';
import { SERVICES } from '../seed/extraservices';

const picture = (name?: string) =>
  name ? readFileSync(join(__dirname, '../seed/catalogue', `${name}.png`), 'base64') : null;

export const catalogue = forCustomers({
  'GET /contents/services': () =>
    SERVICES.map((service) => ({ ...service, icon: picture(service.icon), background: picture(service.background) })),
});
