import { useState } from 'react';

import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { InfoListItem } from '@/components/rows/InfoListItem';
import type { State } from '@/components/rows/StateChip';
import { ChoiceField } from '@/components/select/ChoiceField';
import { useUnits } from '@/features/quality/qaLeader/lookups';
import type { CheckedUnit } from '@/features/quality/qaLeader/types';
import { useAppSelector } from '@/store/hooks';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';
import replaceChiNhanh from '@/utils/shorteners';

import { openCheck } from '../openCheck';
import { onGetListReport } from '../requests';
import { SafetyBookSlice } from '../slice';
import type { SafetyReportRow } from '../types';

const stateOf = ({ soLoi, soKhuVuc }: SafetyReportRow): State | undefined => {
  if (soLoi === undefined) return undefined;
  return soLoi > 0
    ? { name: `${soLoi}/${soKhuVuc} không an toàn`, tone: 'refused' }
    : { name: `${soKhuVuc} khu vực an toàn`, tone: 'done' };
};

const renderRow = ({ item }: { item: SafetyReportRow }) => (
  <InfoListItem
    title={formatDate(item.ngayKiemTra, 'DD/MM/YYYY')}
    description={phrase`${replaceChiNhanh(item.tenDonVi)} - ${item.hoTen}`}
    topRight={item.tenTrangThai}
    state={stateOf(item)}
    onPress={() => openCheck(item)}
  />
);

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
          <PeriodField kind="month" label="Tháng" value={month} onChange={setMonth} />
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
      renderItem={renderRow}
    />
  );
}
