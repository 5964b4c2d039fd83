const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Schools also name pictures and pages by http:// addresses. Android loads those only where the manifest allows it. */
module.exports = (config) =>
  withAndroidManifest(config, (change) => {
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(change.modResults);
    application['android:usesCleartextTraffic'] = 'true';
    return change;
  });
