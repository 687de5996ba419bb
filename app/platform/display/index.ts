import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';
import * as SplashScreen from 'expo-splash-screen';

const ignore = () => {};

export const lockPortrait = () => void lockAsync(OrientationLock.PORTRAIT_UP).catch(ignore);
export const lockLandscape = () => void lockAsync(OrientationLock.LANDSCAPE).catch(ignore);
/** The screen turns with the phone, until it is locked again. */
export const unlockTurning = () => void unlockAsync().catch(ignore);

/** The splash picture stays until the first screen can be drawn. */
export const keepSplash = () => void SplashScreen.preventAutoHideAsync().catch(ignore);
export const hideSplash = () => void SplashScreen.hideAsync().catch(ignore);

export { initialWindowMetrics as windowMetrics } from 'react-native-safe-area-context';
