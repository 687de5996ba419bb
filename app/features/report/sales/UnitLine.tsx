import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { AppTexts, scaleSize } from '@/theme';

/** In what the figures below are: a report that doesn't say it is like the one before, and the first one in `first`. */
export function UnitLine({ unit, first }: { unit: string | undefined; first: string }) {
  const [told, setTold] = useState(first);
  if (unit && unit !== told) setTold(unit);
  return <Text style={styles.unit}>{`Đơn vị: ${told}`}</Text>;
}

const styles = StyleSheet.create({
  unit: {
    ...AppTexts.aside,
    paddingBottom: scaleSize(5),
    paddingHorizontal: scaleSize(10),
    textAlign: 'right',
  },
});
