/*
 * Shows the expected payments of a range of days that starts out as two months. The chosen range
 * shapes the request, and its field stands inside the report as a child.
 */
import { useFetch } from '@/components/hooks/useFetch';
import { useRange } from '@/components/reports/periods';

import { paymentColumns } from '../cash';
import { MoneyReport } from '../MoneyReport';
import { firstDays } from '../periods';
import { getDuKienChiData } from '../requests';
import { texts } from '../texts';

/** What is going to be paid. */
export default function CFDuChi() {
  const [days, period] = useRange(firstDays.twoMonths);
  const report = useFetch(getDuKienChiData(days));
  return (
    <MoneyReport title={texts.cashFollowDuChi} report={report} columns={paymentColumns}>
      {period}
    </MoneyReport>
  );
}
