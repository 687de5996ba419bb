import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { Component, type ComponentType, type PropsWithChildren, type ReactElement } from 'react';

import { AlertCard } from '@/components/alerts/AlertCard';
import { loadedWhenDrawn } from '@/components/screens/loadedWhenDrawn';
import { ShownSlices } from '@/components/screens/ShownSlices';
import { screenFailed } from '@/components/unsaved/draftSlots';
import { UnsavedGuard } from '@/components/unsaved/UnsavedGuard';
import type { Load } from '@/features/manifest';
import { features } from '@/features/registered';
import { resetSlice } from '@/store/AppStore';
import { dispatch } from '@/store/dispatch';
import { dropRestored } from '@/store/keptFields';
import { reloadShown } from '@/store/shown';

const screens = new Map<Load, ComponentType<any>>();

/** A screen's code is loaded when it is first opened: hundreds of them must not slow the start. */
export function screenOf(load: Load) {
  if (!screens.has(load)) screens.set(load, loadedWhenDrawn(load));
  return screens.get(load)!;
}

/** The slices of a screen's feature, and of the features around that. */
function slicesBehind(screen: string) {
  const feature = features.find(({ routes = {} }) => Object.hasOwn(routes, screen));
  return features.flatMap(({ key, slices = [] }) => (feature?.key.startsWith(key) ? slices : []));
}

interface Route {
  key: string;
  name: string;
}

type Navigation = Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;

/** Keeps the app running if a screen can't be rendered or its code can't be loaded. */
class ScreenErrorBoundary extends Component<
  PropsWithChildren<{ route: Route; navigation: Navigation }>,
  { failed: boolean }
> {
  override state = { failed: false };

  private shown: ShownSlices = new Set();

  static getDerivedStateFromError = () => ({ failed: true });

  /**
   * Resets the data that the screen has shown, as it could crash the screen again, and reloads what other
   * screens show of it.
   */
  override componentDidCatch() {
    this.shown.forEach(slice => dispatch(resetSlice(slice)));
    const { key, name } = this.props.route;
    screenFailed(key);
    dropRestored(slicesBehind(name));
    reloadShown();
  }

  override render() {
    const { navigation, children } = this.props;
    if (!this.state.failed) return <ShownSlices value={this.shown}>{children}</ShownSlices>;
    return (
      <AlertCard
        icon="error"
        message="Không mở được màn hình này"
        confirm={{ label: 'Thử lại', onPress: () => this.setState({ failed: false }) }}
        cancel={navigation.canGoBack() ? { label: 'Quay lại', onPress: navigation.goBack } : undefined}
      />
    );
  }
}

interface Screen {
  route: Route;
  navigation: Navigation;
  children: ReactElement;
}

/** Around each screen of a navigator. */
export const guardScreen = ({ route, navigation, children }: Screen) => (
  <UnsavedGuard route={route.key}>
    <ScreenErrorBoundary route={route} navigation={navigation}>
      {children}
    </ScreenErrorBoundary>
  </UnsavedGuard>
);
