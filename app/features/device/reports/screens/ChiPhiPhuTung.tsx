/*
 * Shows a year's spare part costs by month, with three columns for each branch: repairs,
 * maintenance and their sum. The table is built by `YearReport`, which adds up the entries of a
 * month.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { sumOf } from '@/utils/numbers';

import { useYear } from '../filters';
import { getListReportSparePartsCost } from '../requests';
import type { PartCosts } from '../types';
import { type YearColumn, YearReport } from '../YearReport';

const columns: YearColumn<PartCosts>[] = [
  { title: 'Sửa chữa', width: 21, of: ({ chiPhi_SuaChua }) => chiPhi_SuaChua },
  { title: 'Bảo dưỡng', width: 21, of: ({ chiPhi_BaoDuong }) => chiPhi_BaoDuong },
  {
    title: 'Tổng',
    width: 21,
    // Calculated here from the two other figures: 300 for repairs and 200 for maintenance give
    // 500.
    of: ({ chiPhi_SuaChua, chiPhi_BaoDuong }) => sumOf([chiPhi_SuaChua, chiPhi_BaoDuong], one => one),
  },
];

/** What the spare parts of each branch cost, month by month. */
export default function ChiPhiPhuTung() {
  const [year, field] = useYear();
  const report = useFetch(getListReportSparePartsCost(year));
  return (
    <YearReport title="Báo cáo chi phí phụ tùng" report={report} columns={columns}>
      {field}
    </YearReport>
  );
}
