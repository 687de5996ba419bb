/*
 * Shows the loans up to one day: the period hook gives the day and its field, the day shapes the
 * request, and the report draws the reply.
 */
import { useFetch } from '@/components/hooks/useFetch';

import { loanColumns } from '../cash';
import { MoneyReport } from '../MoneyReport';
import { useUntilDay } from '../periods';
import { getDuVayNHData } from '../requests';
import { texts } from '../texts';

/** What the banks lend. */
export default function CFBank() {
  const [day, period] = useUntilDay();
  const report = useFetch(getDuVayNHData(day));
  return (
    <MoneyReport title={texts.cashFollowBank} report={report} columns={loanColumns}>
      {period}
    </MoneyReport>
  );
}
