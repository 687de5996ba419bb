/*
 * Shows a day's production per branch next to that of the day before. The chosen day decides the
 * request, and the answer supplies the rows, the unit and the name of the earlier day.
 */
import { useMemo } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { usePeriod, written } from '@/components/reports/periods';
import { NAME_HEIGHT, WideReport } from '@/components/reports/WideReport';

import { texts } from '../../texts';
import { dailyColumns, TEXT_SIZE } from '../days';
import { getReportSXDailyData } from '../requests';
import { UnitLine } from '../UnitLine';

/** What the branches made on a day and the one before, against their plans. */
export default function ReportSXDay() {
  const [chosen, dayField] = usePeriod('day');
  const day = written(chosen);
  const report = useFetch(getReportSXDailyData(day));
  // Until an answer is there, the empty object leaves all three undefined.
  const { data, homTruoc, unit } = report.data ?? {};
  // The answer's own earlier day goes first; without it the calendar day before is used, so
  // 01/03/2024 gives 29/02/2024.
  const before = homTruoc || written(chosen.subtract(1, 'day'));
  const columns = useMemo(() => dailyColumns(before, day, data), [before, day, data]);
  return (
    <WideReport
      title={texts.doanhSoSanXuatByDay}
      report={report}
      columns={columns}
      rows={data}
      rowHeight={NAME_HEIGHT}
      textSize={TEXT_SIZE}
    >
      {dayField}
      <UnitLine unit={unit} first="USD" />
    </WideReport>
  );
}
