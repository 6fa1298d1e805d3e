import axios, { type AxiosRequestConfig } from 'axios';
import { BASE_URL } from '../settings';

const client = axios.create({ baseURL: BASE_URL, headers: { ClientId: 'mobile', 'Accept-Language': 'fa' } });

/** The one way to the bank's server: API objects call it, nobody else touches the network. */
export const HttpService = {
  get: <Answer>(path: string, options?: AxiosRequestConfig) => client.get<Answer>(path, options),
};
