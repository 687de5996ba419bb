import { type ReactNode, useMemo } from 'react';

import { Figures, type ReadReport } from '@/components/reports/TableReport';
import type { Column } from '@/components/tables/DataTable';
import { AppColors, inkOn } from '@/theme';

import type { UnitRows } from './rules';

/** A row of the table: a person, or the unit whose people come next. */
type Line<Row> = { person: Row; unit?: undefined } | { person?: undefined; unit: UnitRows<Row> };

interface PeopleColumn<Row> {
  title: string;
  width: number;
  text: (person: Row) => string | number;
  /** Text of this column in the row with the unit's name. */
  unitText?: (unit: UnitRows<Row>) => string | number;
  /** Shown in place of `text`, such as an icon. */
  element?: (person: Row) => ReactNode;
}

interface Props<Row> {
  report: ReadReport;
  units: UnitRows<Row>[];
  /** The first one has the names. Define them outside the component. */
  columns: PeopleColumn<Row>[];
  /** Contents of the last row, by column. */
  total?: ReactNode[];
  onOpen?: (person: Row) => void;
}

const GROUND = AppColors.secondary2;

/** People by unit, with their figures. */
export function PeopleTable<Row extends { hoTen: string }>({
  report,
  units,
  columns,
  total,
  onOpen,
}: Props<Row>) {
  const lines = useMemo(
    () =>
      units.flatMap((unit): Line<Row>[] => [{ unit }, ...unit.data.map((person): Line<Row> => ({ person }))]),
    [units],
  );
  const drawn = useMemo(
    () =>
      columns.map(({ title, width, text, unitText, element }, index): Column<Line<Row>> => ({
        title: title.toUpperCase(),
        width,
        align: index ? 'center' : 'left',
        text: line => {
          if (!line.unit) return text(line.person);
          return unitText ? unitText(line.unit) : index === 0 ? line.unit.title : '';
        },
        element: element && (({ person }) => person && element(person)),
        color: line => (line.person ? undefined : inkOn(GROUND)),
        pressed:
          onOpen &&
          (({ person }) => person && { label: `${person.hoTen}, ${title}`, onPress: () => onOpen(person) }),
      })),
    [columns, onOpen],
  );
  return (
    <Figures
      columns={drawn}
      rows={lines}
      total={total}
      rowColor={line => (line.person ? undefined : GROUND)}
      isBold={line => !line.person}
      dataSource={report}
      onRefresh={report.reload}
    />
  );
}
