const { join, sep } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { toBank } = require('./tools/dev-proxy');
const { renamedInKit, resolveKit } = require('./tools/kit-imports');
const { checkForPhones, readSettings, writeSettings } = require('./tools/settings');

const settingsFile = writeSettings(__dirname);
const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('woff2');
config.cacheVersion = renamedInKit().join();
// Builds and test runs come and go in these folders while `npm run dev` watches the project.
config.resolver.blockList = [config.resolver.blockList, /^(dist|test-results)([\\/]|$)/].flat();
// With `inlineRequires`, a module runs when something in it is first used. So the start doesn't wait for modules that
// only a later screen needs.
config.transformer.getTransformOptions = async () => ({
  transform: { inlineRequires: true, experimentalImportSupport: false },
});
const own = (file) => ({ type: 'sourceFile', filePath: join(__dirname, file) });

const practicePhone = join(__dirname, 'src/platform/practicephone/index.web.ts');

// Modules of React Native Web that browser builds replace by files in src/platform. Libraries ask `I18nManager` for the
// direction of the text and `Dimensions` for the width of the window, and the originals don't know the app's. The
// original `Animated` slows down the start.
const REPLACED_IN_BROWSERS = ['I18nManager', 'Dimensions', 'Animated'];

// Libraries import these modules into the first load, but the app never uses them: it has its own headers, tab bar and
// links (the navigator's `linking` is off). In browser builds they are replaced by empty modules.
const NEVER_USED = [
  /\/@react-navigation\/elements\/.*\/(Header|HeaderBackButton|HeaderBackground|HeaderButton|HeaderTitle)\.js$/,
  /\/@react-navigation\/elements\/.*\/(Badge|Button|Label|MissingIcon|PlatformPressable)\.js$/,
  /\/@react-navigation\/bottom-tabs\/.*\/BottomTabItem\.js$/,
  /\/@react-navigation\/routers\/.*\/DrawerRouter\.js$/,
  /\/@react-navigation\/(core|native)\/.*\/(getStateFromPath|getPathFromState|getActionFromState|Link|useLinkProps)\.js$/,
  /\/@react-navigation\/native\/.*\/(create(Standard|Static)Navigation\w*|ServerContainer|useLinkTo|useRoutePath|useScrollToTop)\.js$/,
];
const isNeverUsed = ({ filePath = '' }) => NEVER_USED.some((file) => file.test(filePath.replaceAll(sep, '/')));

config.resolver.resolveRequest = (context, name, platform) => {
  // The simulated phone isn't part of builds for customers.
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
