/*
 * Lists the single checks behind one row of the branch report, page by page. The branch comes from
 * the route params, the loaded rows from the slice, and `usePagedList` joins both with the request
 * for more.
 */
import { usePagedList } from '@/components/lists/usePagedList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { useAppSelector } from '@/store/hooks';
import { AppColors } from '@/theme';
import { formatDate } from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { getReportDetail } from '../requests';
import { LayoutMacSlice } from '../slice';
import type { LabelReportDetail } from '../types';

/**
 * The first column numbers the rows from 1 by their position in the list, not by anything stored.
 */
const columns: Column<LabelReportDetail>[] = [
  { title: 'STT', width: 11, text: (_, index) => index + 1, align: 'center' },
  { title: 'Người thực hiện', width: 31, text: row => phrase`${row.maNS}\n${row.hoTen}` },
  { title: 'Ngày TH', width: 22, text: row => formatDate(row.createdAt, 'HH:mm DD/MM') },
  { title: 'Tỉ lệ', width: 14, text: row => row.percentCorrect, align: 'center' },
  { title: 'Trạng thái', width: 22, text: row => row.textError, align: 'center' },
];

/** The checks of a branch. */
export default function Checks() {
  const { dataMain } = useParams<'LayoutMac_Report_Detail'>();
  const { dataDetail, requesting } = useAppSelector(state => state.LayoutMacReducer);
  // `madonvi` limits the list to the tapped branch; the page number isn't part of the query, as
  // `getReportDetail` adds it.
  const query = { lst_dv: dataMain.madonvi, from: '', to: '' };
  // `emptyText` is taken out by name, and what remains in `edges` goes to the table unchanged, so
  // the hook's other results must be props that `DataTable` accepts.
  const { data, emptyText, ...edges } = usePagedList({ ...dataDetail, requesting }, getReportDetail, query, {
    emptyText: Strings.common.emptyList,
    reloads: false,
  });
  return (
    <FeatureScreen slice={LayoutMacSlice} title="Báo cáo chi tiết" busy={false}>
      <DataTable
        columns={columns}
        rows={data}
        idOf={({ maNS, createdAt }) => `${maNS} ${createdAt}`}
        headColor={AppColors.deepAccent}
        emptyText={emptyText}
        {...edges}
      />
    </FeatureScreen>
  );
}
