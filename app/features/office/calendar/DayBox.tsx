import { Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { SwipeRow } from '@/components/lists/SwipeRow';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';
import { type Day, sameDay } from '@/utils/dates';

import { canChange, type DayFacts, isSunday, labelOf, timeText } from './days';
import type { CalendarEntry } from './types';

export interface DayActions {
  /** A press on an entry. */
  onEntry: (entry: CalendarEntry) => void;
  /** A press on the day itself. */
  onDay: (day: Day) => void;
  /** Own entries can be pushed aside to delete them. */
  onDelete?: (entry: CalendarEntry) => void;
}

export interface DayLook extends DayFacts {
  userID: number | undefined;
  today: Day;
  /** Under the date of a working day without entries. */
  emptyText?: (day: Day) => string;
  /** Also shows the times of items that aren't calendar entries. */
  showsAllTimes?: boolean;
}

interface Props extends DayActions, DayLook {
  day: Day;
  /** Entries of this day. */
  entries: readonly CalendarEntry[];
}

/** A day with its entries, as the weeks of the calendar and the months of a person's are made of. */
export function DayBox({ day, entries, onEntry, onDay, onDelete, ...look }: Props) {
  const { userID, today, emptyText, showsAllTimes } = look;
  const sunday = isSunday(day);
  const ground = sunday ? AppColors.red : sameDay(day, today) ? AppColors.yellow : AppColors.white;
  const text = sunday && styles.onRed;
  const date = day.format('DD/MM');
  return (
    <View style={[styles.box, sunday && styles.sunday, { backgroundColor: ground }]}>
      <TouchableOpacity
        style={styles.header}
        onPress={() => onDay(day)}
        role="button"
        aria-label={`Thêm lịch ngày ${date}`}
      >
        <Text style={[styles.date, text]}>{date}</Text>
        <Text style={[styles.label, text]} numberOfLines={1}>
          {labelOf(day, look)}
        </Text>
      </TouchableOpacity>
      {entries.map((entry, index) => {
        const time = entry.idLich !== 0 || showsAllTimes ? timeText(entry) : '';
        const row = (
          <EntryRow key={index} entry={entry} time={time} ground={ground} onPress={() => onEntry(entry)} />
        );
        if (!onDelete || !entry.idLich || !canChange(entry, userID)) return row;
        return (
          <SwipeRow key={index} onSwipe={() => onDelete(entry)}>
            {row}
          </SwipeRow>
        );
      })}
      <Pressable style={styles.rest} onPress={() => onDay(day)} accessible={false} focusable={false}>
        {!entries.length && !sunday && emptyText && <Text style={styles.empty}>{emptyText(day)}</Text>}
      </Pressable>
    </View>
  );
}

interface RowProps {
  entry: CalendarEntry;
  time: string;
  /** The colour of the day. */
  ground: string;
  onPress: () => void;
}

function EntryRow({ entry, time, ground, onPress }: RowProps) {
  const { idLich, tenCongViec, note, userCreate, userThucHien, pendingSave } = entry;
  const onRed = ground === AppColors.red;
  const color = onRed && styles.onRed;
  const byOther = userCreate != null && userCreate.userID !== userThucHien?.userID;
  return (
    <TouchableOpacity
      style={[styles.entry, { backgroundColor: byOther && !onRed ? AppColors.grey1 : ground }]}
      disabled={idLich === 0}
      onPress={onPress}
      role={idLich === 0 ? undefined : 'button'}
    >
      {time !== '' && <Text style={[styles.time, color]}>{time}</Text>}
      <Text style={[styles.text, color]}>
        {pendingSave && (
          <>
            <Icon name="cloud-offline-outline" size={scaleSize(13)} color={AppColors.mangoTango} />
            <Text style={styles.waits}> Chưa gửi{'\n'}</Text>
          </>
        )}
        {tenCongViec}
        {note ? `\n${note}` : ''}
        {byOther && `\n(${userCreate.hoTen})`}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: {
    borderColor: AppColors.deepGrey,
    borderWidth: 0.5,
    flex: 1,
    minHeight: scaleSize(64),
  },
  sunday: { minHeight: scaleSize(36) },
  onRed: { color: AppColors.white },
  header: {
    alignItems: 'center',
    columnGap: scaleSize(6),
    flexDirection: 'row',
    minHeight: scaleSize(36),
    padding: scaleSize(6),
  },
  date: AppTexts.rowTitle,
  label: { ...AppTexts.fine, flex: 1, textAlign: 'right' },
  entry: {
    borderTopColor: AppColors.lineDivider,
    borderTopWidth: 0.5,
    columnGap: scaleSize(4),
    flexDirection: 'row',
    minHeight: scaleSize(40),
    padding: scaleSize(6),
  },
  time: { ...font(12, 'medium600'), minWidth: scaleSize(50) },
  text: { ...AppTexts.fine, flex: 1 },
  waits: font(11, 'italic', AppColors.mangoTango),
  rest: { flexGrow: 1, minHeight: scaleSize(8) },
  empty: { ...AppTexts.aside, padding: scaleSize(6), textAlign: 'center' },
});
