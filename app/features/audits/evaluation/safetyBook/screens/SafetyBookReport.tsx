import { useState } from 'react';

import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { useUnits } from '@/features/quality/qaLeader/lookups';
import type { CheckedUnit } from '@/features/quality/qaLeader/types';
import { useAppSelector } from '@/store/hooks';

import { renderCheck } from '../checkRecord';
import { onGetListReport } from '../requests';
import { SafetyBookSlice } from '../slice';

/** The checks of a month, of a branch or of all. */
export default function SafetyBookReport() {
  const [month, setMonth] = useDay();
  const { units, read } = useUnits();
  const [branch, setBranch] = useState<CheckedUnit>();
  const held = useAppSelector(state => state.SafetyBookReducer.report);
  return (
    <PagedListScreen
      slice={SafetyBookSlice}
      title="Báo cáo"
      filters={
        <>
          <PeriodField required kind="month" label="Tháng" value={month} onChange={setMonth} />
          <ChoiceField
            label="Chi nhánh"
            placeholder="Tất cả"
            items={units}
            read={read}
            value={branch}
            idOf={({ donViID_Cha }) => donViID_Cha}
            textOf={({ tenDonVi }) => tenDonVi}
            onChange={setBranch}
            onClear={() => setBranch(undefined)}
          />
        </>
      }
      query={{ donViID_Cha: branch?.donViID_Cha, monthYear: month.format('YYYY-MM') }}
      held={held}
      ask={onGetListReport}
      idOf={({ id_KiemTra }) => id_KiemTra}
      renderItem={renderCheck}
    />
  );
}
