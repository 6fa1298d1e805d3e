import { parseQuery } from '@/core/util/texts';

const NO_SUCCESS = ['', 'false', '0'];

/** Whether a link back to the app says that what the customer did on the page has worked. */
export const reportsSuccess = (url: string) => {
  const start = url.indexOf('?');
  const { success = '' } = start < 0 ? {} : parseQuery(url.slice(start + 1));
  return !NO_SUCCESS.includes(success.toLowerCase());
};
