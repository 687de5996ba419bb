import { useWindowDimensions } from 'react-native';

/**
 * The phone's font scale, from 1 up to `largest`. A layout with fixed sizes multiplies them by it, and gives
 * its texts the same `maxFontSizeMultiplier`; other layouts grow with their texts by themselves.
 */
export const useFontScale = (largest: number) =>
  Math.min(Math.max(useWindowDimensions().fontScale, 1), largest);

/** For layouts that give a name more room, or a line of its own, once the user has set a larger font size. */
export const useHasLargeText = () => useWindowDimensions().fontScale > 1;
