import { useCallback, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { AppColors } from '@/theme';
import { type DayRange, rangeAfterTap } from '@/utils/calendarDays';
import dayjs, { formatDate, parseDate } from '@/utils/dates';

import { CalendarPages, DAY } from './CalendarPages';

interface Props {
  /** First and last day, "YYYY-MM-DD" as all days here. */
  initialRange?: DayRange;
  /** Called with the second tap, which may be on the same day. */
  onSuccess: (from: string, to: string) => void;
  /** The first of two taps has begun a new range. */
  onBegin?: (from: string) => void;
  /** One tap chooses a single day. */
  single?: boolean;
  /** First and last day that can be chosen. */
  min?: string;
  max?: string;
  theme?: { markColor?: string; markTextColor?: string };
  style?: StyleProp<ViewStyle>;
}

/** Months side by side; two taps choose a range of days. */
export function DateRangeCalendar({
  initialRange = [],
  onSuccess,
  onBegin,
  single,
  theme: { markColor = AppColors.secondary2, markTextColor = AppColors.white } = {},
  ...pages
}: Props) {
  const [range, setRange] = useState(initialRange);
  const [opened] = useState(() =>
    formatDate(parseDate(initialRange[0], 'YYYY-MM-DD') ?? dayjs(), 'YYYY-MM-DD'),
  );
  const tap = useCallback(
    (day: string) => {
      const next: DayRange = single ? [day, day] : rangeAfterTap(range, day);
      setRange(next);
      if (next.length === 2) onSuccess(next[0], next[1]);
      else onBegin?.(day);
    },
    [range, onSuccess, onBegin, single],
  );
  const lookOf = useCallback(
    (day: string) => {
      const [from, to = from] = range;
      const chosen = from <= day && day <= to;
      return {
        chosen,
        style: [
          chosen && { backgroundColor: markColor },
          day === from && styles.first,
          day === to && styles.last,
        ],
        textStyle: chosen && { color: markTextColor },
      };
    },
    [range, markColor, markTextColor],
  );
  return <CalendarPages {...pages} shown={opened} lookOf={lookOf} onPress={tap} />;
}

const styles = StyleSheet.create({
  first: { borderBottomLeftRadius: DAY / 2, borderTopLeftRadius: DAY / 2 },
  last: { borderBottomRightRadius: DAY / 2, borderTopRightRadius: DAY / 2 },
});
