import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Day } from '@/utils/dates';

import { type DayActions, DayBox, type DayLook } from './DayBox';
import { dayRows, entriesByDay } from './days';
import type { CalendarEntry } from './types';

interface Props extends DayActions, DayLook {
  /** A week's or a month's. */
  days: Day[];
  entries: readonly CalendarEntry[];
}

/** Days two by two, Sundays alone. */
export function DayGrid({ days, entries, ...box }: Props) {
  const entriesOn = useMemo(() => entriesByDay(entries), [entries]);
  return (
    <View>
      {dayRows(days).map((row, index) => (
        <View key={index} style={styles.row}>
          {row.map((day, column) =>
            day ? (
              <DayBox key={column} day={day} entries={entriesOn(day)} {...box} />
            ) : (
              <View key={column} style={styles.blank} />
            ),
          )}
          {/* The last day of a month may have no neighbour. */}
          {row.length === 1 && row[0]?.day() !== 0 && <View style={styles.blank} />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, blank: { flex: 1 } });
