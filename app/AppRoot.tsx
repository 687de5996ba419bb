import { useCallback, useEffect, useState } from 'react';
import { AppState, Platform, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { GlobalAlertModal } from '@/components/root/GlobalAlertModal';
import { GlobalLoading } from '@/components/root/GlobalLoading';
import { GlobalToast } from '@/components/root/GlobalToast';
import { hideSplash, keepSplash, lockPortrait, windowMetrics } from '@/platform/display';

import { useReturn } from './components/hooks/useReturn';
import { BundleUpdateProgress } from './components/root/BundleUpdateProgress';
import { Underneath } from './components/root/Cover';
import { FlashMessageHost } from './components/root/FlashMessageHost';
import { SecondTapGuard } from './components/root/SecondTapGuard';
import { ServerUpdatingOverlay } from './components/root/ServerUpdatingOverlay';
import { TransferSign } from './components/root/TransferSign';
import { UpdateAvailableOverlay } from './components/root/UpdateAvailableOverlay';
import { Endpoints } from './config/endpoints';
import { startSignIn } from './features';
import { isSignInKept } from './features/account/auth/persistence';
import type { AppInfo } from './features/account/auth/types';
import { useFeatures } from './features/registered';
import { AppNavigationContainer } from './navigation/AppNavigationContainer';
import { isBundleOffered } from './platform/bundle';
import { device } from './platform/device';
import { loadFonts } from './platform/fonts';
import { whenIdle } from './platform/idle';
import { watchMaintenance } from './platform/maintenance';
import { onOnline } from './platform/network';
import { AppStore } from './store/AppStore';
import { dropOldFiles } from './store/dropOldFiles';
import { AppColors, screenWidth } from './theme';

// Started at once, to run while the rest is being prepared. If nobody is signed in, the sign-in form is shown
// first.
let kept: Promise<boolean> | undefined = isSignInKept();
const fonts = loadFonts();
startSignIn();
lockPortrait();
keepSplash();

/** Asked without the sign-in, so that an app too old to sign in hears of it as well. */
async function fetchAppInfo(): Promise<AppInfo | undefined> {
  const headers = { 'Content-Type': 'application/json' };
  const reply = await fetch(`${Endpoints.APP_VERSION}?platform=${device.platform}`, { headers });
  return (await reply.json()) ?? undefined;
}

const isOutdated = (info: AppInfo | undefined) =>
  device.buildNumber <
  Number((device.platform === 'ios' ? info?.iOS_BuildNumber : info?.android_BuildNumber) ?? 0);

function useAppInfo() {
  const [appInfo, setAppInfo] = useState<AppInfo>();
  useEffect(() => whenIdle(() => void fetchAppInfo().then(setAppInfo, () => {})), []);
  // Compares the build numbers again when the user returns, as a newer build may have been installed. Nothing
  // is reloaded.
  const [, compareAgain] = useState(0);
  useEffect(() => {
    const listener = AppState.addEventListener(
      'change',
      state => state === 'active' && compareAgain(n => n + 1),
    );
    return () => listener.remove();
  }, []);
  return appInfo;
}

function useBundleOffer() {
  const [offered, setOffered] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => isBundleOffered().then(setOffered, () => {}), 1000);
    return () => clearTimeout(timer);
  }, []);
  return [offered, useCallback(() => setOffered(false), [])] as const;
}

/** A component of its own, so that the screens don't re-render with it. */
function Refresher() {
  useReturn();
  return null;
}

/** Tells the features whenever there is a connection. Those that start later hear of the present one. */
function Connection() {
  const features = useFeatures();
  const { length } = features;
  useEffect(() => {
    const tell = () => features.forEach(({ whenOnline }) => whenOnline?.().forEach(AppStore.dispatch));
    return whenIdle(() => onOnline(tell));
  }, [features, length]);
  return null;
}

export function AppRoot() {
  const [first, setFirst] = useState<App.RouteName>();
  const [stands, setStands] = useState(false);
  const [serverUpdating, setServerUpdating] = useState(false);
  const appInfo = useAppInfo();
  const outdated = isOutdated(appInfo);
  const [codePushUpdate, giveUpBundle] = useBundleOffer();

  useEffect(() => {
    void Promise.all([kept ?? isSignInKept(), fonts]).then(([isKept]) => {
      setFirst(isKept ? 'AuthLoading' : 'AuthLogin');
      hideSplash();
    });
    // Android remounts the app when the user enlarges the font size: somebody may have signed in by then.
    kept = undefined;
  }, []);
  useEffect(() => whenIdle(() => watchMaintenance(setServerUpdating)), []);
  useEffect(() => whenIdle(() => void dropOldFiles().catch(console.error)), []);
  useEffect(() => (first ? whenIdle(() => setStands(true)) : undefined), [first]);

  if (!first) return null;
  // On the sign-in form there is nothing to report until the user does something, so these components can wait.
  const noticing = stands || first !== 'AuthLogin';
  return (
    <Provider store={AppStore}>
      <Connection />
      <Refresher />
      <SafeAreaProvider initialMetrics={windowMetrics} style={styles.window}>
        <SecondTapGuard style={styles.app}>
          <Underneath covered={serverUpdating}>
            <Underneath covered={outdated}>
              <AppNavigationContainer first={first} />
            </Underneath>
            {codePushUpdate && <BundleUpdateProgress visible onError={giveUpBundle} />}
            {outdated && <UpdateAvailableOverlay visible appInfo={appInfo} />}
            {noticing && (
              <>
                <GlobalToast />
                <FlashMessageHost />
                <GlobalLoading />
                <TransferSign />
                <GlobalAlertModal />
              </>
            )}
          </Underneath>
          {serverUpdating && <ServerUpdatingOverlay visible />}
        </SecondTapGuard>
      </SafeAreaProvider>
    </Provider>
  );
}

/**
 * In a wide browser window the app stands as a phone-wide column. Clipped, it can't be scrolled: a browser would do that
 * to show a field that has the focus while its sheet still comes up from below.
 */
const column = Platform.OS === 'web' && ({ maxWidth: screenWidth, overflow: 'clip' } as object);

const styles = StyleSheet.create({
  window: { alignItems: 'center', backgroundColor: AppColors.grey1, flex: 1 },
  app: {
    backgroundColor: AppColors.white,
    flex: 1,
    overflow: 'hidden',
    width: '100%',
    ...column,
  },
});
