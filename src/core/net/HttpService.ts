import { BASE_URL } from '../settings';
import { send, type HttpRequest } from './transport';

export type RequestOptions = Pick<HttpRequest, 'headers' | 'timeout' | 'responseType'>;

const HEADERS = { ClientId: 'mobile', 'Accept-Language': 'fa' };

/** The one way to the bank's server: API objects call it, nobody else touches the network. */
export const HttpService = {
  get: <Data>(path: string, { headers, ...options }: RequestOptions = {}) =>
    send<Data>({ method: 'GET', url: BASE_URL + path, headers: { ...HEADERS, ...headers }, ...options }),
};
