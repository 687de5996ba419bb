/*
 * Shows the calendars of many people as a list with a section for each person and a row for each
 * week of the filter. `useWeekList` supplies the people for the searched text, the calendar state
 * supplies the filter, the holidays and the period that is loaded, and `DayGrid` draws a week.
 * Changes of the filter go through `applyFilter`, which may first have to save the followed
 * positions. From here the user also gets to an entry, a person's own calendar, the report and a
 * new to-do.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { AddButton, ButtonAction, FilterIconButton } from '@/components/buttons/headerButtons';
import { useLoad } from '@/components/hooks/useLoad';
import { useSearch } from '@/components/hooks/useSearch';
import { useToday } from '@/components/hooks/useToday';
import { Icon } from '@/components/icons/Icon';
import { ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { SearchSign } from '@/components/lists/SearchSign';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SearchHeader } from '@/components/screens/SearchHeader';
import { getLocalCalendar } from '@/features/main/home/actions';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dispatch, dispatchAndWait } from '@/store/dispatch';
import { useAppSelector, useUser } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize, screenHeight } from '@/theme';
import { isEqual_OBJECT } from '@/utils/common';
import type { Day } from '@/utils/dates';

import * as actions from '../actions';
import { CalendarFilterModal, type FilterDraft } from '../CalendarFilterModal';
import { DayGrid } from '../DayGrid';
import { canOpen, daysFrom, weekStarts, within } from '../days';
import { deleteEntry } from '../deleteEntry';
import { newEntryOn, openEntry } from '../openEntry';
import { CalendarSlice } from '../slice';
import { dayOf } from '../split';
import type { CalendarEntry, CalendarPersonGroup } from '../types';
import { useWeekList } from '../useWeekList';

/**
 * `entries` holds all of the person's entries, not just those of this week; the grid is told which
 * seven days to draw.
 */
interface Week {
  first: Day;
  entries: CalendarEntry[];
}

/**
 * Draws nothing between two weeks, so that the grids of one person join up.
 */
const noGap = () => null;

/**
 * Without an entry in the params, the detail screen opens an empty form. `listNavigation` makes
 * its way back lead to this list without a reload.
 */
const addEntry = () => navigate('CalendarDetail', { listNavigation: true });

