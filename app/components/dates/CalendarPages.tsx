import { memo, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  PixelRatio,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { AppColors, AppFonts, font, scaleSize } from '@/theme';
import { daysOfWeek, monthWeeks } from '@/utils/calendarDays';
import dayjs, { formatDate } from '@/utils/dates';

import { IconButton } from '../buttons/IconButton';
import { SidePages } from '../lists/SidePages';

export interface DayLook {
  chosen?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Under the number. */
  sign?: ReactNode;
  /** Describes the look of the day to screen readers. */
  note?: string;
}

interface DaysProps {
  /** Define it with `useCallback`: a new function re-renders all days. */
  lookOf: (day: string) => DayLook;
  onPress: (day: string) => void;
  /** First and last day that can be chosen. */
  min?: string;
  max?: string;
}

interface Props extends DaysProps {
  /** Period that one page shows. */
  unit?: 'month' | 'week';
  /** A day on the page to show, "YYYY-MM-DD" as all days here. When it changes, the calendar turns to its page. */
  shown: string;
  /** Called with the first day of the page the user has turned to. */
  onTurned?: (first: string) => void;
  /** Beside the name of the month. */
  aside?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const weekdays = ['T2', 'T3', 'T4', 'T5', 'T6', 'T7', 'CN'];
const ways = { month: ['Tháng trước', 'Tháng sau'], week: ['Tuần trước', 'Tuần sau'] };

/** Number of pages before and after the one that is shown first. */
const middle = 240;
const count = 2 * middle + 1;

/** Calendar with months or weeks side by side; `lookOf` and `onPress` decide what its days look like and do. */
export function CalendarPages({ unit = 'month', shown, onTurned, aside, style, ...days }: Props) {
  const begin = unit === 'month' ? 'month' : 'isoWeek';
  const [opened] = useState(() => dayjs(shown).startOf(begin));
  const pageOf = (day: string) => middle + dayjs(day).startOf(begin).diff(opened, unit);
  const firstOf = (at: number) => opened.add(at - middle, unit).format('YYYY-MM-DD');
  const [page, setPage] = useState(middle);
  const [width, setWidth] = useState(0);

  const turnTo = (next: number) => {
    if (next === page || next < 0 || next >= count) return;
    setPage(next);
    if (next !== pageOf(shown)) onTurned?.(firstOf(next));
  };
  const show = useEffectEvent(() => turnTo(pageOf(shown)));
  useEffect(() => show(), [shown]);

  return (
    <View style={style}>
      <View style={styles.header}>
        <IconButton icon="chevron-back" label={ways[unit][0]} onPress={() => turnTo(page - 1)} />
        <View style={styles.title}>
          <Text style={styles.month} role="heading" aria-live="polite">
            {/* A week can lie in two months: the title names the month of the shown day. */}
            {formatDate(page === pageOf(shown) ? shown : firstOf(page), '[Tháng] M, YYYY')}
          </Text>
          {aside}
        </View>
        <IconButton icon="chevron-forward" label={ways[unit][1]} onPress={() => turnTo(page + 1)} />
      </View>
      <View style={styles.week}>
        {weekdays.map(name => (
          <Text key={name} style={styles.weekday}>
            {name}
          </Text>
        ))}
      </View>
      <View
        style={unit === 'month' ? styles.months : styles.weeks}
        // Whole pixels, or the pages drift away from the places they snap to.
        onLayout={({ nativeEvent }) => setWidth(PixelRatio.roundToNearestPixel(nativeEvent.layout.width))}
      >
        {width > 0 && (
          <SidePages
            count={count}
            page={page}
            onTurned={turnTo}
            width={width}
            renderPage={at => <Days first={firstOf(at)} unit={unit} {...days} />}
          />
        )}
      </View>
    </View>
  );
}

const Days = memo(function Days({
  first,
  unit,
  lookOf,
  onPress,
  min = '',
  max = '9999',
}: DaysProps & { first: string; unit: 'month' | 'week' }) {
  const today = formatDate(dayjs(), 'YYYY-MM-DD');
  return (unit === 'month' ? monthWeeks(first.slice(0, 7)) : [daysOfWeek(first)]).map((week, index) => (
    <View key={index} style={styles.week}>
      {week.map((day, weekday) => {
        if (!day) return <View key={weekday} style={styles.day} />;
        const { chosen, style, textStyle, sign, note } = lookOf(day);
        const outside = day < min || day > max;
        return (
          <TouchableOpacity
            key={weekday}
            style={[styles.day, style, outside && styles.outside]}
            disabled={outside}
            onPress={() => onPress(day)}
            role="button"
            aria-selected={chosen}
            aria-label={formatDate(day, 'D MMMM YYYY') + (note ? `, ${note}` : '')}
          >
            <Text style={[styles.number, day === today && styles.today, textStyle]}>
              {Number(day.slice(-2))}
            </Text>
            {sign}
          </TouchableOpacity>
        );
      })}
    </View>
  ));
});

/** How high a day is. */
export const DAY = scaleSize(40);
const gap = scaleSize(2);

const styles = StyleSheet.create({
  header: { alignItems: 'center', flexDirection: 'row' },
  title: {
    alignItems: 'center',
    columnGap: scaleSize(10),
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
  },
  month: font(16, 'bold', AppColors.blackMVA),
  week: { flexDirection: 'row', marginBottom: gap },
  weekday: {
    ...font(12, 'medium', AppColors.greyMVA),
    flex: 1,
    paddingVertical: scaleSize(4),
    textAlign: 'center',
  },
  // Six weeks, so that nothing below moves from month to month.
  months: { height: 6 * (DAY + gap), overflow: 'hidden' },
  weeks: { height: DAY + gap, overflow: 'hidden' },
  day: { alignItems: 'center', flex: 1, height: DAY, justifyContent: 'center' },
  outside: { opacity: 0.3 },
  number: font(14, 'regular', AppColors.blackMVA),
  today: { ...AppFonts.bold, color: AppColors.secondary2 },
});
