/*
 * Shows the productivity of the branches for one month, which is kept in the store and so outlives
 * the screen. The month is turned into a range of days for the request, and the reply into
 * columns. Choosing a month dispatches it to the store, and the new state brings the next request.
 */
import { useMemo } from 'react';

import { PeriodField } from '@/components/dates/PeriodField';
import { useFetch } from '@/components/hooks/useFetch';
import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { written } from '@/components/reports/periods';
import { NAME_HEIGHT, WideReport } from '@/components/reports/WideReport';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import dayjs from '@/utils/dates';

import { texts } from '../../texts';
import { monthSoFar } from '../periods';
import { productivityColumns } from '../productivity';
import { getReportLaborData } from '../requests';
import { changeReportLaborFilter } from '../slice';

/** What a working day brings in each branch, day by day. */
export default function ReportLabor() {
  // The range is worked out while rendering, so a regular tick lets a screen left open move on to
  // the next day.
  useMinuteTick();
  const held = useAppSelector(state => state.ReportLaborReducer.month);
  // An empty month becomes undefined, which dayjs reads as now; an empty string would give an
  // invalid date.
  const month = dayjs(held || undefined);
  const { from, to } = monthSoFar(month);
  const report = useFetch(getReportLaborData({ from: written(from), to: written(to) }));
  const { data } = report;
  const columns = useMemo(() => (data ? productivityColumns(data) : []), [data]);
  return (
    <WideReport
      title={texts.nangsuatLD}
      report={report}
      columns={columns}
      stay={2}
      rows={data?.chinhanh}
      rowHeight={NAME_HEIGHT}
    >
      <PeriodField
        required
        kind="month"
        label="Tháng"
        value={month}
        min={dayjs('2012-02-01')}
        max="today"
        onChange={day => dispatch(changeReportLaborFilter(day.format('YYYY-MM-DD')))}
      />
    </WideReport>
  );
}
