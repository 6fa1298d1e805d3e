import { fromPhone } from '../practicephone';
import { checkSafe } from './safe';
import type { Links } from './types';

const OWN = /^tavoro:/i;

const openPage = (url: string) => {
  const page = window.open(url, '_blank');
  if (!page) throw new Error('The browser does not let the app open a page.');
  page.opener = null;
};

export const links: Links = {
  listen: fromPhone.links.listen,
  open: async (address) => {
    checkSafe(address);
    const { href, protocol } = new URL(address, location.href);
    // A web page that is shown inside the app uses such a link to return to the app.
    if (OWN.test(protocol)) fromPhone.links.send(address);
    else if (/^https?:$/.test(protocol)) openPage(href);
    else location.assign(href);
  },
};
