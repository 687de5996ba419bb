/*
 * Asks for twelve months of one person's entries at once, narrows the reply to what is shown in
 * that period and deals it out to one section per month, each drawn as a single `DayGrid`. The
 * same narrowed entries make up the page of the whole year, which is built when the header button
 * is pressed and shown in a slide-up layer. Months, entries and sections are memoized one upon the
 * other, so a change of an early one renews those after it.
 */
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { useReply } from '@/components/hooks/useReply';
import { Icon } from '@/components/icons/Icon';
import { SlideUpModal } from '@/components/layers/SlideUpModal';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { WebPage } from '@/platform/webPage';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, commonStyles, scaleSize } from '@/theme';
import dayjs, { type Day } from '@/utils/dates';

import { loadUserCalendar } from '../actions';
import { DayGrid } from '../DayGrid';
import { daysFrom } from '../days';
import { newEntryOn, openEntry } from '../openEntry';
import { monthLabel, personalPage } from '../personalPage';
import type { CalendarEntry } from '../types';
import { shownIn } from '../weekList';

/**
 * The only item of its section: a whole month is one row of the list.
 */
interface Month {
  first: Day;
  entries: CalendarEntry[];
}

/**
 * One constant, since a new `[]` on each render would make the memoized entries and sections be
 * worked out anew every time until a reply is there.
 */
const none: CalendarEntry[] = [];
const FORMAT = 'DD/MM/YYYY';

/** The present month and the eleven after it. */
const monthsFrom = (first: Day) => Array.from({ length: 12 }, (_, place) => first.add(place, 'month'));

/** Twelve months of one person's calendar. */
export default function CalendarPersonal() {
  const { userID, hoTen } = useParams<'CalendarPersonal'>();
  const { holidays, holidays_exclude } = useAppSelector(state => state.CalendarReducer);
  // HTML of the year's page; undefined means that the layer is closed.
  const [page, setPage] = useState<string>();

  // A text, because texts compare by value: the memo below holds until the month changes, while a
  // new day object on each render would renew it every time.
  const start = dayjs().format('YYYY-MM');
  const months = useMemo(() => monthsFrom(dayjs(`${start}-01`)), [start]);
  const { reply = none, reload } = useReply<CalendarEntry[]>(answer => {
    // `month()` counts from 0, hence the `+ 1`. With a start of "2026-12" the request goes out for
    // 12, 2026 to 11, 2027.
    const [first, last] = [months[0], months[11]];
    return loadUserCalendar(
      userID,
      ...([first.month() + 1, first.year(), last.month() + 1, last.year()] as const),
      null,
      answer,
    );
  });
  const entries = useMemo(() => {
    // The last month counts to its end: from "2026-12" the period is 01/12/2026 to 30/11/2027.
    const period = { from: months[0].format(FORMAT), to: months[11].endOf('month').format(FORMAT) };
    return reply.flatMap(entry => shownIn(period, entry));
  }, [reply, months]);
  const sections = useMemo(
    () =>
      months.map(first => {
        // The shown start decides on the month, and `ngay` only where there is none. Comparing by
        // 'month' takes the year into account too.
        const isIn = ({ thoiGianBatDau_HienThi: shown, ngay }: CalendarEntry) =>
          dayjs(shown ?? ngay).isSame(first, 'month');
        // A month without entries still gets its item, so its empty grid is drawn.
        const month: Month = { first, entries: entries.filter(isIn) };
        return { key: first.format(FORMAT), title: monthLabel(first).toUpperCase(), data: [month] };
      }),
    [months, entries],
  );
  // Stays the same function until the holidays change, so other renders don't hand the list a new
  // one.
  const renderMonth = useCallback(
    ({ item: { first, entries: held } }: { item: Month }) => (
      <DayGrid
        days={daysFrom(first, first.daysInMonth())}
        entries={held}
        userID={undefined}
        holidays={holidays}
        excluded={holidays_exclude}
        showsAllTimes
        onEntry={entry => openEntry(entry)}
        onDay={newEntryOn}
      />
    ),
    [holidays, holidays_exclude],
  );
  const close = () => setPage(undefined);

  return (
    <FeatureScreen
      title={hoTen}
      right={
        <ButtonAction
          iconName="grid-outline"
          label="Xem cả năm"
          onPress={() => setPage(personalPage(months, entries))}
        />
      }
    >
      <GestureHandlerRootView style={commonStyles.flex}>
        <AppSectionList
          data={sections}
          renderItem={renderMonth}
          keyExtractor={({ first }) => first.format(FORMAT)}
          titleSectionStyle={AppTexts.strong}
          onRefresh={reload}
          sectionListProps={{ initialNumToRender: 2, windowSize: 5 }}
        />
      </GestureHandlerRootView>
      <SlideUpModal
        modalVisible={page !== undefined}
        title={hoTen}
        onExitModal={close}
        renderHeaderComponent={() => (
          <TouchableOpacity style={styles.close} onPress={close} role="button" aria-label="Đóng">
            <Icon name="close" size={30} color={AppColors.black} />
          </TouchableOpacity>
        )}
        childComponent={page !== undefined && <WebPage html={page} />}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ close: { alignSelf: 'flex-end', padding: scaleSize(7) } });
