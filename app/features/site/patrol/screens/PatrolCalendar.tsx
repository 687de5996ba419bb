/*
 * Shows the planned patrol visits as a month calendar with an agenda below it. The calendar record
 * in the store feeds both: its days with visits become the marks, and agendaFrom turns it into
 * sections starting at the selected day. Tapping a day changes just that starting point, while the
 * request follows the current patrol day and the guard. Pressing a visit opens PatrolDetail with
 * the whole point as its parameters.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { MarkedCalendar } from '@/components/dates/MarkedCalendar';
import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { AppSectionList } from '@/components/lists/AppSectionList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import { formatDate } from '@/utils/dates';

import { getPatrolCalendar } from '../actions';
import { PatrolPointCard } from '../PatrolPointCard';
import { patrolDay } from '../rules';
import { PatrolCalendarSlice } from '../slice';
import type { PatrolCalendarRecord, PatrolPointItem } from '../types';
import { useGuard } from '../useGuard';
import { useRoundRead } from '../useRoundRead';

/**
 * The same check point can be planned several times a day, so its id alone wouldn't tell the rows
 * apart; the planned moment is part of the key.
 */
const idOf = ({ id_Diem, mocTG }: PatrolPointItem) => `${id_Diem} ${mocTG}`;
const renderPoint = ({ item }: { item: PatrolPointItem }) => (
  <PatrolPointCard point={item} onPress={() => navigate('PatrolDetail', item)} />
);
const drawGap = () => <View style={styles.gap} />;

/** The chosen day, even if nothing is planned on it, and all later days with planned visits. */
const agendaFrom = (day: string, calendar: PatrolCalendarRecord) =>
  [...new Set([day, ...Object.keys(calendar)])]
    .filter(held => held === day || (held > day && calendar[held].length > 0))
    .sort()
    .map(held => ({ title: formatDate(held, 'DD/MM, dddd'), data: calendar[held] ?? [] }));

export default function PatrolCalendar() {
  const texts = Strings.screens.smartGuard;
  useMinuteTick();
  // Read anew on each render, so a screen left open moves on to the next patrol day once it
  // renders again.
  const date = patrolDay();
  // Stays undefined until the user picks a day, so that the selection follows the patrol day
  // instead of freezing the one from the first render.
  const [chosen, setDay] = useTodayDefaults<string | undefined>(() => undefined);
  const day = chosen ?? date;
  const [folded, setFolded] = useState(true);
  const { calendar } = useAppSelector(state => state.PatrolCalendarReducer);
  const reading = useRoundRead(getPatrolCalendar({ date, ...useGuard() }));
  // A key with an empty list gets no mark: if the 3rd holds two visits and the 4th holds [], just
  // the 3rd is marked.
  const marked = useMemo(
    () => new Set(Object.keys(calendar).filter(held => calendar[held].length)),
    [calendar],
  );
  // With the 3rd selected and visits on the 2nd and 5th, the sections are the 3rd (empty, shown
  // with dateEmpty) and the 5th. Days are compared and sorted as strings, which is chronological
  // because the keys are "YYYY-MM-DD".
  const agenda = useMemo(() => agendaFrom(day, calendar), [day, calendar]);
  // An empty record counts as not loaded yet. Without this check the agenda would still hold the
  // selected day, and the list would say that nothing is planned before any answer had come.
  const isKnown = Object.keys(calendar).length > 0;
  return (
    <FeatureScreen
      slice={PatrolCalendarSlice}
      title={texts.patrolCalendar}
      right={<ButtonAction iconName="refresh" iconSize={24} label="Tải lại" onPress={reading.reload} />}
    >
      <MarkedCalendar value={day} onChange={setDay} marked={marked} dots folded={folded} />
      <Text style={styles.fold} onPress={() => setFolded(!folded)} role="button">
        {folded ? texts.openCalendarMonth : texts.closeCalendarMonth}
      </Text>
      <AppSectionList
        data={isKnown ? agenda : []}
        renderItem={renderPoint}
        keyExtractor={idOf}
        renderItemSeparator={drawGap}
        sectionHeader={({ section }) => (
          <>
            <Text style={styles.day}>{section.title}</Text>
            {!section.data.length && <Text style={styles.none}>{texts.dateEmpty}</Text>}
          </>
        )}
        sectionListProps={{ contentContainerStyle: styles.list }}
        dataSource={{ data: isKnown ? calendar : undefined, ...reading }}
        saysLoading
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  fold: { ...AppTexts.link, color: AppColors.green, padding: scaleSize(12), textAlign: 'center' },
  gap: { height: scaleSize(8) },
  list: { paddingHorizontal: scaleSize(8) },
  day: {
    ...AppTexts.strong,
    backgroundColor: AppColors.white,
    paddingHorizontal: scaleSize(4),
    paddingVertical: scaleSize(8),
  },
  none: { ...AppTexts.body, padding: scaleSize(20), textAlign: 'center' },
});
