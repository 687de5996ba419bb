import { useEffect, useState, useSyncExternalStore } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getCurrentRouteName, getCurrentScreen, onNavigated } from '@/navigation/currentRoute';
import { AppGlobals, type LoadingOptions } from '@/notices/AppGlobals';
import { AppMetrics } from '@/theme';

import { LoadingOverlay } from '../screens/LoadingOverlay';

interface Covered {
  screen: object | undefined;
}

/**
 * The root's loading indicator. It locks the whole app only with `useModal`; otherwise the back button and the
 * tabs stay usable, and an indicator for one screen doesn't cover the next. `set` doesn't count its calls: one
 * call that hides the indicator hides it for all.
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

// Same level as the layers: a question that opens meanwhile is rendered later, and so lies above.
const styles = StyleSheet.create({ place: { ...StyleSheet.absoluteFill, zIndex: 50 } });
