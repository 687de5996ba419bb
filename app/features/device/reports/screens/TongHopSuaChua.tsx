/*
 * Shows for each branch how many repairs are waiting, in progress and done in a period, and the
 * total time. Both results of useDays are needed: the days go into the request, and the field to
 * change them is drawn within the report.
 */
import { useFetch } from '@/components/hooks/useFetch';
import type { Column } from '@/components/tables/DataTable';

import { count } from '../columns';
import { useDays } from '../filters';
import { getListReportTotalFix } from '../requests';
import { TableReport } from '../TableReport';
import type { BranchRepairs } from '../types';

/**
 * The widths add up to 100 (25 + 18 + 20 + 19 + 18), so a wider column needs a narrower one
 * elsewhere.
 */
const columns: Column<BranchRepairs>[] = [
  { title: 'Chi nhánh', width: 25, text: ({ tenChiNhanh }) => tenChiNhanh },
  count('Chờ XN', 18, ({ soLuong_Cho }) => soLuong_Cho),
  count('Đang sửa', 20, ({ soLuong_DangSua }) => soLuong_DangSua),
  count('Đã sửa', 19, ({ soLuong_DaSua }) => soLuong_DaSua),
  count('Thời gian', 18, ({ tongThoiGian }) => tongThoiGian),
];

/** The repairs of each branch, and how long they took. */
export default function TongHopSuaChua() {
  const [days, period] = useDays(-15, 0);
  const report = useFetch(getListReportTotalFix(days));
  return (
    <TableReport title="Báo cáo sửa chữa" report={report} rows={report.data?.result} columns={columns}>
      {period}
    </TableReport>
  );
}
