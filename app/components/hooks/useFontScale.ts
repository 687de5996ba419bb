import { useWindowDimensions } from 'react-native';

/**
 * How many times as large as usual the user has set the phone's letters, as far as a layout follows. What has to know
 * its own size grows by it, and its texts have the same `maxFontSizeMultiplier`; all else grows with its texts.
 */
export const useFontScale = (largest: number) =>
  Math.min(Math.max(useWindowDimensions().fontScale, 1), largest);
