/*
 * Draws one line for a spare part: name and code on the left, then the quantity with its unit, and
 * a remove button only where the caller passes `onRemove`.
 */
import { StyleSheet, Text, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { AppColors, AppMetrics, AppTexts, commonStyles, scaleSize } from '@/theme';
import { formatNumber } from '@/utils/numbers';

import type { SparePartItem } from './types';

interface Props {
  part: SparePartItem;
  /**
   * Comes apart from `part`, which supplies only the texts and the unit.
   */
  quantity: number;
  onRemove?: () => void;
}

/** A spare part that goes into a machine. */
export const PartLine = ({ part: { kyHieu, tenTaiSan, donViTinh }, quantity, onRemove }: Props) => (
  <View style={styles.line}>
    <View style={styles.name}>
      <Text style={AppTexts.rowTitle}>{tenTaiSan}</Text>
      <Text style={AppTexts.aside}>{kyHieu}</Text>
    </View>
    <Text style={AppTexts.heading}>
      {formatNumber(quantity)} {donViTinh}
    </Text>
    {onRemove && (
      <IconButton
        icon="close-circle"
        color={AppColors.danger}
        label={`Xóa ${tenTaiSan}`}
        onPress={onRemove}
      />
    )}
  </View>
);

/**
 * `name` takes the free width, which pushes quantity and button to the right edge. The shared row
 * style is spread first so that the values after it win.
 */
const styles = StyleSheet.create({
  line: {
    ...commonStyles.linedRow,
    columnGap: scaleSize(8),
    minHeight: AppMetrics.thumb,
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(4),
  },
  name: { flex: 1 },
});
