import { memo, useCallback, useRef, useState } from 'react';
import {
  FlatList,
  PixelRatio,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { AppColors, AppFonts, font, scaleSize } from '@/theme';
import { type DayRange, monthWeeks, rangeAfterTap } from '@/utils/calendarDays';
import dayjs, { formatDate, parseDate } from '@/utils/dates';

import { IconButton } from '../buttons/IconButton';

interface Theme {
  markColor?: string;
  markTextColor?: string;
}

interface Props {
  /** First and last day, "YYYY-MM-DD" as all days here. */
  initialRange?: DayRange;
  /** Called with the second tap, which may be on the same day. */
  onSuccess: (from: string, to: string) => void;
  /** The first of two taps has begun a new range. */
  onBegin?: (from: string) => void;
  /** The first tap is the choice: one day. */
  single?: boolean;
  /** First and last day that can be chosen. */
  min?: string;
  max?: string;
  theme?: Theme;
  style?: StyleProp<ViewStyle>;
}

const weekdays = ['T2', 'T3', 'T4', 'T5', 'T6', 'T7', 'CN'];

/** Ten years on either side of the month it opens on, which stands in the middle. */
const middle = 120;
const offsets = Array.from({ length: 2 * middle + 1 }, (_, page) => page - middle);

/** Months side by side; two taps choose a range of days. */
export function DateRangeCalendar({
  initialRange = [],
  onSuccess,
  onBegin,
  single,
  min,
  max,
  theme,
  style,
}: Props) {
  const [range, setRange] = useState(initialRange);
  const [opened] = useState(() => (parseDate(initialRange[0], 'YYYY-MM-DD') ?? dayjs()).startOf('month'));
  const [page, setPage] = useState(middle);
  const [width, setWidth] = useState(0);
  const pages = useRef<FlatList<number>>(null);

  const monthAt = useCallback((offset: number) => opened.add(offset, 'month').format('YYYY-MM'), [opened]);
  const tap = useCallback(
    (day: string) => {
      const next: DayRange = single ? [day, day] : rangeAfterTap(range, day);
      setRange(next);
      if (next.length === 2) onSuccess(next[0], next[1]);
      else onBegin?.(day);
    },
    [range, onSuccess, onBegin, single],
  );
  const turnTo = (next: number) => {
    if (next in offsets) pages.current?.scrollToIndex({ index: next, animated: false });
  };

  return (
    <View style={style}>
      <View style={styles.header}>
        <IconButton icon="chevron-back" label="Tháng trước" onPress={() => turnTo(page - 1)} />
        <Text style={styles.month} role="heading" aria-live="polite">
          {formatDate(monthAt(offsets[page]), '[Tháng] M, YYYY')}
        </Text>
        <IconButton icon="chevron-forward" label="Tháng sau" onPress={() => turnTo(page + 1)} />
      </View>
      <View style={styles.week}>
        {weekdays.map(name => (
          <Text key={name} style={styles.weekday}>
            {name}
          </Text>
        ))}
      </View>
      <View
        style={styles.pages}
        // Whole pixels, or the pages drift away from the places they snap to.
        onLayout={({ nativeEvent }) => setWidth(PixelRatio.roundToNearestPixel(nativeEvent.layout.width))}
      >
        {width > 0 && (
          <FlatList
            key={width}
            ref={pages}
            style={{ width }}
            horizontal
            pagingEnabled
            showsHorizontalScrollIndicator={false}
            data={offsets}
            keyExtractor={String}
            initialScrollIndex={page}
            initialNumToRender={1}
            windowSize={3}
            getItemLayout={(_, index) => ({ index, length: width, offset: width * index })}
            onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
            renderItem={({ item }) => (
              <View style={{ width }}>
                <Month month={monthAt(item)} range={range} min={min} max={max} theme={theme} onPress={tap} />
              </View>
            )}
          />
        )}
      </View>
    </View>
  );
}

interface MonthProps extends Pick<Props, 'min' | 'max' | 'theme'> {
  month: string;
  range: DayRange;
  onPress: (day: string) => void;
}

const Month = memo(function Month({
  month,
  range: [from, to = from],
  min = '',
  max = '9999',
  theme,
  onPress,
}: MonthProps) {
  const today = formatDate(dayjs(), 'YYYY-MM-DD');
  const mark = { backgroundColor: theme?.markColor ?? AppColors.secondary2 };
  const markText = { color: theme?.markTextColor ?? AppColors.white };
  return monthWeeks(month).map((week, place) => (
    <View key={place} style={styles.week}>
      {week.map((day, weekday) => {
        if (!day) return <View key={weekday} style={styles.day} />;
        const chosen = from <= day && day <= to;
        const outside = day < min || day > max;
        return (
          <TouchableOpacity
            key={weekday}
            style={[
              styles.day,
              chosen && mark,
              day === from && styles.first,
              day === to && styles.last,
              outside && styles.outside,
            ]}
            disabled={outside}
            onPress={() => onPress(day)}
            role="button"
            aria-selected={chosen}
            aria-label={formatDate(day, 'D MMMM YYYY')}
          >
            <Text style={[styles.number, day === today && styles.today, chosen && markText]}>
              {Number(day.slice(-2))}
            </Text>
          </TouchableOpacity>
        );
      })}
    </View>
  ));
});

const cell = scaleSize(40);
const gap = scaleSize(2);

const styles = StyleSheet.create({
  header: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  month: font(16, 'bold', AppColors.blackMVA),
  week: { flexDirection: 'row', marginBottom: gap },
  weekday: {
    ...font(12, 'medium', AppColors.greyMVA),
    flex: 1,
    paddingVertical: scaleSize(4),
    textAlign: 'center',
  },
  // Six weeks, so that nothing below moves from month to month.
  pages: { height: 6 * (cell + gap), overflow: 'hidden' },
  day: { alignItems: 'center', flex: 1, height: cell, justifyContent: 'center' },
  first: { borderBottomLeftRadius: cell / 2, borderTopLeftRadius: cell / 2 },
  last: { borderBottomRightRadius: cell / 2, borderTopRightRadius: cell / 2 },
  outside: { opacity: 0.3 },
  number: font(14, 'regular', AppColors.blackMVA),
  today: { ...AppFonts.bold, color: AppColors.secondary2 },
});
