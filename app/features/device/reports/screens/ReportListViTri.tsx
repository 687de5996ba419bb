/*
 * Lists the places of one branch with their machine counts and rates. The branch arrives as route
 * params, which serve twice: as the filter of the request, and as part of the params for the group
 * screen that a pressed row opens.
 */
import { useFetch } from '@/components/hooks/useFetch';
import type { Column } from '@/components/tables/DataTable';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';

import { count, rate } from '../columns';
import { getListReportLocation } from '../requests';
import { TableReport } from '../TableReport';
import type { PlaceMachines } from '../types';

const columns: Column<PlaceMachines>[] = [
  { title: 'Tên vị trí', width: 40, text: ({ ten_ViTri }) => ten_ViTri },
  count('Tổng số', 25, ({ soLuong_ThietBi }) => soLuong_ThietBi),
  rate(35),
];

/** Where the machines of a branch stand. */
export default function ReportListViTri() {
  // Spread after the pressed place on navigation, so where both have a field, such as
  // soLuong_ThietBi when ReportTongHopViTri opened this screen, the branch's value wins.
  const branch = useParams<'ReportListViTri'>();
  const report = useFetch(getListReportLocation(branch));
  return (
    <TableReport
      title="Báo cáo vị trí"
      report={report}
      rows={report.data?.result}
      columns={columns}
      onRowPress={place => navigate('ReportListNhomThietBi', { ...place, ...branch })}
    />
  );
}
