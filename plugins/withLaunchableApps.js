// Since Android 11, an app can find only those other apps that its manifest asks about. The bank's server names the app
// that signs a contract, so it isn't known here, and the manifest asks about every app with a launcher icon.
const { withAndroidManifest } = require('expo/config-plugins');

const LAUNCHABLE = {
  action: [{ $: { 'android:name': 'android.intent.action.MAIN' } }],
  category: [{ $: { 'android:name': 'android.intent.category.LAUNCHER' } }],
};

module.exports = (config) =>
  withAndroidManifest(config, (changed) => {
    const queries = (changed.modResults.manifest.queries ??= []);
    if (!JSON.stringify(queries).includes('android.intent.category.LAUNCHER')) queries.push({ intent: [LAUNCHABLE] });
    return changed;
  });
