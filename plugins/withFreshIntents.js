// A link or a tapped notification reaches an Android app as an "intent". Android keeps the one that started the app and
// hands it over again when the customer reopens the app from the recent ones, so the link would be followed once more.
// A newer link, which comes at the same time, would be lost: React Native isn't there yet, and later asks for the kept
// intent. Pressing the app's icon brings an intent too, but without a link.
const { withMainActivity } = require('expo/config-plugins');
const insertBefore = require('./insertBefore');

const FORGET = `    val isReopened = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isReopened || savedInstanceState != null) intent = android.content.Intent()`;

const KEEP_NEWEST = `  override fun onNewIntent(intent: android.content.Intent) {
    if (intent.data != null) setIntent(intent)
    super.onNewIntent(intent)
  }
`;

module.exports = (config) =>
  withMainActivity(config, (changed) => {
    const forgetting = insertBefore(changed.modResults.contents, '    super.onCreate(null)', FORGET);
    changed.modResults.contents = insertBefore(
      forgetting,
      '  override fun onCreate(savedInstanceState: Bundle?) {',
      KEEP_NEWEST,
    );
    return changed;
  });
