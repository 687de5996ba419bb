/*
 * Shows a month between two arrows and hands every change to the caller, who holds the month; the
 * bar itself remembers only whether the picker is open. Arrows and picker both end in `onChange`:
 * the arrows with a month counted from the one shown, the picker with the month picked.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { MonthPickerModal } from '@/components/dates/MonthPickerModal';
import { Icon } from '@/components/icons/Icon';
import { AppColors, AppMetrics, AppTexts, scaleSize } from '@/theme';
import dayjs from '@/utils/dates';

type Month = ReturnType<typeof dayjs>;

interface Props {
  month: Month;
  onChange: (month: Month) => void;
}

const FIRST = dayjs('2018-06-01');

/** Steps from month to month, without bounds; the picker keeps to months that have a salary table. */
export function MonthBar({ month, onChange }: Props) {
  const [picking, setPicking] = useState(false);
  const text = month.format('MM/YYYY');
  // `add` leaves `month` as it was and returns a new value, so the bar shows another month only
  // once the caller passes it back in. Years roll over by themselves: from 12/2025 a step of 1
  // gives 01/2026.
  const step = (label: string, glyph: string, months: number) => (
    <TouchableOpacity
      onPress={() => onChange(month.add(months, 'month'))}
      hitSlop={8}
      role="button"
      aria-label={label}
    >
      <Icon name={glyph} size={30} color={AppColors.black} />
    </TouchableOpacity>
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
      <MonthPickerModal
        visible={picking}
        value={month}
        min={FIRST}
        max={dayjs()}
        onHide={() => setPicking(false)}
        onChange={picked => {
          // Closed here as well as in `onHide`, so that a pick ends the picking whatever the
          // caller does with the month.
          setPicking(false);
          onChange(picked);
        }}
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
