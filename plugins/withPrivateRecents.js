// Keeps the customer's balances out of the picture in Android's recent apps. iPhones get `PrivacyBlur`.
const installObject = require('./installObject');

module.exports = (config) => installObject(config, 'privacy', 'PrivateRecents');
