import { useState } from 'react';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { PeriodField } from '@/components/dates/PeriodField';
import { upToToday } from '@/components/dates/upToToday';
import { useSearch } from '@/components/hooks/useSearch';
import { useTodayDefaults } from '@/components/hooks/useTodayDefaults';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { BranchField } from '@/components/select/BranchField';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import dayjs from '@/utils/dates';

import { useBranch } from '../../branch';
import { MaHangRow } from '../../MaHangRow';
import { canImportProduct } from '../../permissions';
import { RowsByDay } from '../../RowsByDay';
import { texts } from '../../texts';
import { getListMaHang } from '../requests';
import { ListProductSlice } from '../slice';
import { LIST_STATUS_IMPORT, type NhapKhoTPItem } from '../types';
import { countOf } from '../update';

const idOf = ({ id_NhapKho }: NhapKhoTPItem) => id_NhapKho;
const dayOf = ({ ngay_NhapKho }: NhapKhoTPItem) => ngay_NhapKho;

const renderImport = ({ item }: { item: NhapKhoTPItem }) => (
  <MaHangRow
    title={item.po_No}
    maHang={item.maHang}
    note={item.ma_ViTriKho}
    soLuong={countOf(item)}
    hangTreo={item.hangTreo}
    typeName={item.ten_LoaiNhapKho}
    onPress={() => navigate('MaHangDetail', { id_NhapKho: idOf(item) })}
  />
);

/** Goods that have come into the warehouse of a branch, day by day. */
export default function ListMaHang() {
  const { listNhapKho, listChiNhanh } = useAppSelector(state => state.ListProductReducer);
  const [branch, setBranch, branchRead] = useBranch();
  const [status, setStatus] = useState(LIST_STATUS_IMPORT[0].id);
  const [period, setPeriod] = useTodayDefaults(() => ({ from: dayjs().subtract(3, 'day'), to: dayjs() }));
  const { search, props } = useSearch('type');
  const query = {
    maCN: branch.maCN,
    status,
    search,
    tuNgay: period.from.format('YYYY-MM-DD'),
    denNgay: period.to.format('YYYY-MM-DD'),
  };
  return (
    <PagedListScreen
      slice={ListProductSlice}
      title={texts.importProduct}
      search={{ ...props, placeHolder: texts.searchMaHang }}
      filters={
        <>
          <BranchField items={listChiNhanh} value={branch} onChange={setBranch} onClear={() => setBranch()} />
          <PeriodField required kind="range" label="Ngày" value={period} onChange={setPeriod} />
          <SegmentedHeader listItem={LIST_STATUS_IMPORT} value={status} onSelectedItem={setStatus} />
        </>
      }
      query={branchRead ? query : undefined}
      held={listNhapKho}
      ask={getListMaHang}
      idOf={idOf}
      renderItem={renderImport}
      renderList={list => <RowsByDay {...list} dayOf={dayOf} countOf={countOf} />}
    >
      {canImportProduct() && (
        <FloatingButton
          label={texts.importInventory}
          onPress={() => {
            setPeriod(upToToday(period));
            navigate('CreateProduct', { chiNhanh: branch });
          }}
        />
      )}
    </PagedListScreen>
  );
}
