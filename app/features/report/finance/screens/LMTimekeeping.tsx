/*
 * Shows attendance by unit and day for a range that starts out since yesterday. The fetched rows
 * are turned into units and columns together, as both come from one grid.
 */
import { useMemo } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { useRange } from '@/components/reports/periods';
import { NAME_HEIGHT, WideReport } from '@/components/reports/WideReport';

import { firstDays } from '../periods';
import { getLMTimeKeepingData } from '../requests';
import { texts } from '../texts';
import { attendanceTable } from '../workforce';

/** How many people came to work. */
export default function LMTimekeeping() {
  const [days, period] = useRange(firstDays.sinceYesterday);
  const report = useFetch(getLMTimeKeepingData(days));
  const { data } = report;
  // Until data arrives an empty list stands in, which gives neither units nor columns.
  const { units, columns } = useMemo(() => attendanceTable(data ?? []), [data]);
  return (
    <WideReport
      title={texts.lbChamCong}
      report={report}
      columns={columns}
      rows={units}
      rowHeight={NAME_HEIGHT}
      headHeight={30}
    >
      {period}
    </WideReport>
  );
}
