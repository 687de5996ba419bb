import { createContext, type PropsWithChildren, use } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppColors } from '@/theme';

interface Props extends PropsWithChildren {
  backgroundColor?: string;
  /** The content starts at the top edge, under the status bar. */
  isHomeAndroid?: boolean;
}

/** True inside screens above a tab bar, which itself keeps clear of the phone's lower edge. */
export const AboveTabBar = createContext(false);

/** The frame of nearly every screen: keeps its content clear of the status bar and the phone's edges. */
export function ScreenContainer({ backgroundColor = AppColors.white, isHomeAndroid, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const aboveTabBar = use(AboveTabBar);
  return (
    <View style={[styles.frame, { paddingBottom: aboveTabBar ? 0 : bottom }]}>
      <View style={[styles.fill, { backgroundColor, paddingTop: isHomeAndroid ? 0 : top }]}>{children}</View>
    </View>
  );
}

/** The plain frame: clear of the status bar only. */
export function ScreenView({
  backgroundColor = AppColors.white,
  isHomeAndroid,
  ...rest
}: Props & Omit<ViewProps, 'style'>) {
  const { top } = useSafeAreaInsets();
  return <View {...rest} style={[styles.fill, { backgroundColor, paddingTop: isHomeAndroid ? 0 : top }]} />;
}

const styles = StyleSheet.create({
  frame: { backgroundColor: AppColors.white, flex: 1 },
  fill: { flex: 1 },
});
