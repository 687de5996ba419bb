import { type StyleProp, StyleSheet, Text, type TextStyle, TouchableOpacity } from 'react-native';

import { AppColors, AppTexts, font, scaleSize } from '@/theme';

interface Props {
  label: string;
  /** Without a value, and for the number 0, a blank is shown: where a 0 must show, pass "0". */
  description?: string | number | null;
  onPress?: () => void;
  titleStyle?: StyleProp<TextStyle>;
  descStyle?: StyleProp<TextStyle>;
}

export const LabelDescRow = ({ label, description, onPress, titleStyle, descStyle }: Props) => (
  <TouchableOpacity
    style={styles.containerRow}
    activeOpacity={0.8}
    onPress={onPress}
    role={onPress && 'button'}
    focusable={Boolean(onPress)}
  >
    <Text style={[styles.title, titleStyle]}>{label}:</Text>
    <Text style={[styles.description, descStyle]} ellipsizeMode="tail">
      {description || ' '}
    </Text>
  </TouchableOpacity>
);

export const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  containerRow: {
    borderBottomColor: AppColors.lightGray,
    borderBottomWidth: 0.7,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(6),
  },
  title: font(12, 'medium600'),
  description: {
    ...AppTexts.fine,
    flexShrink: 1,
    marginLeft: scaleSize(10),
  },
});
