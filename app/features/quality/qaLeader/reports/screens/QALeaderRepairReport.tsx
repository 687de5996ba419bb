/*
 * Ties a month and a branch to one request and its table. Until the user picks a branch, their own
 * one stands in, provided that the units contain it. Pressing a row opens the errors of that team
 * and item for the same month. Without a branch there is no request, and a hint takes the place of
 * the table.
 */
import { useState } from 'react';

import { ButtonAction } from '@/components/buttons/headerButtons';
import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import { useFetch } from '@/components/hooks/useFetch';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedScroll } from '@/components/screens/FetchedScroll';
import { ChoiceField } from '@/components/select/ChoiceField';
import { navigate } from '@/navigation/NavigationService';

import { QALeaderSlice } from '../../slice';
import type { CheckedUnit } from '../../types';
import { itemColumns } from '../columns';
import { ReportTable } from '../ReportTable';
import { onGetReport_KhacPhuc_Main } from '../requests';
import { useBranches } from '../useBranches';

/** What the teams of a branch mended in a month, item by item; each leads to its errors. */
export default function QALeaderRepairReport() {
  const [month, setMonth] = useDay();
  // Holds an explicit choice only. The user's own branch is worked out on each render, so it can
  // turn up once the units are there, without an effect that copies it into the state.
  const [chosen, choose] = useState<CheckedUnit>();
  const { own, field } = useBranches();
  const unit = chosen ?? own;
  // The same text goes to the request and to the list behind a row, so both speak of one month.
  const monthYear = month.format('YYYY-MM');
  // Without a unit there is nothing to ask. The request takes the unit's `donViID`, whereas the
  // list behind a row takes its `donViID_Cha`; the two aren't interchangeable.
  const report = useFetch(unit && onGetReport_KhacPhuc_Main({ donViID: unit.donViID, monthYear }));
  // The hint is held back while the units load, since the user's own branch may still appear.
  return (
    <FeatureScreen
      slice={QALeaderSlice}
      title="Báo cáo QALeader"
      right={unit && <ButtonAction iconName="reload-outline" label="Tải lại" onPress={report.reload} />}
    >
      <PeriodField required kind="month" label="Tháng" value={month} onChange={setMonth} max="today" />
      <ChoiceField required {...field} value={unit} onChange={choose} />
      {unit ? (
        <FetchedScroll dataSource={report}>
          {({ results }) => (
            <ReportTable
              columns={itemColumns}
              rows={results}
              dataSource={report}
              onRowPress={({ phongBanId, maHang }) =>
                navigate('QALeaderRepairList_MaHang', {
                  data: { donViID: unit.donViID_Cha, phongBanId, maHang, monthYear },
                })
              }
            />
          )}
        </FetchedScroll>
      ) : (
        field.read.state !== 'loading' && <EmptyState text="Chọn chi nhánh để xem báo cáo" />
      )}
    </FeatureScreen>
  );
}
