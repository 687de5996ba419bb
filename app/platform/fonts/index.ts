import { loadAsync } from 'expo-font';

/**
 * Android has its families from the build (see `app.config.ts`). On an iPhone "San Francisco Text", which the theme uses
 * in four weights, stays the system's own font.
 * Without the fonts the app is drawn in the system's.
 */
export const loadFonts = (): Promise<void> =>
  loadAsync({
    'SanFranciscoText-Regular': require('../../assets/fonts/BeVietnamPro-Regular.ttf'),
    'SanFranciscoText-Bold': require('../../assets/fonts/BeVietnamPro-Bold.ttf'),
    'SanFranciscoText-Italic': require('../../assets/fonts/BeVietnamPro-Italic.ttf'),
    'SanFranciscoText-Medium': require('../../assets/fonts/BeVietnamPro-Medium.ttf'),
  }).catch(() => undefined);
