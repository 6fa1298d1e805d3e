import { BASE_URL } from '../settings';
import type { Id } from '../types/common';
import { pathTo, USER_CHANGE_AVATAR } from './endpoints';

type QueryValue = string | number | boolean | null | undefined;
export type Query = Readonly<Record<string, QueryValue | readonly QueryValue[]>>;

const isAbsent = (value: unknown) => value === null || value === undefined;

/** A query such as "a=1&b%5B0%5D=2". Null and undefined values are left out. */
const queryText = (query: Query) =>
  Object.entries(query)
    .flatMap(([name, value]) =>
      Array.isArray(value)
        ? value.map((entry: QueryValue, index) => [`${name}[${index}]`, entry] as const)
        : [[name, value] as const],
    )
    .filter(([, value]) => !isAbsent(value))
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');

const isFull = (address: string) => /^https?:/i.test(address);

/** The address of a path on the bank's server. A full address, as the server gives for some files, is left as it is. */
export const addressOf = (path: string, query: Query = {}) => {
  const address = isFull(path) ? path : BASE_URL + path;
  const text = queryText(query);
  return text ? `${address}${address.includes('?') ? '&' : '?'}${text}` : address;
};

const FILES = {
  avatar: USER_CHANGE_AVATAR,
  file: '/files/get',
  customerFile: '/customers/v2/define/files/get',
} as const;

/** The address of a picture or file that a view loads by itself. Undefined until there is a file token. */
export const fileAddress = (kind: keyof typeof FILES, id: Id, fileToken: string | null, query?: Query) =>
  fileToken ? addressOf(pathTo(FILES[kind], id), { fileToken, ...query }) : undefined;

export const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase();

/** The bank's origin. In a browser, `BASE_URL` may lack a host: it then belongs to the page's own host. */
const OWN_ORIGIN = originOf(BASE_URL) ?? (globalThis as { location?: { origin?: string } }).location?.origin;

/** The full address of a link in one of the bank's pages; undefined if it leads to another server. */
export const atBanksOrigin = (link: string) => {
  const address = /^\/(?![/\\])/.test(link) ? `${OWN_ORIGIN}${link}` : link;
  return isFull(address) && isBanksAddress(address) ? address : undefined;
};

/**
 * Tokens, codes and signatures go to the bank's server and nowhere else. A full address without a readable host
 * counts as another server's: browsers do find a host in "https:/evil.example".
 */
export const isBanksAddress = (address: string) => {
  if (!isFull(address)) return true;
  const origin = originOf(address);
  return origin !== undefined && origin === OWN_ORIGIN;
};
