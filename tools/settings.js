// Build settings come from the environment and are written to a file named after its content:
// a new value is a new file, so no cache can hold an old one back.
const { createHash } = require('node:crypto');
const { existsSync, mkdirSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

const ENVS = ['DEVELOPMENT', 'STAGE', 'PRODUCTION'];

const DEFAULTS = {
  ENV: 'DEVELOPMENT',
  BASE_URL: '/api',
  VERSION: '', // a label before the version number, such as "beta "
  STORE: '',
  KEYS_IDENTIFIER: 'TAVORO_',
  PASSWORD_KEYCHAIN_IDENTIFIER: 'TAVORO_',
  TAVORO_URL: '/api/pictures',
  WEB_SIGN_IN_URL: '', // where the bank's web page takes over a sign-in, such as "https://web.bank.example"
  CHECK_INTEGRITY: '', // "true": the app opens on no phone whose system's protection has been lifted
  TAVORO_SENTRY_ENV: 'development',
  ADTRACR_ANDROID_TOKEN: '',
  ADTRACR_IOS_TOKEN: '',
  SDK_SIGNATURE: '',
  SECURITY_ID: '',
  INFO_ONE: '',
  INFO_TWO: '',
  INFO_THREE: '',
  INFO_FOUR: '',
};

exports.readSettings = (env = process.env) => {
  const settings = Object.fromEntries(Object.entries(DEFAULTS).map(([name, value]) => [name, env[name] ?? value]));
  if (!ENVS.includes(settings.ENV)) throw new Error(`ENV is "${settings.ENV}". Use one of: ${ENVS.join(', ')}.`);
  return { ...settings, APP_VERSION: require('../package.json').version };
};

exports.writeSettings = (root, env = process.env) => {
  const text = JSON.stringify(exports.readSettings(env));
  const file = join(root, '.settings', `${createHash('sha256').update(text).digest('hex').slice(0, 12)}.json`);
  mkdirSync(dirname(file), { recursive: true });
  // Another build may be reading it.
  if (!existsSync(file)) writeFileSync(file, text);
  return file;
};
