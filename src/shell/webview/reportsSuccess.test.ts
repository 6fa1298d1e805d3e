import { reportsSuccess } from './reportsSuccess';

test.each([
  ['tavoro://auth/done?success=true', true],
  ['tavoro://?id=7&success=1', true],
  ['tavoro://auth/done?success=false', false],
  ['tavoro://auth/done?success=0', false],
  ['tavoro://auth/done?success=', false],
  ['tavoro://auth/success', false],
  ['tavoro://auth/done?id=7', false],
])('%s: %s', (url, success) => expect(reportsSuccess(url)).toBe(success));
