/*
 * Shows one table of COVID cases, a row for each unit. The request takes no arguments, and until
 * its reply is there `rows` is undefined, which is left to `TableReport` to deal with.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { TableReport } from '@/components/reports/TableReport';
import type { Column } from '@/components/tables/DataTable';
import { formatNumberWithoutDecimal } from '@/utils/numbers';

import { texts } from '../../texts';
import { getListCovidFollow, type UnitCases } from '../requests';

/**
 * Makes a column of numbers. `of` picks the field, so the columns differ in title and field alone.
 */
const count = (title: string, of: (row: UnitCases) => number): Column<UnitCases> => ({
  title,
  width: 18,
  align: 'right',
  text: row => formatNumberWithoutDecimal(of(row)),
});

/**
 * The widths add up to 100: 46 and three times 18.
 */
const columns: Column<UnitCases>[] = [
  { title: 'Đơn vị', width: 46, text: ({ tenDonVi }) => tenDonVi },
  count('F0', ({ soCa_F0 }) => soCa_F0),
  count('Đã khỏi', ({ soCa_DaKhoi }) => soCa_DaKhoi),
  count('Còn lại', ({ soCa_ConLai }) => soCa_ConLai),
];

/** How many people of each unit have COVID, and how many are well again. */
export default function CovidFollow() {
  const report = useFetch(getListCovidFollow());
  return (
    <TableReport title={texts.covidFollow} report={report} rows={report.data?.result} columns={columns} />
  );
}
