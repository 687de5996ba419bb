/*
 * Draws one row for a check: `checkGrade` turns the percentage into a letter and a colour for the
 * square badge at the left, and the other props go on to `InfoListItem` as they came.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppMetrics, AppTexts, inkOn, scaleSize } from '@/theme';

import { InfoListItem } from '../rows/InfoListItem';
import { checkGrade } from './grade';

interface Props extends Pick<
  ComponentProps<typeof InfoListItem>,
  'title' | 'description' | 'topRight' | 'onPress'
> {
  /** In percent. */
  result: number | undefined;
}

/** Row in a list of checks, with the grade of its result. */
export function CheckListItem({ result, ...row }: Props) {
  // An undefined `result` is passed on too, so `checkGrade` must return a letter and colour for
  // it; the badge is drawn either way.
  const { letter, color } = checkGrade(result);
  return (
    <InfoListItem
      {...row}
      style={styles.row}
      topRightStyle={AppTexts.body}
      leftIcon={
        <View style={[styles.grade, { backgroundColor: color }]}>
          <Text style={[AppTexts.heading, { color: inkOn(color) }]}>{letter}</Text>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', minHeight: AppMetrics.thumb, paddingHorizontal: scaleSize(10) },
  grade: {
    alignItems: 'center',
    borderRadius: scaleSize(8),
    height: scaleSize(36),
    justifyContent: 'center',
    width: scaleSize(36),
  },
});
