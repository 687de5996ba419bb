/*
 * Lists the repairs requested on a day, filtered by branch. Its rows and branches are kept in
 * ReportDeviceSlice, not fetched into the screen: it reads them from the store and gives
 * PagedListScreen the held list, the query and the action that asks for pages. The chosen branch
 * and day belong to the screen and form that query.
 */
import type { ListRenderItem } from 'react-native';

import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import { Icon } from '@/components/icons/Icon';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { written } from '@/components/reports/periods';
import { InfoListItem } from '@/components/rows/InfoListItem';
import { BranchField } from '@/components/select/BranchField';
import { useAppSelector } from '@/store/hooks';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';

import { useBranch } from '../filters';
import { getListYeuCauSuaChua } from '../requests';
import { ReportDeviceSlice } from '../slice';
import type { RequestedRepair } from '../types';

/**
 * Keyed by iddmTrangThai. A status without an entry gets the check mark in the success colour, so
 * a further status that isn't finished needs an entry here, or it would look done.
 */
const signs: Record<number, [name: string, color: string]> = {
  15: ['warning', AppColors.danger],
  16: ['build', AppColors.warning],
};

const renderRepair: ListRenderItem<RequestedRepair> = ({ item }) => {
  const [name, color] = signs[item.iddmTrangThai] ?? ['checkmark-circle', AppColors.success];
  const time = formatDate(item.thoiGianYeuCau, 'HH:mm DD/MM/YYYY');
  // An empty moTaLoi is filtered out before joining, so the time then stands alone instead of
  // following a blank line.
  return (
    <InfoListItem
      leftIcon={<Icon name={name} size={28} color={color} />}
      title={item.tenTaiSan}
      description={[item.moTaLoi, time].filter(Boolean).join('\n')}
      topRight={item.tenViTri}
      bottomRight={item.tenTrangThai}
    />
  );
};

/** What was reported broken on a day, and how far its repair is. */
export default function YeuCauSuaChua() {
  const { listYeuCauSuaChua, listChiNhanh } = useAppSelector(state => state.ReportDeviceReducer);
  const [branch, setBranch, ready] = useBranch('0');
  const [day, setDay] = useDay();
  // Passed on only once useBranch reports ready; until then PagedListScreen gets undefined, and so
  // no query for a branch that isn't settled.
  const query = { maCN: branch.maCN, ngay: written(day) };
  return (
    <PagedListScreen
      slice={ReportDeviceSlice}
      title="Yêu cầu sửa chữa"
      filters={
        <>
          <BranchField items={listChiNhanh} value={branch} onChange={setBranch} onClear={() => setBranch()} />
          <PeriodField required kind="day" label="Ngày" value={day} onChange={setDay} />
        </>
      }
      query={ready ? query : undefined}
      held={listYeuCauSuaChua}
      ask={getListYeuCauSuaChua}
      renderItem={renderRepair}
    />
  );
}
