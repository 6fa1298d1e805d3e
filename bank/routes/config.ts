import { forAnyone } from '../http/routing';

export const config = forAnyone({
  'GET /config': ({ books, headers }) => ({
    ...books.config,
    // A phone without biometrics can't make the signatures that this list requires.
    ...(headers.isbiometricsupported !== 'true' && { needBiometricUrls: [] }),
    ...Object.fromEntries([...books.hidden].map((key) => [key, undefined])),
  }),
});
