import { StyleSheet, Text, View } from 'react-native';

import { AppColors, AppTexts, scaleSize } from '@/theme';

export interface StripFigure {
  label: string;
  /** Missing while it isn't known, which isn't 0. */
  value: string | number | null | undefined;
  color?: string;
  /** Has more room than the others, such as a rate with decimals. */
  wide?: boolean;
}

/** Whether the value is a text, such as a colour's name, which needs a smaller font than a figure. */
const isWord = (value: StripFigure['value']) => String(value).length > 8;

/** The figures that matter, side by side above a list or sheet. */
export const FigureStrip = ({ figures }: { figures: StripFigure[] }) => (
  <View style={styles.strip}>
    {figures.map(({ label, value, color = AppColors.primary, wide }) => (
      <View
        key={label}
        style={[styles.tile, wide && styles.wide]}
        accessible
        aria-label={`${label}: ${value ?? 'chưa rõ'}`}
      >
        <Text
          style={[isWord(value) ? styles.word : AppTexts.figure, { color }]}
          numberOfLines={1}
          adjustsFontSizeToFit
        >
          {value ?? '–'}
        </Text>
        <Text style={styles.label} numberOfLines={2}>
          {label}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  strip: {
    backgroundColor: AppColors.lightBlue1,
    flexDirection: 'row',
    minHeight: scaleSize(56),
    paddingHorizontal: scaleSize(6),
    paddingVertical: scaleSize(6),
  },
  tile: { alignItems: 'center', flex: 1, paddingHorizontal: scaleSize(2) },
  wide: { flex: 2.2 },
  word: { ...AppTexts.heading, lineHeight: scaleSize(26) },
  label: { ...AppTexts.caption, textAlign: 'center' },
});
