const { join, sep } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { toBank } = require('./tools/dev-proxy');
const { renamedInKit, resolveKit } = require('./tools/kit-imports');
const { checkForPhones, readSettings, writeSettings } = require('./tools/settings');

const settingsFile = writeSettings(__dirname);
const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');
config.cacheVersion = renamedInKit().join();
// A module runs when something in it is first used, so the start waits for nothing that a later screen needs.
config.transformer.getTransformOptions = async () => ({
  transform: { inlineRequires: true, experimentalImportSupport: false },
});
const own = (file) => ({ type: 'sourceFile', filePath: join(__dirname, file) });

const practicePhone = join(__dirname, 'src/platform/practicephone/index.web.ts');

// Libraries ask these for the direction and the width; the browser's versions know neither ours. Its `Animated`
// slows the start.
const REPLACED_IN_BROWSERS = ['I18nManager', 'Dimensions', 'Animated'];

// Libraries import these into the first load, and the app never uses them: it has its own headers, tab bar and
// links (the navigator's `linking` is off). A browser build gets empty modules in their place.
const NEVER_USED = [
  /\/@react-navigation\/elements\/.*\/(Header|HeaderBackButton|HeaderBackground|HeaderButton|HeaderTitle)\.js$/,
  /\/@react-navigation\/elements\/.*\/(Badge|Button|Label|MissingIcon|PlatformPressable)\.js$/,
  /\/@react-navigation\/bottom-tabs\/.*\/BottomTabItem\.js$/,
  /\/@react-navigation\/routers\/.*\/DrawerRouter\.js$/,
  /\/@react-navigation\/(core|native)\/.*\/(getStateFromPath|getPathFromState|getActionFromState|Link|useLinkProps)\.js$/,
];
const isNeverUsed = ({ filePath = '' }) => NEVER_USED.some((file) => file.test(filePath.replaceAll(sep, '/')));

config.resolver.resolveRequest = (context, name, platform) => {
  // The stand-in for the phone is no part of a build for customers.
  if (name === './phone' && practicePhone === context.originModulePath && readSettings().ENV !== 'DEVELOPMENT')
    return { type: 'empty' };
  if (name === 'build-settings') {
    if (platform !== 'web') checkForPhones(readSettings());
    return { type: 'sourceFile', filePath: settingsFile };
  }
  if (name === './src/shell/App' && process.env.OTHER_APP) return own(process.env.OTHER_APP);
  const found = context.resolveRequest(context, resolveKit(name), platform);
  if (platform === 'web' && !context.dev && isNeverUsed(found)) return { type: 'empty' };
  const replaced =
    platform === 'web' &&
    REPLACED_IN_BROWSERS.find((module) => found.filePath?.endsWith(`/exports/${module}/index.js`));
  const ours = own(`src/platform/${replaced}.js`);
  return replaced && context.originModulePath !== ours.filePath ? ours : found;
};

if (process.env.BANK_PORT) {
  const bank = toBank(process.env.BANK_PORT);
  config.server.enhanceMiddleware = (bundler) => (request, answer, next) =>
    bank(request, answer, () => bundler(request, answer, next));
}

module.exports = config;
