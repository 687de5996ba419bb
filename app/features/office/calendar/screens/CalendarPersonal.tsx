/*
 * Shows one person's calendar over twelve months, with a grid for each month. The whole range is
 * loaded at once through the `loadUserCalendar` action, and each month's row gets the full list,
 * from which it takes its own part when it renders. The button at the top does the same for all
 * twelve months and turns the result into an HTML page, shown in a modal. `page` holds that HTML
 * and also decides whether the modal is open.
 */
import { useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { IconButton } from '@/components/buttons/IconButton';
import { useFetch } from '@/components/hooks/useFetch';
import { useToday } from '@/components/hooks/useToday';
import { SlideUpModal } from '@/components/layers/SlideUpModal';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { WebPage } from '@/platform/webPage';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import dayjs, { type Day } from '@/utils/dates';

import { loadUserCalendar } from '../actions';
import { DayGrid } from '../DayGrid';
import { daysFrom } from '../days';
import { newEntryOn, openEntry } from '../openEntry';
import { monthLabel, personalPage } from '../personalPage';
import type { CalendarEntry } from '../types';
import { shownIn } from '../weekList';

interface Month {
  first: Day;
  /** Entries of all months. */
  entries: CalendarEntry[];
}

/**
 * The periods of the calendar are texts in this form, and `dayOf` parses the same one, so it can't
 * be changed here alone.
 */
const FORMAT = 'DD/MM/YYYY';

/** The present month and the eleven after it. */
const monthsFrom = (first: Day) => Array.from({ length: 12 }, (_, index) => first.add(index, 'month'));

/**
 * Both arguments are first days of months, and the last month is included to its end. The same day
 * twice gives one month: 01/02/2025 becomes 01/02/2025 to 28/02/2025. An entry may yield several
 * items or none, hence `flatMap`.
 */
const shownFrom = (first: Day, last: Day, entries: CalendarEntry[]) => {
  const period = { from: first.format(FORMAT), to: last.endOf('month').format(FORMAT) };
  return entries.flatMap(entry => shownIn(period, entry));
};

/** Daily work makes thousands of pieces in a year: those of a month are made when it comes into view. */
function MonthGrid({ first, entries }: Month) {
  const today = useToday();
  const { holidays, holidays_exclude } = useAppSelector(state => state.CalendarReducer);
  // This holds between renders because `first` comes from the memoized `months`, and is the same
  // object each time.
  const shown = useMemo(() => shownFrom(first, first, entries), [first, entries]);
  return (
    <DayGrid
      days={daysFrom(first, first.daysInMonth())}
      entries={shown}
      userID={undefined}
      today={today}
      holidays={holidays}
      excluded={holidays_exclude}
      showsAllTimes
      onEntry={entry => openEntry(entry)}
      onDay={newEntryOn}
    />
  );
}

/**
 * Goes through a component, as the hooks that a month needs can't be called in a plain render
 * function.
 */
const renderMonth = ({ item }: { item: Month }) => <MonthGrid {...item} />;

/** Twelve months of one person's calendar. */
export default function CalendarPersonal() {
  const { userID, hoTen } = useParams<'CalendarPersonal'>();
  const [page, setPage] = useState<string>();

  const today = useToday();
  // Without the day, this text changes only when a new month begins, so the months aren't rebuilt
  // each midnight.
  const start = today.format('YYYY-MM');
  const months = useMemo(() => monthsFrom(dayjs(`${start}-01`)), [start]);
  const { data, state, reload } = useFetch<CalendarEntry[]>(answer => {
    // dayjs counts months from 0, so 1 is added for the request. In May 2025 it asks for 5, 2025
    // to 4, 2026.
    const [first, last] = [months[0], months[11]];
    return loadUserCalendar(
      userID,
      ...([first.month() + 1, first.year(), last.month() + 1, last.year()] as const),
      null,
      answer,
    );
  });
  // Each section has a single row, the whole month, so the list can put off the work for months
  // out of view. Before the data arrives there are no sections at all.
  const sections = useMemo(
    () =>
      // Empty months would say that nothing is planned.
      data &&
      months.map(first => ({
        key: first.format(FORMAT),
        title: monthLabel(first).toUpperCase(),
        data: [{ first, entries: data }],
      })),
    [months, data],
  );
  // Dropping the HTML is what closes the modal; the next tap on the button builds it anew from the
  // present data.
  const close = () => setPage(undefined);

  return (
    <FeatureScreen
      title={hoTen}
      right={
        data && (
          <ButtonAction
            iconName="grid-outline"
            label="Xem cả năm"
            onPress={() => setPage(personalPage(months, shownFrom(months[0], months[11], data)))}
          />
        )
      }
    >
      <AppSectionList
        data={sections}
        renderItem={renderMonth}
        keyExtractor={({ first }) => first.format(FORMAT)}
        titleSectionStyle={AppTexts.strong}
        dataSource={{ data, state, reload }}
        sectionListProps={{ initialNumToRender: 2, windowSize: 5 }}
      />
      <SlideUpModal
        modalVisible={page !== undefined}
        title={hoTen}
        onExitModal={close}
        renderHeaderComponent={() => (
          <IconButton
            icon="close"
            label="Đóng"
            size={26}
            color={AppColors.black}
            onPress={close}
            style={styles.close}
          />
        )}
        childComponent={page !== undefined && <WebPage html={page} />}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ close: { alignSelf: 'flex-end', padding: scaleSize(7) } });
