/*
 * Shows a year's planned and completed maintenances, with a pair of columns for each branch. The
 * chosen year goes into the request, and `YearReport` arranges the reply.
 */
import { useFetch } from '@/components/hooks/useFetch';

import { useYear } from '../filters';
import { getListReportNeedMantain } from '../requests';
import type { Maintained } from '../types';
import { type YearColumn, YearReport } from '../YearReport';

const columns: YearColumn<Maintained>[] = [
  { title: 'Kế hoạch', width: 18, of: ({ soLuong_KeHoach }) => soLuong_KeHoach },
  { title: 'Đã làm', width: 18, of: ({ soLuong_HoanThanh }) => soLuong_HoanThanh },
];

/** How many maintenances were due in each month, and how many were done. */
export default function CanBaoDuong() {
  // Called without a first year, so the choice starts at the current one.
  const [year, field] = useYear();
  const report = useFetch(getListReportNeedMantain(year));
  return (
    <YearReport title="Báo cáo bảo dưỡng" report={report} columns={columns}>
      {field}
    </YearReport>
  );
}
