import { StyleSheet, Text } from 'react-native';

import { AppTexts, scaleSize } from '@/theme';

/** In what the figures below are. */
export const UnitLine = ({ unit }: { unit: string | undefined }) =>
  unit ? <Text style={styles.unit}>{`Đơn vị: ${unit}`}</Text> : null;

const styles = StyleSheet.create({
  unit: {
    ...AppTexts.aside,
    paddingBottom: scaleSize(5),
    paddingHorizontal: scaleSize(10),
    textAlign: 'right',
  },
});
