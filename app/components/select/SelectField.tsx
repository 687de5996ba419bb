import { use } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { InForm } from '@/platform/keyboard/inForm';
import { AppColors, AppMetrics, font, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import { useHasLargeText } from '../hooks/useFontScale';
import { Icon } from '../icons/Icon';

interface Props {
  label: string;
  value: string;
  onPress?: () => void;
  /** The label stands above the value: for fields side by side. */
  stacked?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Shows a choice and opens what changes it. */
export function SelectField({ label, value, onPress, stacked, style }: Props) {
  const hasLargeText = useHasLargeText();
  return (
    <TouchableOpacity
      style={[styles.box, !use(InForm) && styles.alone, style]}
      activeOpacity={0.5}
      onPress={() => onPress?.()}
      role="button"
      aria-label={label ? phrase`${label}: ${value}` : value}
    >
      <View style={[styles.texts, stacked ? styles.stacked : hasLargeText && styles.wraps]}>
        {label !== '' && <Text style={styles.label}>{label}: </Text>}
        <Text style={[styles.value, !stacked && styles.rest]}>{value}</Text>
      </View>
      <Icon name="chevron-down" size={17} color={AppColors.greyMVA} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    borderColor: AppColors.secondary2,
    borderRadius: scaleSize(5),
    borderWidth: 1,
    columnGap: scaleSize(4),
    flexDirection: 'row',
    justifyContent: 'space-between',
    minHeight: AppMetrics.thumb,
    paddingHorizontal: scaleSize(12),
    paddingVertical: scaleSize(8),
  },
  alone: { margin: scaleSize(5) },
  // Not `flex: 1`: on phones it would take all the room of what stands beside the field.
  texts: { alignItems: 'center', flexDirection: 'row', flexShrink: 1 },
  // A value that is too long for the rest of the line stands below its label.
  wraps: { flexWrap: 'wrap' },
  stacked: { alignItems: 'flex-start', flexDirection: 'column' },
  label: {
    ...font(13, 'italic', AppColors.black),
    marginRight: scaleSize(4),
  },
  value: font(13, 'medium600', AppColors.black),
  rest: { flexShrink: 1 },
});
