import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { Strings } from '@/i18n';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { AppButton } from '../buttons/AppButton';
import type { Loadable } from '../hooks/useLoad';

interface Props {
  dataSource: Loadable;
  /** What is being loaded, if nothing beside it says so. */
  label?: string;
  /** Text after a failure. */
  failed?: string;
}

/**
 * Shows that something is loading, or offers a retry after a failure; nothing once it is loaded. If loading had
 * failed before the user opened this part of the screen, it retries at once.
 */
export function LoadingOrRetry({
  dataSource: { state, reload },
  label,
  failed = 'Chưa tải được danh sách',
}: Props) {
  const open = useEffectEvent(() => state === 'failed' && reload());
  useEffect(() => void open(), []);
  if (state !== 'loading' && state !== 'failed') return null;
  const fails = state === 'failed';
  return (
    <View style={styles.sign} role="status">
      {!fails && <ActivityIndicator color={AppColors.secondary2} />}
      <Text style={styles.text}>
        {label && `${label}: `}
        {fails ? failed : Strings.common.loading}
      </Text>
      {fails && <AppButton label="Thử lại" colorSet="secondary" onPress={reload} style={styles.button} />}
    </View>
  );
}

const styles = StyleSheet.create({
  sign: {
    alignItems: 'center',
    columnGap: scaleSize(10),
    flexDirection: 'row',
    justifyContent: 'center',
    minHeight: scaleSize(56),
  },
  text: { ...AppTexts.note, flexShrink: 1 },
  button: { minHeight: scaleSize(44), minWidth: scaleSize(96) },
});
