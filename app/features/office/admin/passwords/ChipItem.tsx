/*
 * Draws a coloured chip with a text and a round button that removes it. It keeps no state: a press
 * hands `label` back through `onDelete`, and the chip goes away only when the parent stops
 * rendering it.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { AppColors, AppTexts, scaleSize } from '@/theme';

interface Props {
  /**
   * Shown, read aloud and handed to `onDelete`, so it must be unique among the parent's chips.
   */
  label: string;
  color: string;
  onDelete: (label: string) => void;
}

export const ChipItem = ({ label, color, onDelete }: Props) => (
  <View style={[styles.chip, { backgroundColor: color }]}>
    <Text style={styles.label}>{label}</Text>
    <TouchableOpacity
      style={styles.button}
      hitSlop={8}
      onPress={() => onDelete(label)}
      role="button"
      aria-label={`Bỏ ${label}`}
    >
      <View style={[StyleSheet.absoluteFill, styles.tint, { backgroundColor: color }]} />
      <Icon name="close-outline" size={scaleSize(20)} color={AppColors.red} />
    </TouchableOpacity>
  </View>
);

/**
 * The button is a circle because its radius of 13 is half its side of 26. `overflow` clips the
 * square tint to that circle.
 */
const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    borderRadius: scaleSize(20),
    flexDirection: 'row',
    gap: scaleSize(5),
    padding: scaleSize(5),
    paddingLeft: scaleSize(12),
  },
  label: AppTexts.fine,
  // White beneath its colour: the red cross must show on a red chip too.
  button: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    borderRadius: scaleSize(13),
    height: scaleSize(26),
    justifyContent: 'center',
    overflow: 'hidden',
    width: scaleSize(26),
  },
  tint: { opacity: 0.5 },
});
