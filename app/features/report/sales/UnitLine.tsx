import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { AppTexts, scaleSize } from '@/theme';

/**
 * Unit of the figures below. If a report names none, the unit of the previous report stays; `first` is the
 * initial one.
 */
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
