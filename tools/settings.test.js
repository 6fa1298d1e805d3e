/** @jest-environment node */
const { checkForPhones, readSettings } = require('./settings');

// With nothing set, ENV becomes "PRODUCTION" while TAVORO_SENTRY_ENV gets the lowercase form. The
// second assertion shows that case matters in ENV: "production" throws.
test('a build is a release unless it is told otherwise', () => {
  expect(readSettings({})).toMatchObject({ ENV: 'PRODUCTION', TAVORO_SENTRY_ENV: 'production' });
  expect(() => readSettings({ ENV: 'production' })).toThrow('ENV');
});

// A local name counts only as the whole host. In "localhost.bank.example" it is a subdomain, and
// before "@" it is a user name, so both URLs lead to bank.example. Neither a leading space nor an
// uppercase scheme hides the missing encryption.
test.each([
  [{ BASE_URL: 'http://bank.example/api' }, 'BASE_URL'],
  [{ ENV: 'STAGE', BASE_URL: ' HTTP://bank.example/api' }, 'BASE_URL'],
  [{ BASE_URL: 'http://localhost.bank.example/api' }, 'BASE_URL'],
  [{ BASE_URL: 'http://localhost@bank.example/api' }, 'BASE_URL'],
  [{ TAVORO_URL: 'http://pictures.example' }, 'TAVORO_URL'],
  [{ WEB_SIGN_IN_URL: 'http://web.bank.example' }, 'WEB_SIGN_IN_URL'],
])('%j is refused as unencrypted', (env, name) => {
  expect(() => readSettings(env)).toThrow(`${name} begins with http://`);
});

test.each([
  { BASE_URL: 'https://bank.example/api' },
  { BASE_URL: 'http://127.0.0.1:4173/api' },
  { ENV: 'DEVELOPMENT', BASE_URL: 'http://192.168.1.5:4173/api' },
])('%j will do for a phone, which finds its pictures at the same bank', (env) => {
  const settings = readSettings(env);
  expect(() => checkForPhones(settings)).not.toThrow();
  expect(settings.TAVORO_URL).toBe(`${env.BASE_URL}/pictures`);
});

test.each([
  [{}, 'BASE_URL'],
  [{ ENV: 'DEVELOPMENT' }, 'BASE_URL'],
  [{ BASE_URL: 'bank.example/api' }, 'BASE_URL'],
  [{ BASE_URL: 'https://bank.example/api', TAVORO_URL: '/api/pictures' }, 'TAVORO_URL'],
])('%j is refused for a phone', (env, name) => {
  expect(() => checkForPhones(readSettings(env))).toThrow(`${name} is`);
});
