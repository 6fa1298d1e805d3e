import { BANK } from './network';

/** The app's settings for these tests. On a phone, addresses need a host. */
export default {
  ...jest.requireActual<object>('../../tools/test-settings'),
  BASE_URL: `${BANK}/api`,
  TAVORO_URL: `${BANK}/api/pictures`,
  WEB_SIGN_IN_URL: BANK,
  TAVORO_SENTRY_DSN: 'https://key@reports.test/1',
};
