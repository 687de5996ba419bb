import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { SectionedRows } from '@/components/lists/SectionedRows';
import { BranchField } from '@/components/select/BranchField';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import dayjs, { formatDate, sameDay } from '@/utils/dates';

import { useBranch } from '../../branch';
import { texts } from '../../texts';
import { PackingListCard } from '../PackingListCard';
import { getListPackingListXuat } from '../requests';
import { ExportProductSlice } from '../slice';
import type { ListXuatItem } from '../types';

const dayOf = ({ ngayGiaoHang }: ListXuatItem) => ngayGiaoHang;
const titleOf = (list: ListXuatItem) => formatDate(list.ngayGiaoHang, 'DD/MM/YYYY');

/** Packing lists to ship, by the day on which they are due. */
export default function PackingListXuat() {
  const { listXuat, listChiNhanh } = useAppSelector(state => state.ExportProductReducer);
  const [branch, setBranch, branchRead] = useBranch('00');
  const [day, setDay] = useDay();
  const { search, props } = useSearch('submit');
  return (
    <PagedListScreen
      slice={ExportProductSlice}
      title={texts.packingList}
      search={{ ...props, placeHolder: 'Tìm kiếm' }}
      filters={
        <>
          <BranchField items={listChiNhanh} value={branch} onChange={setBranch} onClear={() => setBranch()} />
          <PeriodField
            kind="day"
            label="Ngày giao hàng"
            placeholder="Chọn ngày"
            value={sameDay(day, dayjs()) ? undefined : day}
            onChange={setDay}
            onClear={() => setDay(dayjs())}
          />
        </>
      }
      query={branchRead ? { search, ngay: day.format('YYYY-MM-DD'), maCN: branch.maCN } : undefined}
      held={listXuat}
      ask={getListPackingListXuat}
      idOf={({ id_ListXuat }) => id_ListXuat}
      renderItem={({ item }) => (
        <PackingListCard
          list={item}
          onPress={() =>
            navigate('PackingListXuatDetail', {
              id_ListXuat: item.id_ListXuat,
              maListXuat: item.maListXuat,
              hangTreo: item.hangTreo,
              chiNhanh: branch,
            })
          }
        />
      )}
      renderList={list => <SectionedRows {...list} sectionOf={dayOf} titleOf={titleOf} />}
    />
  );
}
