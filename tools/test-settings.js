// The app's settings in unit tests.
const { readSettings } = require('./settings');

const settings = readSettings({ ENV: 'DEVELOPMENT', INVITE_SITE_URL: 'https://tavoro.example' });
module.exports = { ...settings, APP_VERSION: '1.10.0' };
