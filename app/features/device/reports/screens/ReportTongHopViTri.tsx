/*
 * Shows the machine counts of each branch and starts a drill-down: a pressed branch opens its
 * places, a place its groups, and a group its machines. The request takes no filter.
 */
import { useFetch } from '@/components/hooks/useFetch';
import type { Column } from '@/components/tables/DataTable';
import { navigate } from '@/navigation/NavigationService';

import { count, rate } from '../columns';
import { getListReportTongHopViTri } from '../requests';
import { TableReport } from '../TableReport';
import type { BranchMachines } from '../types';

const columns: Column<BranchMachines>[] = [
  { title: 'Chi nhánh', width: 36, text: ({ tenChiNhanh }) => tenChiNhanh },
  count('Tổng số', 16, ({ soLuong_ThietBi }) => soLuong_ThietBi),
  count('Đang SD', 16, ({ soLuong_DaBao }) => soLuong_DaBao),
  count('Kho', 16, ({ khoMay }) => khoMay),
  rate(16),
];

/**
 * The whole row becomes the params, so ReportListViTri receives the counts as well and passes them
 * on in turn.
 */
const open = (branch: BranchMachines) => navigate('ReportListViTri', branch);

/** How many machines each branch has. */
export default function ReportTongHopViTri() {
  const report = useFetch(getListReportTongHopViTri());
  return (
    <TableReport
      title="Báo cáo tổng hợp vị trí"
      report={report}
      rows={report.data?.result}
      columns={columns}
      onRowPress={open}
    />
  );
}
