import { useWindowDimensions } from 'react-native';

/**
 * The phone's font scale, from 1 up to `largest`. A layout with fixed sizes multiplies them by it, and gives
 * its texts the same `maxFontSizeMultiplier`; other layouts grow with their texts by themselves.
 */
export const useFontScale = (largest: number) =>
  Math.min(Math.max(useWindowDimensions().fontScale, 1), largest);
