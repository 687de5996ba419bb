import { StyleSheet, Text } from 'react-native';

import { AppFonts, scaleSize } from '@/theme';

import { otState } from './states';

/** How far a request has come, on a pill of the state's colour. */
export function OTState({ trangThai }: { trangThai: number }) {
  const { name, color, textColor } = otState(trangThai);
  return <Text style={[styles.pill, { backgroundColor: color, color: textColor }]}>{name}</Text>;
}

const styles = StyleSheet.create({
  pill: {
    ...AppFonts.medium,
    borderRadius: scaleSize(11),
    fontSize: scaleSize(12),
    overflow: 'hidden',
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(3),
  },
});
