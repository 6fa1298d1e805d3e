import { forAnyone } from '../http/routing';

export const config = forAnyone({
  'GET /config': ({ books, headers }) => ({
    ...books.config,
    // A phone without biometry could never make the signatures of that list.
    ...(headers.isbiometricsupported !== 'true' && { needBiometricUrls: [] }),
    ...Object.fromEntries([...books.hidden].map((key) => [key, undefined])),
  }),
});
