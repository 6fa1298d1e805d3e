// Build settings come from the environment. They are written to a file whose name depends on its content: a new value
// gives a new file, so no cache can return an old one.
const { createHash } = require('node:crypto');
const { existsSync, mkdirSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

const ENVS = ['DEVELOPMENT', 'STAGE', 'PRODUCTION'];

const DEFAULTS = {
  ENV: 'PRODUCTION', // a DEVELOPMENT build keeps the password in the browser, so it has to be asked for
  BASE_URL: '/api',
  VERSION: '', // a label before the version number, such as "beta "
  STORE: '',
  KEYS_IDENTIFIER: 'TAVORO_',
  PASSWORD_KEYCHAIN_IDENTIFIER: 'TAVORO_',
  TAVORO_URL: '', // the address of the bank's static pictures; without it, they are below BASE_URL
  WEBSITE_URL: '', // added to the end of shared texts until the bank's configuration names its own
  WEB_SIGN_IN_URL: '', // the bank's web page that continues a sign-in, such as "https://web.bank.example"
  BANK_SMS_NUMBER: '', // receives the SMS that activates a dynamic PIN, unless the configuration names another number
  UPDATE_URL: '', // where the newest build is downloaded; without it, the address in the bank's configuration
  RELEASE_NOTES_URL: '', // the page with the changes in each version; without it, that row of the settings is disabled
  INVITE_SITE_URL: '', // scheme and host of the site in invitations; without it, invitations contain no links
  FUND_WEBSITE_URL: '', // named in the investment fund's description, as is its advisers' telephone number
  FUND_PHONE_NUMBER: '',
  CHECK_INTEGRITY: '', // "true": the app doesn't start on a rooted or jailbroken phone
  TAVORO_SENTRY_DSN: '', // the address for crash reports; without it, none are sent
  TAVORO_SENTRY_ENV: '', // without it, ENV in lower case
  ADTRACR_ANDROID_TOKEN: '',
  ADTRACR_IOS_TOKEN: '',
  SDK_SIGNATURE: '',
  SECURITY_ID: '',
  INFO_ONE: '',
  INFO_TWO: '',
  INFO_THREE: '',
  INFO_FOUR: '',
};

const THIS_MACHINE = ['localhost', '127.0.0.1', '[::1]'];

const isUnencrypted = (value) => {
  const url = URL.canParse(value) && new URL(value);
  return url && url.protocol === 'http:' && !THIS_MACHINE.includes(url.hostname);
};

exports.readSettings = (env = process.env) => {
  const settings = Object.fromEntries(Object.entries(DEFAULTS).map(([name, value]) => [name, env[name] ?? value]));
  if (!ENVS.includes(settings.ENV)) throw new Error(`ENV is "${settings.ENV}". Use one of: ${ENVS.join(', ')}.`);
  settings.TAVORO_URL ||= `${settings.BASE_URL}/pictures`;
  settings.TAVORO_SENTRY_ENV ||= settings.ENV.toLowerCase();
  const exposed = settings.ENV !== 'DEVELOPMENT' && Object.keys(settings).find((name) => isUnencrypted(settings[name]));
  if (exposed) throw new Error(`${exposed} begins with http://, which only ENV=DEVELOPMENT allows. Use https://.`);
  return { ...settings, APP_VERSION: require('../package.json').version };
};

/** Rejects addresses without a host. In a browser they belong to the page's own host, but a phone has no such host. */
exports.checkForPhones = (settings) => {
  for (const name of ['BASE_URL', 'TAVORO_URL']) {
    if (/^https?:\/\/[^/]/i.test(settings[name])) continue;
    throw new Error(`${name} is "${settings[name]}". A phone needs an address with a host: https://bank.example/…`);
  }
};

exports.writeSettings = (root, env = process.env) => {
  const text = JSON.stringify(exports.readSettings(env));
  const file = join(root, '.settings', `${createHash('sha256').update(text).digest('hex').slice(0, 12)}.json`);
  mkdirSync(dirname(file), { recursive: true });
  // An existing file isn't written again, because another build may be reading it.
  if (!existsSync(file)) writeFileSync(file, text);
  return file;
};
