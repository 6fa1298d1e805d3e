import { BASE_URL } from '../settings';

export type QueryValue = string | number | boolean | null | undefined;
export type Query = Readonly<Record<string, QueryValue | readonly QueryValue[]>>;

const isAbsent = (value: unknown) => value === null || value === undefined;

/** "a=1&b%5B0%5D=2"; values that are absent are left out. */
export const queryText = (query: Query) =>
  Object.entries(query)
    .flatMap(([name, value]) =>
      Array.isArray(value) ? value.map((entry: QueryValue, index) => [`${name}[${index}]`, entry] as const) : [[name, value] as const],
    )
    .filter(([, value]) => !isAbsent(value))
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');

/** The address of a path of the bank's server; a full address, as the server gives for some files, stays. */
export const addressOf = (path: string, query: Query = {}) => {
  const address = /^https?:/i.test(path) ? path : BASE_URL + path;
  const text = queryText(query);
  return text ? `${address}${address.includes('?') ? '&' : '?'}${text}` : address;
};

const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase();

/** Where the bank answers; in a browser a base address without a host means the page's own. */
const OWN_ORIGIN = originOf(BASE_URL) ?? (globalThis as { location?: { origin?: string } }).location?.origin;

/** Tokens, codes and signatures go to the bank's server and nowhere else. */
export const isBanksAddress = (address: string) => (originOf(address) ?? OWN_ORIGIN) === OWN_ORIGIN;
