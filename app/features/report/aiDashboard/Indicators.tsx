/*
 * Draws a card for each example indicator, with an arrow, the percentage and a bar as long as its
 * size. The sign of the value picks arrow and colour, and its absolute value sets the bar. Titles
 * are the keys, so each may occur only once.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { AppColors, AppTexts, commonStyles, font, scaleSize } from '@/theme';

import { indicators } from './examples';

/** What rises and what falls, in percent. */
export const Indicators = () =>
  indicators.map(({ title, value }) => {
    // Only values above 0 count as rising; 0 gets the falling colour and arrow with an empty bar.
    // For example, -12 reads "-12%" and fills 12% of the track, since a width can't be negative.
    const color = value > 0 ? AppColors.secondary2 : AppColors.danger;
    return (
      <View key={title} style={styles.card}>
        <View style={[styles.sign, { backgroundColor: color }]}>
          <Icon name={value > 0 ? 'arrow-up' : 'arrow-down'} size={scaleSize(30)} color={AppColors.white} />
        </View>
        <View style={commonStyles.flex}>
          <View style={styles.row}>
            <Text style={AppTexts.body}>{title}</Text>
            <Text style={font(15, 'bold', color)}>{`${value}%`}</Text>
          </View>
          <View style={styles.track}>
            <View style={[styles.filled, { backgroundColor: color, width: `${Math.abs(value)}%` }]} />
          </View>
        </View>
      </View>
    );
  });

/**
 * `filled` takes its height from `track`, so the track needs a fixed one.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: AppColors.white,
    borderRadius: 12,
    columnGap: scaleSize(12),
    flexDirection: 'row',
    marginBottom: scaleSize(10),
    padding: scaleSize(10),
  },
  sign: {
    alignItems: 'center',
    borderRadius: 5,
    height: scaleSize(55),
    justifyContent: 'center',
    width: scaleSize(55),
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  track: { backgroundColor: AppColors.lightGrey, borderRadius: 3, height: 6, marginTop: scaleSize(10) },
  filled: { borderRadius: 3, height: '100%' },
});
