import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import {
  Component,
  type ComponentType,
  lazy,
  type PropsWithChildren,
  type ReactElement,
  Suspense,
} from 'react';

import { AlertCard } from '@/components/alerts/AlertCard';
import { reloadShown } from '@/components/hooks/useRead';
import { LoadingOverlay } from '@/components/screens/LoadingOverlay';
import { ShownSlices } from '@/components/screens/ShownSlices';
import type { Load } from '@/features/manifest';
import { resetSlice } from '@/store/AppStore';
import { dispatch } from '@/store/hooks';

const screens = new Map<Load, ComponentType<any>>();
const notLoaded = new Set<Load>();

/** A screen's code is loaded when it is first opened: hundreds of them must not slow the start. */
export function screenOf(load: Load) {
  if (!screens.has(load)) {
    const loadOnce = () =>
      load().catch(error => {
        notLoaded.add(load);
        throw error;
      });
    screens.set(load, lazy(loadOnce));
  }
  return screens.get(load)!;
}

type Navigation = Pick<NavigationProp<ParamListBase>, 'canGoBack' | 'goBack'>;

/** One screen that can't be drawn, or whose code the browser couldn't fetch, doesn't take the app along. */
class ScreenGuard extends Component<PropsWithChildren<{ navigation: Navigation }>, { failed: boolean }> {
  override state = { failed: false };

  private shown: ShownSlices = new Set();

  static getDerivedStateFromError = () => ({ failed: true });

  /** What the screen couldn't draw would stop it again. The screens under it may have shown the same data. */
  override componentDidCatch() {
    this.shown.forEach(slice => dispatch(resetSlice(slice)));
    reloadShown();
  }

  private retry = () => {
    notLoaded.forEach(load => screens.delete(load));
    notLoaded.clear();
    this.setState({ failed: false });
  };

  override render() {
    const { navigation, children } = this.props;
    if (!this.state.failed) return <ShownSlices value={this.shown}>{children}</ShownSlices>;
    return (
      <AlertCard
        icon="error"
        message="Không mở được màn hình này"
        confirm={{ label: 'Thử lại', onPress: this.retry }}
        cancel={navigation.canGoBack() ? { label: 'Quay lại', onPress: navigation.goBack } : undefined}
      />
    );
  }
}

interface Screen {
  navigation: Navigation;
  children: ReactElement;
}

export const waitForCode = ({ navigation, children }: Screen) => (
  <ScreenGuard navigation={navigation}>
    <Suspense fallback={<LoadingOverlay show noOverlay />}>{children}</Suspense>
  </ScreenGuard>
);
