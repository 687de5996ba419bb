/*
 * Shows the account balances up to one day, which the period hook holds together with its field,
 * and passes the whole fetch result to the report.
 */
import { useFetch } from '@/components/hooks/useFetch';

import { balanceColumns } from '../cash';
import { MoneyReport } from '../MoneyReport';
import { useUntilDay } from '../periods';
import { getSoDuTienData } from '../requests';
import { texts } from '../texts';

/** What the accounts hold. */
export default function CFSoDu() {
  const [day, period] = useUntilDay();
  const report = useFetch(getSoDuTienData(day));
  return (
    <MoneyReport title={texts.cashFollowSoDu} report={report} columns={balanceColumns}>
      {period}
    </MoneyReport>
  );
}
