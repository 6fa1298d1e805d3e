// Keeps Android from repeating a payment by itself: puts SendOnce.kt into the generated project and starts it.
const { cpSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod, withMainApplication } = require('expo/config-plugins');
const insertBefore = require('./insertBefore');

const copySource = (config) => {
  const sources = join(config.modRequest.platformProjectRoot, 'app/src/main/java');
  cpSync(join(__dirname, 'SendOnce.kt'), join(sources, 'ir/tavoro/net/SendOnce.kt'));
  return config;
};

/** Starts it before React Native is loaded, because its network module reads its HTTP client only once. */
const start = (config) => {
  config.modResults.contents = insertBefore(
    config.modResults.contents,
    '    loadReactNative(this)',
    '    ir.tavoro.net.SendOnce.install(this)',
  );
  return config;
};

module.exports = (config) => withMainApplication(withDangerousMod(config, ['android', copySource]), start);
