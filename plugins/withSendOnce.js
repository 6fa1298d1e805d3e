// Keeps Android from repeating a payment by itself. It has to start before React Native is loaded, because React Native's
// network module reads its HTTP client only once.
const installObject = require('./installObject');

module.exports = (config) => installObject(config, 'net', 'SendOnce');
