import { forAnyone } from '../http/routing';

export const config = forAnyone({
  // A phone without biometry could never make the signatures of that list.
  'GET /config': ({ books, headers }) =>
    headers.isbiometricsupported === 'true' ? books.config : { ...books.config, needBiometricUrls: [] },
});
