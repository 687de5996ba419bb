/*
 * Shows a table of kitchen ratings for a range of days. `useRange` gives both the chosen days and
 * the element for choosing them; the days go into the request, and the element is placed inside
 * the report.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { useRange } from '@/components/reports/periods';
import { TableReport } from '@/components/reports/TableReport';
import type { Column } from '@/components/tables/DataTable';
import dayjs from '@/utils/dates';

import { texts } from '../../texts';
import { getMealReportData, type KitchenRating } from '../requests';

/**
 * The widths add up to 100.
 */
const columns: Column<KitchenRating>[] = [
  { title: 'BẾP ĂN', width: 34, text: ({ tenBepAn }) => tenBepAn },
  { title: 'ĐIỂM TB', width: 20, align: 'center', text: ({ diemTB }) => diemTB },
  { title: 'XẾP HẠNG', width: 23, align: 'center', text: ({ stt }) => stt },
  { title: 'ĐÁNH GIÁ', width: 23, align: 'center', text: ({ danhGia }) => danhGia },
];

/**
 * From the first of the month until now. As a function it works out the dates when called, not
 * when the module is loaded.
 */
const thisMonth = () => ({ from: dayjs().startOf('month'), to: dayjs() });

/** Which kitchens the staff like best. */
export default function MealReport() {
  const [days, period] = useRange(thisMonth);
  const report = useFetch(getMealReportData(days));
  return (
    <TableReport title={texts.meal} report={report} rows={report.data} columns={columns}>
      {period}
    </TableReport>
  );
}
