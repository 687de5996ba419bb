/*
 * Shows the money movements of a range of days that starts out as this month. A change of the
 * range makes a new request, and the move columns lay out its reply.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { useRange } from '@/components/reports/periods';

import { moveColumns } from '../cash';
import { MoneyReport } from '../MoneyReport';
import { firstDays } from '../periods';
import { getThuChiData } from '../requests';
import { texts } from '../texts';

/** What came in and went out. */
export default function CFThuChi() {
  const [days, period] = useRange(firstDays.thisMonth);
  const report = useFetch(getThuChiData(days));
  return (
    <MoneyReport title={texts.cashFollowThuChi} report={report} columns={moveColumns}>
      {period}
    </MoneyReport>
  );
}
