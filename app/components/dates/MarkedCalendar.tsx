import { useCallback } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { AppColors, AppFonts, AppTexts, inkOn, scaleSize } from '@/theme';
import dayjs, { formatDate } from '@/utils/dates';

import { CalendarPages, DAY } from './CalendarPages';

interface Props {
  /** The day whose records are shown, "YYYY-MM-DD" as all days here. */
  value: string;
  /**
   * Called with the day that was pressed, and also when the user turns to another page: with today if it is on
   * that page, otherwise with the first day. So the screen can load the records of that month.
   */
  onChange: (day: string) => void;
  /** Days with something on them. */
  marked: ReadonlySet<string>;
  /** Marks those days with a dot instead of a background colour. */
  dots?: boolean;
  /** Shows a week at a time, for pages with little room. */
  folded?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A calendar to look around in: one day is shown, others are marked. */
export function MarkedCalendar({ value, onChange, marked, dots = false, folded = false, style }: Props) {
  const today = formatDate(dayjs(), 'YYYY-MM-DD');
  const unit = folded ? 'week' : 'month';
  const turn = (first: string) =>
    onChange(dayjs(today).isSame(first, folded ? 'isoWeek' : 'month') ? today : first);
  const lookOf = useCallback(
    (day: string) => {
      const chosen = day === value;
      const isMarked = marked.has(day);
      const ground = chosen ? AppColors.secondary2 : isMarked && !dots ? AppColors.section : undefined;
      return {
        chosen,
        note: isMarked ? 'có dữ liệu' : undefined,
        style: ground && [styles.ground, { backgroundColor: ground }],
        textStyle: ground && [AppFonts.bold, { color: inkOn(ground) }],
        sign: dots && isMarked && <View style={[styles.dot, chosen && styles.dotOnColour]} />,
      };
    },
    [value, marked, dots],
  );
  return (
    <CalendarPages
      key={unit}
      unit={unit}
      shown={value}
      onTurned={turn}
      lookOf={lookOf}
      onPress={onChange}
      aside={
        value !== today && (
          <Text style={styles.today} onPress={() => onChange(today)} role="button">
            Hôm nay
          </Text>
        )
      }
      style={style}
    />
  );
}

const styles = StyleSheet.create({
  today: { ...AppTexts.link, padding: scaleSize(12) },
  // The white border separates the backgrounds of neighbouring days.
  ground: { borderColor: AppColors.white, borderRadius: DAY / 2, borderWidth: scaleSize(2) },
  dot: {
    backgroundColor: AppColors.deepAccent,
    borderRadius: scaleSize(3),
    bottom: scaleSize(4),
    height: scaleSize(6),
    position: 'absolute',
    width: scaleSize(6),
  },
  dotOnColour: { backgroundColor: AppColors.white },
});
