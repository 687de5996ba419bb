import { StyleSheet, Text } from 'react-native';

import { font, scaleSize } from '@/theme';

import { otState } from './states';

/** How far a request has come, on a pill of the state's colour. */
export function OTState({ trangThai }: { trangThai: number }) {
  const { name, color, textColor } = otState(trangThai);
  return <Text style={[styles.pill, { backgroundColor: color, color: textColor }]}>{name}</Text>;
}

const styles = StyleSheet.create({
  pill: {
    ...font(12, 'medium'),
    borderRadius: scaleSize(11),
    overflow: 'hidden',
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(3),
  },
});
