const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** React Native redraws by itself after these; otherwise Android would recreate the activity and lose what is on screen. */
const HANDLED = ['fontScale', 'density', 'locale', 'layoutDirection', 'navigation', 'touchscreen'];

module.exports = config =>
  withAndroidManifest(config, changed => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(changed.modResults);
    const present = activity['android:configChanges']?.split('|') ?? [];
    activity['android:configChanges'] = [...new Set([...present, ...HANDLED])].join('|');
    return changed;
  });
