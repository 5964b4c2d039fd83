const { AndroidConfig, withAndroidManifest, withAndroidStyles } = require('expo/config-plugins');

/** What the app needs of the Android project that `npx expo prebuild` makes, and app.json has no words for. */
module.exports = (config) => withAndroidStyles(withAndroidManifest(config, allowHttp), stayLight);

/** Schools also name pictures and pages by http:// addresses. Android loads those only where the manifest allows it. */
function allowHttp(change) {
  const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(change.modResults);
  application['android:usesCleartextTraffic'] = 'true';
  return change;
}

/** The app's pages are light also where the phone is dark: its own colours for texts and hints would be white on white. */
function stayLight(change) {
  const theme = change.modResults.resources.style.find(({ $: { name } }) => name === 'AppTheme');
  theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
  return change;
}
