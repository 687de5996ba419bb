import { useMemo } from 'react';

import { PeriodField } from '@/components/dates/PeriodField';
import { useFetch } from '@/components/hooks/useFetch';
import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { usePersistedState } from '@/components/hooks/usePersistedState';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { WideTable } from '@/components/tables/WideTable';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { AppColors } from '@/theme';
import dayjs, { type Day } from '@/utils/dates';

import { anyArea, AreaField } from '../AreaField';
import { followTable } from '../follow';
import { adminGetPatrolFollow } from '../requests';
import { patrolDay } from '../rules';
import { AdminPatrolSlice } from '../slice';

/** Month of the first recorded patrols. */
const FIRST_MONTH = dayjs('2017-02-01');

/** The visits of a month, made and planned. */
export default function Patrol() {
  // Before 07:00 on the first of a month, the round belongs to the former one.
  const [chosen, setMonth] = useTodayDefaults<Day | undefined>(() => undefined);
  useMinuteTick();
  const month = chosen ?? dayjs(patrolDay());
  const [area, chooseArea, ready] = usePersistedState('khuVuc', anyArea);
  const follow = useFetch(
    ready
      ? adminGetPatrolFollow({ month: month.month() + 1, year: month.year(), id_KhuVuc: area.id, maNS: 0 })
      : undefined,
  );
  const cells = follow.data?.result;
  const { rows, columns } = useMemo(
    () =>
      followTable(cells, cell =>
        navigate('FollowDetail', { ...cell, id_KhuVuc: area.id, tenKhuVuc: area.id ? area.tenKhuVuc : '' }),
      ),
    [cells, area],
  );
  return (
    <FeatureScreen slice={AdminPatrolSlice} title={Strings.screens.smartGuard.patrolFollow}>
      <PeriodField
        required
        kind="month"
        label="Tháng"
        value={month}
        min={FIRST_MONTH}
        max="today"
        onChange={setMonth}
      />
      <AreaField items={follow.data?.khuVuc} read={follow} value={area} onChange={chooseArea} />
      <WideTable
        // Remounts the table if the number of days changes, so that it starts at the last days of the month.
        key={columns.length}
        columns={columns}
        startAt={Math.max(1, columns.length - 5)}
        rows={rows}
        rowHeight={48}
        textSize={14}
        headColor={AppColors.section}
        dataSource={follow}
        onRefresh={follow.reload}
      />
    </FeatureScreen>
  );
}
