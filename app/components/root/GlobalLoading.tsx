import { useEffect, useState, useSyncExternalStore } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getCurrentRouteName, getCurrentScreen, onNavigated } from '@/navigation/NavigationService';
import { AppGlobals, type LoadingOptions } from '@/notices/AppGlobals';
import { AppMetrics } from '@/theme';

import { LoadingOverlay } from '../screens/LoadingOverlay';

interface Covered {
  screen: object | undefined;
}

/**
 * The root's loading sign. Only its modal form locks the app: else the way back and the tabs stay free, and what
 * covers a screen doesn't cover the next. `set` keeps no count: one call that hides the sign hides it for all.
 */
export function GlobalLoading() {
  const [{ show, options }, setState] = useState({ show: false, options: {} as LoadingOptions });
  const [covered, setCovered] = useState<Covered[]>([]);
  const screen = useSyncExternalStore(onNavigated, getCurrentScreen);
  const { top, bottom } = useSafeAreaInsets();
  useEffect(() => {
    AppGlobals.Loading = {
      set: (next, nextOptions) => {
        if (next && nextOptions.useModal) Keyboard.dismiss();
        setState({ show: next, options: next ? nextOptions : {} });
      },
      cover: () => {
        const entry = { screen: getCurrentScreen() };
        setCovered(held => [...held, entry]);
        return () => setCovered(held => held.filter(other => other !== entry));
      },
    };
    return () => {
      AppGlobals.Loading = null;
    };
  }, []);
  const shown = show || covered.some(entry => entry.screen === screen);
  const sign = (
    <LoadingOverlay
      show={shown}
      modal={options.useModal}
      noOverlay={options.isNoOverlay}
      spinner={options.useSpinner}
      inPlace
    />
  );
  if (!shown || options.useModal) return sign;
  const tabs = getCurrentRouteName() === 'Home' ? AppMetrics.tabBar + bottom : 0;
  return <View style={[styles.place, { top: top + AppMetrics.header, bottom: tabs }]}>{sign}</View>;
}

// As high as the layers: a question that comes up meanwhile is drawn later, and lies above.
const styles = StyleSheet.create({ place: { ...StyleSheet.absoluteFill, zIndex: 50 } });
