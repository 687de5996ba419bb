import { useMemo, useState } from 'react';

import { PeriodField } from '@/components/dates/PeriodField';
import { useDay } from '@/components/hooks/useDay';
import { useFetch } from '@/components/hooks/useFetch';
import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { TabPages } from '@/components/screens/TabPages';
import { cellGrid } from '@/components/tables/cellGrid';
import { type Column, DataTable } from '@/components/tables/DataTable';
import { type WideColumn, WideTable } from '@/components/tables/WideTable';
import { Strings } from '@/i18n';
import { AppColors } from '@/theme';
import dayjs, { sameDay } from '@/utils/dates';

import { dayShown, markColor, marks } from '../marks';
import { getBaoCaoMocGio, getBaoCaoThoiGian } from '../requests';
import type { DayCell, MarksRow } from '../types';

const tabs = [
  { key: 'marks', label: 'Mốc giờ' },
  { key: 'days', label: 'Ngày' },
] as const;
type Key = (typeof tabs)[number]['key'];

/** Report on whether all rooms were checked on time. */
export default function DryerRoomFollowReport() {
  const [tab, setTab] = useState<Key>('marks');
  return (
    <FeatureScreen title={Strings.screens.dryer.titlefollowRoom}>
      <TabPages
        tabs={tabs}
        value={tab}
        onChange={setTab}
        renderPage={key => (key === 'marks' ? <Marks /> : <Days />)}
      />
    </FeatureScreen>
  );
}

/** Checks of one day, by hour. */
function Marks() {
  // Re-renders every minute, as the colours of the checks depend on the time.
  useMinuteTick();
  const [day, setDay] = useDay();
  const report = useFetch(getBaoCaoMocGio(day.format('YYYY-MM-DD')));
  const now = dayjs();
  const columns: Column<MarksRow>[] = [
    { title: 'Chi nhánh\\Mốc', width: 42, text: ({ tenPhongSay }) => tenPhongSay },
    ...marks.map(({ hour, field }): Column<MarksRow> => ({
      title: `${hour}h`,
      width: 14.5,
      align: 'center',
      text: row => row[field],
      background: row => markColor(row[field], hour, day, now),
    })),
  ];
  return (
    <>
      <PeriodField
        required
        kind="day"
        label="Chọn thời gian"
        value={day}
        onChange={next => (sameDay(next, day) ? report.reload() : setDay(next))}
      />
      <DataTable
        columns={columns}
        rows={report.data?.items}
        idOf={({ id_PhongSay }) => id_PhongSay}
        textSize={14}
        onRefresh={report.reload}
        dataSource={report}
      />
    </>
  );
}

const FIRST = dayjs('2022-02-01');

/** Creates a column for each day that any room has data for. Rooms without data for a day get a blank cell. */
function columnsOf(items: readonly DayCell[]) {
  const grid = cellGrid(
    items,
    ({ id_PhongSay }) => id_PhongSay,
    ({ ngay }) => ngay,
  );
  const now = dayjs();
  const columns: WideColumn<DayCell>[] = [
    { title: 'Chi nhánh\\Ngày', width: 40, text: ({ tenPhongSay }) => tenPhongSay, bold: true },
    ...grid.columns
      .map(({ ngay }) => ngay)
      .sort((a, b) => a - b)
      .map((ngay): WideColumn<DayCell> => {
        const shownOf = ({ id_PhongSay }: DayCell) => {
          const cell = grid.cellsAt(id_PhongSay, ngay).at(-1);
          return cell && dayShown(cell, now);
        };
        const day = dayjs(ngay);
        return {
          title: day.format('D'),
          width: 12,
          align: 'center',
          headColor: day.isSame(now, 'day') ? AppColors.orangeMVA : undefined,
          text: room => shownOf(room)?.text,
          background: room => shownOf(room)?.color,
        };
      }),
  ];
  return { columns, rooms: [...grid.rows].sort((a, b) => a.id_PhongSay - b.id_PhongSay) };
}

/** Checks of one month, by day. */
function Days() {
  const [month, setMonth] = useDay();
  const report = useFetch(getBaoCaoThoiGian(month.year(), month.format('MM')));
  const { columns, rooms } = useMemo(() => columnsOf(report.data?.items ?? []), [report.data]);
  return (
    <>
      <PeriodField
        required
        kind="month"
        label="Tháng"
        value={month}
        onChange={setMonth}
        min={FIRST}
        max="today"
      />
      <WideTable
        // Remounts the table when its data are loaded, so that it starts at the column for today.
        key={report.data && report.requestKey}
        columns={columns}
        startAt={Math.max(1, columns.findIndex(({ headColor }) => headColor) - 1)}
        rows={rooms}
        rowHeight={44}
        textSize={14}
        dataSource={report}
      />
    </>
  );
}
