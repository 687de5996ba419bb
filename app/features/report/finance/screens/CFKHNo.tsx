/*
 * Shows the customers' debts up to one day; choosing another day in the period field leads to
 * another request, whose reply fills the debt columns.
 */
import { useFetch } from '@/components/hooks/useFetch';

import { debtColumns } from '../cash';
import { MoneyReport } from '../MoneyReport';
import { useUntilDay } from '../periods';
import { getKHNoData } from '../requests';
import { texts } from '../texts';

/** What customers owe. */
export default function CFKHNo() {
  const [day, period] = useUntilDay();
  const report = useFetch(getKHNoData(day));
  return (
    <MoneyReport title={texts.cashFollowCongNo} report={report} columns={debtColumns}>
      {period}
    </MoneyReport>
  );
}
