/*
 * Shows a month between two arrows and opens a month picker when the text is pressed. The month
 * belongs to the parent: arrows and picker only report a new one through `onChange`, and the text
 * changes once the parent passes it back. The bar itself remembers only whether the picker is
 * open.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { PeriodSheet } from '@/components/dates/PeriodSheet';
import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';
import dayjs, { type Day } from '@/utils/dates';

interface Props {
  month: Day;
  onChange: (month: Day) => void;
}

/**
 * Given to the picker as its lower limit; the arrows don't look at it.
 */
const FIRST = dayjs('2018-06-01');

/** Steps from month to month, without bounds; the picker keeps to months that have a salary table. */
export function MonthBar({ month, onChange }: Props) {
  const [picking, setPicking] = useState(false);
  const text = month.format('MM/YYYY');
  // `months` is signed: from 01/2026, -1 leads to 12/2025 and 1 to 02/2026. `add` returns a new
  // value and leaves `month` unchanged.
  const step = (label: string, glyph: string, months: number) => (
    <IconButton
      icon={glyph}
      label={label}
      onPress={() => onChange(month.add(months, 'month'))}
      color={AppColors.black}
      size={30}
    />
  );
  return (
    <View style={styles.bar}>
      {step('Tháng trước', 'ios-chevron-back', -1)}
      <TouchableOpacity
        onPress={() => setPicking(true)}
        hitSlop={8}
        role="button"
        aria-label={`Chọn tháng: ${text}`}
      >
        <Text style={styles.month}>{text}</Text>
      </TouchableOpacity>
      {step('Tháng sau', 'ios-chevron-forward', 1)}
      <PeriodSheet
        kind="month"
        visible={picking}
        value={month}
        min={FIRST}
        max="today"
        onClose={() => setPicking(false)}
        onChange={onChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: AppMetrics.padding,
    marginTop: scaleSize(10),
  },
  month: AppTexts.title,
});
