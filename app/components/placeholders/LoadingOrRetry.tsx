import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { Strings } from '@/i18n';
import { AppColors, AppTexts, scaleSize } from '@/theme';

import { AppButton } from '../buttons/AppButton';
import type { Loadable } from '../hooks/useLoad';

interface Props {
  dataSource: Loadable;
  /** What is to come, where nothing beside it says so. */
  label?: string;
  /** What is missing then. */
  failed?: string;
}

/**
 * Stands where something is still to come: says that it loads, or offers another try; nothing once it is there. What
 * failed before is asked for again as soon as the user opens what it belongs to.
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
