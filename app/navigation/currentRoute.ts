import { createNavigationContainerRef } from '@react-navigation/native';

export const navigationRef = createNavigationContainerRef();

/**
 * Whether all screens have gone at once, as when Android draws the app anew after a change of the phone's settings: the
 * user hasn't left them.
 */
export const areScreensGone = () => !navigationRef.isReady();

export const getStack = () => (navigationRef.isReady() ? navigationRef.getRootState() : undefined);

export const getCurrentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

/** An object that identifies the current screen. It changes when the screen is opened with other params. */
export const getCurrentScreen = (): object | undefined => getCurrentRoute();

export const onNavigated = (listener: () => void): (() => void) =>
  navigationRef.addListener('state', listener);

/** The route on top of the stack; with a tab of the main screen in front that is `Home`. */
export function getTopRoute() {
  const { routes, index = 0 } = getStack() ?? {};
  return routes?.[index];
}

export const getCurrentRouteName = (): string | undefined => getTopRoute()?.name;
