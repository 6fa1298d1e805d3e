import { atBanksOrigin } from './address';
import { HttpError, send, TIMEOUT_MS } from './transport';

/**
 * Fetches a public file, such as an animation, from its whole address: without the customer's token, and without a toast
 * when it fails.
 */
export const getPublicJson = async <Data extends object>(address: string): Promise<Data> => {
  const response = await send<Data | string>({
    method: 'GET',
    url: atBanksOrigin(address) ?? address,
    headers: {},
    timeout: TIMEOUT_MS,
  });
  if (typeof response.data !== 'object') throw new HttpError('The file holds no record.', response);
  return response.data;
};
