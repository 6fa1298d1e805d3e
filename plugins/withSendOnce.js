// Keeps Android from repeating a payment by itself: puts SendOnce.kt into the generated project and starts it.
const { cpSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod, withMainApplication } = require('expo/config-plugins');

const INSTALL = 'ir.tavoro.net.SendOnce.install(this)';

/** Inserted before React Native is loaded, because its network module reads its HTTP client only once. */
const installIn = (application) => {
  if (application.includes(INSTALL)) return application;
  const changed = application.replace(/^( *)loadReactNative\(this\)/m, `$1${INSTALL}\n$&`);
  if (changed === application) throw new Error('MainApplication has changed: find SendOnce a new place in it.');
  return changed;
};

const copySource = (config) => {
  const sources = join(config.modRequest.platformProjectRoot, 'app/src/main/java');
  cpSync(join(__dirname, 'SendOnce.kt'), join(sources, 'ir/tavoro/net/SendOnce.kt'));
  return config;
};

const start = (config) => {
  config.modResults.contents = installIn(config.modResults.contents);
  return config;
};

module.exports = (config) => withMainApplication(withDangerousMod(config, ['android', copySource]), start);
