/*
 * Shows production up to an hour mark of a chosen day. Two reads follow each other: the list of
 * marks comes first, and the mark taken from it, together with the day, makes the query for the
 * figures. The chosen view changes the columns without a new request.
 */
import { useMemo, useState } from 'react';

import { useFetch } from '@/components/hooks/useFetch';
import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { usePeriod, written } from '@/components/reports/periods';
import { NAME_HEIGHT, WideReport } from '@/components/reports/WideReport';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import dayjs from '@/utils/dates';

import { texts } from '../../texts';
import { hourlyColumns, type HourView, hourViews, markAt, TEXT_SIZE } from '../days';
import { getReportSXHourlyData, getReportSXHourlyMocGio } from '../requests';

/** What the branches had made by an hour of a day, beside the same hour of the day before. */
export default function ReportSXHour() {
  const [chosen, dayField] = usePeriod('day');
  const [view, setView] = useState<HourView>('sales');
  useMinuteTick();
  const [pressed, setPressed] = useState<number>();
  const marks = useFetch(getReportSXHourlyMocGio(), { reloads: false });
  // A pressed mark wins over the one that fits the current time, and stays when the day changes.
  // `??` rather than `||` lets a mark numbered 0 count as pressed.
  const mark = pressed ?? markAt(marks.data ?? [], dayjs().format('HH:mm'))?.soTT;
  const day = written(chosen);
  // Without a mark there is nothing to ask for yet; the report below then shows the state of the
  // marks' own request, so that its loading or failure is seen.
  const report = useFetch(
    mark === undefined ? undefined : getReportSXHourlyData({ ngay: day, mocGio: mark }),
  );
  const before = chosen.subtract(1, 'day').format('DD/MM/YY');
  const rows = report.data;
  // The two days are strings, compared by value, so a render that changes none of these inputs
  // keeps the same columns.
  const columns = useMemo(() => hourlyColumns(view, before, day, rows), [view, before, day, rows]);
  return (
    <WideReport
      title={texts.doanhSoSanXuatTheoGio}
      report={mark === undefined ? marks : report}
      columns={columns}
      rows={rows}
      rowHeight={NAME_HEIGHT}
      textSize={TEXT_SIZE}
    >
      {dayField}
      <ChoiceChips
        label="Mốc giờ"
        entries={(marks.data ?? []).map(({ soTT, tenMocGio }) => ({ id: soTT, name: tenMocGio }))}
        isChosen={id => id === mark}
        onPress={setPressed}
        inLine
      />
      <SegmentedHeader listItem={hourViews} value={view} onSelectedItem={setView} />
    </WideReport>
  );
}
