/*
 * Shows one of three pages at a time, chosen in the segmented header. The two tables work alike:
 * fixed cells are built when the module loads, cellGrid arranges them by a row key and a column
 * key, and the columns look cells up again by those same keys. The third page is a calendar whose
 * marks follow the chosen month.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { MarkedCalendar } from '@/components/dates/MarkedCalendar';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { cellGrid } from '@/components/tables/cellGrid';
import { type WideColumn, WideTable } from '@/components/tables/WideTable';
import { AppColors, AppTexts, scaleSize } from '@/theme';
import dayjs from '@/utils/dates';

const pages = [
  { id: 'patrol', name: 'Tuần tra' },
  { id: 'labour', name: 'Chấm công' },
  { id: 'menus', name: 'Thực đơn' },
];

export default function GalleryTables() {
  // The id decides which page is mounted. Leaving a page unmounts it, so the pressed cell or the
  // chosen day starts anew on return.
  const [page, setPage] = useState('patrol');
  return (
    <FeatureScreen title="Tables">
      <SegmentedHeader listItem={pages} value={page} onSelectedItem={setPage} />
      {page === 'patrol' && <Patrol />}
      {page === 'labour' && <Labour />}
      {page === 'menus' && <Menus />}
    </FeatureScreen>
  );
}

interface Visits {
  point: string;
  day: string;
  done: number;
  planned: number;
}

const POINTS = 400;
/**
 * May has 31 days, and the padding gives "2026-05-01" rather than "2026-05-1", the form that dayjs
 * and the slices below rely on.
 */
const days = Array.from({ length: 31 }, (_, index) => `2026-05-${String(index + 1).padStart(2, '0')}`);

/** Every seventh visit is left out, so that some cells of the table are missing. */
const visits: Visits[] = Array.from({ length: POINTS }, (_, point) =>
  days
    .map((day, index) => ({ point: `Điểm ${point + 1}`, day, done: (point * 3 + index) % 4, planned: 3 }))
    .filter((_visit, index) => (point + index) % 7 !== 3),
).flat();

/**
 * One row for each point and one column for each day. Left-out visits have no cell, so a lookup
 * can come back empty.
 */
const patrol = cellGrid(
  visits,
  ({ point }) => point,
  ({ day }) => day,
);

function visitsColour(visit: Visits | undefined) {
  // On the first day "Điểm 1" has 0 of 3 visits, is short by 3 and gets danger; on the third it
  // has 2 and gets yellow2; with 3 of 3 it has no colour. A missing visit counts as not short, so
  // it stays uncoloured too.
  const short = visit ? visit.planned - visit.done : 0;
  return short > 1 ? AppColors.danger : short === 1 ? AppColors.yellow2 : undefined;
}

/** 400 rows by 31 days, with coloured cells that can be pressed. */
function Patrol() {
  const [pressed, setPressed] = useState('');
  // Built once by the initialiser and never set again, so pressing a cell renders this component
  // without handing the table new columns. The handlers inside stay valid because setPressed does
  // not change between renders.
  const [columns] = useState((): WideColumn<Visits>[] => [
    { title: 'Ngày', width: 24, text: ({ point }) => point, bold: true },
    ...days.map((day): WideColumn<Visits> => {
      // A row is itself one of the visits, of which just the point matters here; the day comes
      // from the column. The result is undefined for a left-out visit, and the functions below
      // have to cope with that.
      const visitOf = ({ point }: Visits) => patrol.cellsAt(point, day).at(0);
      // The title is the day of the month, "03" for 2026-05-03. That day is a Sunday, day() being
      // 0, so its heading is shaded.
      return {
        title: day.slice(-2),
        width: 12,
        align: 'center',
        headColor: dayjs(day).day() === 0 ? AppColors.greyMVA : undefined,
        text: row => {
          const visit = visitOf(row);
          return visit && `${visit.done}/${visit.planned}`;
        },
        background: row => visitsColour(visitOf(row)),
        // White text goes with the danger background alone; other cells keep the default colour.
        color: row => (visitsColour(visitOf(row)) === AppColors.danger ? AppColors.white : undefined),
        press: row => {
          const visit = visitOf(row);
          // Returns the handler instead of running it, and nothing for a missing visit, so such a
          // cell has no action.
          return visit && (() => setPressed(`${visit.point}, ${visit.day}`));
        },
      };
    }),
  ]);
  return (
    <>
      <Text style={styles.pressed} testID="pressed">
        {pressed}
      </Text>
      <WideTable columns={columns} rows={patrol.rows} rowHeight={35} />
    </>
  );
}

