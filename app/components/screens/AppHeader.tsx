import { memo, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppMetrics, font, scaleSize } from '@/theme';

import { BAR_LETTERS, HeaderBack, HeaderBar, HeaderTitle } from './HeaderBar';

interface Props {
  title?: string;
  /** A second line: a text, or an element that is drawn as it is. */
  smallTitle?: ReactNode;
  navigation?: { canGoBack: () => boolean; goBack: () => void };
  backOverwrite?: () => void;
  navLeft?: ReactNode;
  navRight?: ReactNode;
  colorSet?: 'primary' | 'secondary';
  isShadowAndroid?: boolean;
}

export const AppHeader = memo(function AppHeader({
  title,
  smallTitle,
  navigation,
  backOverwrite,
  navLeft,
  navRight,
  colorSet = 'primary',
  isShadowAndroid,
}: Props) {
  const light = colorSet === 'secondary';
  return (
    <HeaderBar light={light} style={!isShadowAndroid && styles.line}>
      <View style={styles.left}>
        {navLeft}
        {navigation?.canGoBack() ? (
          <HeaderBack light={light} onPress={backOverwrite ?? navigation.goBack} />
        ) : (
          <View style={[styles.blank, navLeft != null && styles.narrow]} />
        )}
      </View>
      <View style={styles.middle}>
        <HeaderTitle light={light} above={smallTitle != null}>
          {title}
        </HeaderTitle>
        {typeof smallTitle === 'string' ? (
          <Text style={styles.small} numberOfLines={1} {...BAR_LETTERS}>
            {smallTitle}
          </Text>
        ) : (
          smallTitle
        )}
      </View>
      <View style={styles.right}>
        {navRight}
        <View style={[styles.blank, navRight != null && styles.narrow]} />
      </View>
    </HeaderBar>
  );
});

const styles = StyleSheet.create({
  line: { borderBottomColor: AppColors.lightGrey, borderBottomWidth: 0.3 },
  left: { alignItems: 'center', flexDirection: 'row', minWidth: scaleSize(35) },
  middle: { alignItems: 'center', flex: 1, paddingHorizontal: AppMetrics.padding },
  small: { ...font(12, 'regular', AppColors.blackMVA), lineHeight: 16 },
  right: { alignItems: 'center', flexDirection: 'row', justifyContent: 'flex-end' },
  blank: { width: scaleSize(35) },
  narrow: { width: 0 },
});
