// Keeps Android's dark mode away from the app, whose pages are light: it would draw the navigation buttons white on a
// dark strip, and the system's dialogs dark. iPhones have a setting for this, `ios.userInterfaceStyle`.
const { withMainApplication } = require('expo/config-plugins');
const insertBefore = require('./insertBefore');

const DELEGATE = 'androidx.appcompat.app.AppCompatDelegate';

module.exports = (config) =>
  withMainApplication(config, (changed) => {
    changed.modResults.contents = insertBefore(
      changed.modResults.contents,
      '    loadReactNative(this)',
      `    ${DELEGATE}.setDefaultNightMode(${DELEGATE}.MODE_NIGHT_NO)`,
    );
    return changed;
  });
