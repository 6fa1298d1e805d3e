import { addressOf } from './address';
import { send, TIMEOUT_MS } from './transport';

/** What lies open to everybody, such as an animation: asked for without a word about the customer, who isn't told of a failure. */
export const getPublicJson = async <Data extends object>(address: string): Promise<Data> => {
  const { data } = await send<Data | string>({
    method: 'GET',
    url: addressOf(address),
    headers: {},
    timeout: TIMEOUT_MS,
  });
  if (typeof data !== 'object') throw new Error('The file is no JSON.');
  return data;
};
