/*
 * Lists exports by day, filtered by branch and search text. The branch and the text form the query
 * that `PagedListScreen` passes to the list request; the rows come back through the slice.
 * Pressing a row opens its detail with nothing but the ID, so that screen reads the export itself.
 */
import { useSearch } from '@/components/hooks/useSearch';
import { PagedListScreen } from '@/components/lists/PagedListScreen';
import { BranchField } from '@/components/select/BranchField';
import { navigate } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';

import { useBranch } from '../../branch';
import { MaHangRow } from '../../MaHangRow';
import { RowsByDay } from '../../RowsByDay';
import { texts } from '../../texts';
import { countOf, isHanging } from '../exported';
import { getListHistoryExport } from '../requests';
import { HistoryExportSlice } from '../slice';
import type { XuatKhoTPItem } from '../types';

const idOf = ({ id_XuatKho }: XuatKhoTPItem) => id_XuatKho;
const dayOf = ({ ngayXuat }: XuatKhoTPItem) => ngayXuat;

/**
 * An export of 12 cartons with 300 pieces shows 12; hanging goods have no carton count, so 300
 * pieces show 300.
 */
const renderExport = ({ item }: { item: XuatKhoTPItem }) => (
  <MaHangRow
    title={item.po_No}
    maHang={item.maHang}
    note={item.ten_LoaiXuatKho}
    soLuong={countOf(item)}
    hangTreo={isHanging(item)}
    onPress={() => navigate('HistoryExportDetail', { id_XuatKho: idOf(item) })}
  />
);

/** Goods that have left the warehouse of a branch, day by day. */
export default function HistoryExport() {
  const { listHistoryExport, listChiNhanh } = useAppSelector(state => state.HistoryExportReducer);
  // There is no query until `branchRead` is set, so the list isn't asked for with a branch that is
  // still unknown.
  const [branch, setBranch, branchRead] = useBranch();
  const { search, props } = useSearch('submit');
  return (
    <PagedListScreen
      slice={HistoryExportSlice}
      title={texts.historyExport}
      search={{ ...props, placeHolder: 'Tìm kiếm' }}
      filters={
        <BranchField items={listChiNhanh} value={branch} onChange={setBranch} onClear={() => setBranch()} />
      }
      query={branchRead ? { maCN: branch.maCN, search } : undefined}
      held={listHistoryExport}
      ask={getListHistoryExport}
      idOf={idOf}
      renderItem={renderExport}
      renderList={list => <RowsByDay {...list} dayOf={dayOf} countOf={countOf} />}
    />
  );
}
