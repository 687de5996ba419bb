import { Dimensions, Platform, useWindowDimensions } from 'react-native';

const window = Dimensions.get('window');

/** The browser shows the app as a phone-wide column; a phone that starts on its side is still a portrait one. */
export const screenWidth =
  Platform.OS === 'web' ? Math.min(window.width || 375, 480) : Math.min(window.width, window.height);
export const screenHeight =
  Platform.OS === 'web' ? window.height || 667 : Math.max(window.width, window.height);

/** Designs are drawn for a phone 375 points wide; tablets don't blow everything up. */
const factor = Math.min(Math.max(screenWidth / 375, 0.9), 1.25);

export const scaleSize = (size: number) => size * factor;

/** A share of the screen width, in percent. */
export const widthShare = (percent: number) => (screenWidth * percent) / 100;
export const heightShare = (percent: number) => (screenHeight * percent) / 100;

/** `heightShare` of the window as it is now, for what is open while a phone unfolds or two apps share its screen. */
export function useHeightShare() {
  const { height } = useWindowDimensions();
  return (percent: number) => ((height || screenHeight) * percent) / 100;
}
