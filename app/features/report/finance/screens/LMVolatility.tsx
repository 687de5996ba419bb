/*
 * Shows the movement of workers by unit for a range that starts out as the month so far, with a
 * row of totals.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { useRange } from '@/components/reports/periods';
import { TableReport } from '@/components/reports/TableReport';

import { firstDays } from '../periods';
import { getLMVolatilityData } from '../requests';
import { texts } from '../texts';
import { movementColumns, movementTotal } from '../workforce';

/** Who came to the units and who left them. */
export default function LMVolatility() {
  const [days, period] = useRange(firstDays.monthSoFar);
  const report = useFetch(getLMVolatilityData(days));
  // While this is undefined no total is computed, so no row of zeros shows before the reply.
  const { data } = report;
  return (
    <TableReport
      title={texts.lbBienDong}
      report={report}
      columns={movementColumns}
      rows={data}
      total={data && movementTotal(data)}
    >
      {period}
    </TableReport>
  );
}
