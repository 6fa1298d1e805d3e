// Build settings come from the environment and are written to a file named after its content:
// a new value is a new file, so no cache can hold an old one back.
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
  TAVORO_URL: '', // where the bank's static pictures lie; below BASE_URL unless named
  WEBSITE_URL: '', // ends shared texts until the bank's configuration names its own
  WEB_SIGN_IN_URL: '', // where the bank's web page takes over a sign-in, such as "https://web.bank.example"
  BANK_SMS_NUMBER: '', // takes the key that switches a card's dynamic PIN on, unless the configuration names another
  UPDATE_URL: '', // where the newest build is downloaded; without it, the address in the bank's configuration
  RELEASE_NOTES_URL: '', // the page of what each version has changed; without it that row of the settings is dimmed
  INVITE_SITE_URL: '', // scheme and host of the site named in invitations; without it they hold no links
  FUND_WEBSITE_URL: '', // named in the investment fund's description, as is its advisers' telephone number
  FUND_PHONE_NUMBER: '',
  CHECK_INTEGRITY: '', // "true": the app opens on no phone whose system's protection has been lifted
  TAVORO_SENTRY_DSN: '', // where crash reports go; without it none are sent
  TAVORO_SENTRY_ENV: '', // ENV in small letters unless named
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

/** In a browser an address without a host means the page's own. A phone has none. */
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
  // Another build may be reading it.
  if (!existsSync(file)) writeFileSync(file, text);
  return file;
};