interface Attendance {
  unit: string;
  day: string;
  kind: string;
  people: number;
}

const kinds = ['NV', 'PT', 'CN'];

/**
 * Four units by seven days by three kinds make 84 cells. "Sông Hậu" on the third day has 20 + 1 +
 * 2 = 23 people of kind PT.
 */
const attendance: Attendance[] = ['Bình Minh', 'Sông Hậu', 'Cửu Long', 'Phú Lợi'].flatMap((unit, at) =>
  days
    .slice(0, 7)
    .flatMap((day, index) =>
      kinds.map((kind, number) => ({ unit, day, kind, people: 10 * (number + 1) + at + index })),
    ),
);

/**
 * The column key joins day and kind. The lookup in labourColumns must build exactly the same
 * string, or it finds no cells.
 */
const labour = cellGrid(
  attendance,
  ({ unit }) => unit,
  ({ day, kind }) => `${day} ${kind}`,
);

const people = (cells: readonly Attendance[]) => cells.reduce((sum, cell) => sum + cell.people, 0);

/**
 * Each day gives three columns that share a group heading. A total adds one day and kind over the
 * units: NV on the first day is 10 + 11 + 12 + 13 = 46.
 */
const labourColumns: WideColumn<Attendance>[] = [
  { title: 'ĐƠN VỊ', width: 28, text: ({ unit }) => unit, bold: true, total: 'TỔNG' },
  ...labour.columns.map(({ day, kind }): WideColumn<Attendance> => ({
    title: kind,
    group: dayjs(day).format('DD/MM'),
    width: 12,
    align: 'right',
    text: ({ unit }) => people(labour.cellsAt(unit, `${day} ${kind}`)),
    total: people(attendance.filter(cell => cell.day === day && cell.kind === kind)),
  })),
];

/** Table with grouped headings, a row of totals and a legend below it. */
const Labour = () => (
  <WideTable columns={labourColumns} rows={labour.rows} headHeight={26} headColor={AppColors.section}>
    <Text style={styles.legend}>NV: nhân viên, PT: phụ trợ, CN: công nhân</Text>
  </WideTable>
);

/** Calendar of a month or a week, in which the days with a menu are marked. */
function Menus() {
  const [day, setDay] = useState('2026-05-20');
  const [folded, setFolded] = useState(false);
  const month = day.slice(0, 7);
  // The set is rebuilt when the month changes, not for each day picked within it. In a shorter
  // month the entry for the 31st matches no day and does no harm.
  const marked = useMemo(() => new Set(['04', '05', '20', '31'].map(date => `${month}-${date}`)), [month]);
  return (
    <>
      <MarkedCalendar value={day} onChange={setDay} marked={marked} dots={folded} folded={folded} />
      <Text style={styles.legend} testID="day">
        Thực đơn ngày {day}
      </Text>
      <AppButton label={folded ? 'Xem cả tháng' : 'Xem một tuần'} onPress={() => setFolded(!folded)} />
    </>
  );
}

const styles = StyleSheet.create({
  pressed: { ...AppTexts.note, padding: scaleSize(6) },
  legend: { ...AppTexts.note, padding: scaleSize(12) },
});