/** The weeks of many people, one below the other. */
export default function Calendar() {
  const { filter, listed, holidays, holidays_exclude, offline, ...state } = useAppSelector(
    held => held.CalendarReducer,
  );
  const { userID } = useUser();
  const today = useToday();
  const { search, props } = useSearch('submit');
  // The list is searched for the trimmed text, while `search` keeps the text as it was submitted,
  // for the comparison in `onSearch` below.
  const sought = search.trim();
  const { people, ...list } = useWeekList(sought);
  const isListed = useMemo(() => within(listed), [listed]);
  // Checking both ends is enough, as `listed` is one unbroken period. If it ends on 11/05 and the
  // filter runs from 05/05 to 18/05, the last day isn't listed, so a person without entries isn't
  // said to have none.
  const knowsAll = [filter.from, filter.to].every(day => isListed(dayOf(day)));
  /** Text for days that aren't loaded: empty while the list is loading. */
  const unknown = offline ? 'Chưa tải được lịch' : '';
  const [filtering, setFiltering] = useState(false);
  /** Filter whose positions couldn't be saved: after the error message, the filter opens again with it. */
  const [unstored, setUnstored] = useState<FilterDraft>();
  const [creating, setCreating] = useState(false);

  // Runs once, when the screen mounts. The saga for the units makes no request if the state
  // already holds some.
  useEffect(() => {
    dispatch(getLocalCalendar());
    // Loads the units in advance, for entries made without a network.
    dispatch(actions.loadListDonViCha());
  }, []);

  // What these load is read from the calendar state, not from here. The objects serve to reload
  // the holidays and to tell the filter how its loads stand.
  const read = {
    units: useLoad(actions.getDonViPhongBanNghiepVu(), { reloads: false }),
    positions: useLoad(actions.loadListChucVuPhongBan(), { reloads: false }),
    holidays: useLoad(actions.getListHolidays(), { reloads: false }),
  };

  // People without entries get their weeks as well, so that a day can still be tapped to add
  // something. If the filter spans two weeks, 30 people make 60 rows. The weeks of a person share
  // one array, so nothing is copied.
  const sections = useMemo(() => {
    const weeks = weekStarts(filter);
    return people.map(person => ({
      key: String(person.userID),
      person,
      data: weeks.map((first): Week => ({ first, entries: person.calendars })),
    }));
  }, [people, filter]);

  // The function stays the same until one of the listed values changes, which spares the list
  // needless work. A value used in the grid but left out of that list would go on showing its old
  // state. Tapping an entry that `canOpen` refuses does nothing.
  const renderWeek = useCallback(
    ({ item: { first, entries } }: { item: Week }) => (
      <DayGrid
        days={daysFrom(first, 7)}
        entries={entries}
        userID={userID}
        today={today}
        holidays={holidays}
        excluded={holidays_exclude}
        emptyText={day => (isListed(day) ? 'Chưa có lịch làm việc' : unknown)}
        onEntry={entry => canOpen(entry, userID) && openEntry(entry, true)}
        onDay={newEntryOn}
        onDelete={deleteEntry}
      />
    ),
    [userID, today, holidays, holidays_exclude, isListed, unknown],
  );

  const applyFilter = async (chosen: FilterDraft) => {
    // The positions aren't part of the filter in the state: they are split off and saved by an
    // action of their own. That step is skipped if the draft has none or they equal the stored
    // ones, and the filter is then applied at once.
    const { positions, ...next } = chosen;
    // Saves the followed positions first, as the list depends on them.
    const isStored =
      !positions ||
      isEqual_OBJECT(positions, state.listPositions) ||
      (await dispatchAndWait(actions.updateListChucVuPhongBanTheoDoi(positions)));
    // After a failed save, the filter in force stays as it was. The whole draft is kept, positions
    // included, so that the user can try again without choosing everything anew.
    if (isStored) dispatch(actions.changeFilterV2(next));
    else setUnstored(chosen);
  };

  // Submitting the same text again leaves `search` unchanged, which would load nothing, so
  // `onSearch` reloads the list itself in that case. The filter button is marked for `self`,
  // `donvi` and `showBlankOnly`; a different period alone doesn't mark it.
  const header = (
    <SearchHeader
      title={Strings.screens.welcome.functions.calendar}
      navLeft={
        <>
          <FilterIconButton
            iconSize={22}
            filtered={filter.self || filter.donvi !== null || filter.showBlankOnly}
            onPress={() => setFiltering(true)}
            style={styles.button}
          />
          <ButtonAction
            iconName="bar-chart-outline"
            iconSize={20}
            label={Strings.screens.calendar.report}
            onPress={() => navigate('CalendarReport')}
          />
        </>
      }
      navRight={
        <>
          <AddButton onPress={addEntry} />
          <ButtonAction
            iconName="chevron-down"
            iconSize={18}
            label="Thêm lịch hoặc giao việc"
            onPress={() => setCreating(true)}
          />
        </>
      }
      placeHolder="Tên nhân viên, tên công việc..."
      keepsSearch
      {...props}
      onSearch={text => (text === search ? list.dataSource.reload() : props.onSearch(text))}
    />
  );
  // The screen counts as busy only while there is nobody to show, so a later load leaves the
  // present list in view. The filter waits for `errorMessage` to be cleared before it opens again
  // with an unsaved draft.
  return (
    <FeatureScreen slice={CalendarSlice} header={header} busy={state.requesting && !people.length}>
      {offline && (
        <Text style={styles.notice} role="status">
          <Icon name="cloud-offline-outline" size={scaleSize(14)} /> Không có mạng. Đang xem lịch lưu trên
          điện thoại.
        </Text>
      )}
      <SearchSign search={sought} />
      <AppSectionList<Week, { person: CalendarPersonGroup }>
        {...list}
        onRefresh={() => {
          list.dataSource.reload();
          // The holidays come from a request of their own, which reloading the list doesn't
          // repeat.
          read.holidays.reload();
        }}
        data={sections}
        renderItem={renderWeek}
        keyExtractor={({ first }) => first.format('DD-MM-YYYY')}
        sectionHeader={({ section }) => (
          <PersonHeader
            person={section.person}
            emptyText={knowsAll ? 'Không có lịch trong khoảng thời gian này' : unknown}
          />
        )}
        renderItemSeparator={noGap}
        scrollEventThrottle={2 * screenHeight}
        sectionListProps={{ initialNumToRender: 4, windowSize: 5 }}
      />
      <CalendarFilterModal
        visible={filtering || (unstored !== undefined && !state.errorMessage)}
        filter={unstored ?? filter}
        units={state.lstDV}
        positions={state.listPositions}
        read={read}
        onApply={next => void applyFilter(next)}
        onClose={() => {
          // Both states must be reset, since either can keep the filter open. `applyFilter`
          // doesn't clear `unstored`, so without this an old draft would hide the filter in force
          // the next time.
          setFiltering(false);
          setUnstored(undefined);
        }}
      />
      <ChoiceSheet
        visible={creating}
        onClose={() => setCreating(false)}
        title="Thêm"
        entries={[
          { icon: 'calendar-outline', text: 'Lịch công tác', onPress: addEntry },
          { icon: 'list-outline', text: 'Giao việc', onPress: () => navigate('TodoDetails') },
        ]}
      />
    </FeatureScreen>
  );
}

/**
 * The heading of a section, which opens that person's calendar. The text below the name appears
 * only for someone without entries, and not while it is empty, so nothing is claimed about days
 * that are still loading.
 */
function PersonHeader({ person, emptyText }: { person: CalendarPersonGroup; emptyText: string }) {
  const { title, userID, hoTen, maNS, maNS_ID, tenChucVu } = person;
  return (
    <TouchableOpacity
      style={styles.person}
      onPress={() => navigate('CalendarPersonal', { userID, hoTen, maNS, maNS_ID, tenChucVu })}
      role="button"
      aria-label={title}
    >
      <Text style={AppTexts.strong}>{title.toUpperCase()}</Text>
      {!person.calendars.length && emptyText !== '' && <Text style={AppTexts.aside}>{emptyText}</Text>}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { marginRight: scaleSize(12) },
  notice: {
    ...AppTexts.fine,
    backgroundColor: AppColors.goldAccent,
    padding: scaleSize(8),
  },
  person: {
    backgroundColor: AppColors.lightBlue1,
    justifyContent: 'center',
    minHeight: scaleSize(44),
    paddingHorizontal: scaleSize(10),
    paddingVertical: scaleSize(6),
  },
});
