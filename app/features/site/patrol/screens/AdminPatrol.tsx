import { type ReactNode, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';

import { PeriodField } from '@/components/dates/PeriodField';
import { useReply } from '@/components/hooks/useReply';
import { useStoredChoice } from '@/components/hooks/useStoredChoice';
import { missing } from '@/components/reports/TableReport';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { WideTable } from '@/components/tables/WideTable';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppMetrics } from '@/theme';
import dayjs, { type Day } from '@/utils/dates';

import { adminGetPatrolProblem } from '../actions';
import { anyArea, AreaField } from '../AreaField';
import { followTable } from '../follow';
import { ProblemList } from '../ProblemList';
import { adminGetPatrolFollow } from '../requests';
import { patrolDay } from '../rules';
import { AdminPatrolSlice } from '../slice';

const tabs = [
  { id: 'Patrol', name: 'Tuần tra' },
  { id: 'Problem', name: 'Vấn đề' },
] as const;

/** Patrols were first recorded then. */
const FIRST_MONTH = dayjs('2017-02-01');

/** What the administration sees of the guards' rounds. */
export default function AdminPatrol() {
  const [tab, setTab] = useState<(typeof tabs)[number]['id']>('Patrol');
  // Before 07:00 on the first of a month, the round belongs to the former one.
  const [month, setMonth] = useState(() => dayjs(patrolDay()));
  const bar = <SegmentedHeader listItem={tabs} value={tab} onSelectedItem={setTab} style={styles.tabs} />;
  return tab === 'Patrol' ? <Patrol month={month} onMonth={setMonth} bar={bar} /> : <Problem bar={bar} />;
}

interface PatrolProps {
  month: Day;
  onMonth: (month: Day) => void;
  bar: ReactNode;
}

function Patrol({ month, onMonth, bar }: PatrolProps) {
  const [area, chooseArea, ready] = useStoredChoice('khuVuc', anyArea);
  const follow = useReply(
    ready
      ? adminGetPatrolFollow({ month: month.month() + 1, year: month.year(), id_KhuVuc: area.id, maNS: 0 })
      : undefined,
  );
  const cells = follow.reply?.result;
  const { rows, columns } = useMemo(
    () => followTable(cells, cell => navigate('FollowDetail', { ...cell, id_KhuVuc: area.id })),
    [cells, area.id],
  );
  return (
    <FeatureScreen slice={AdminPatrolSlice} title={Strings.screens.smartGuard.patrolFollow}>
      <PeriodField
        kind="month"
        label="Tháng"
        value={month}
        min={FIRST_MONTH}
        max="today"
        onChange={onMonth}
      />
      <AreaField items={follow.reply?.khuVuc} read={follow} value={area} onChange={chooseArea} />
      <WideTable
        // Each month begins at its own last days.
        key={columns.length}
        columns={columns}
        startAt={Math.max(1, columns.length - 5)}
        rows={rows}
        rowHeight={48}
        textSize={14}
        headColor={AppColors.section}
        {...missing(follow)}
      />
      {bar}
    </FeatureScreen>
  );
}

function Problem({ bar }: { bar: ReactNode }) {
  const { listProblem, listKhuVuc } = useAppSelector(state => state.AdminPatrolReducer);
  const [area, setArea] = useState(anyArea);
  return (
    <ProblemList
      slice={AdminPatrolSlice}
      held={listProblem}
      ask={adminGetPatrolProblem}
      id_KhuVuc={area.id}
      filters={<AreaField items={listKhuVuc} value={area} onChange={setArea} />}
    >
      {bar}
    </ProblemList>
  );
}

const styles = StyleSheet.create({ tabs: { height: AppMetrics.thumb, marginBottom: 0 } });
