import { cellGrid } from '@/components/tables/cellGrid';
import { formatDate } from '@/utils/dates';

/** Reads each day once: a month of many units has thousands of cells. */
function dayReader() {
  const known = new Map<string, string>();
  return ({ ngay }: { ngay: string }) => {
    const day = known.get(ngay) ?? formatDate(ngay || null, 'YYYY-MM-DD');
    known.set(ngay, day);
    return day;
  };
}

/** Cells by whose they are and by day; one without a readable day belongs to none. */
export function byDay<Cell extends { ngay: string }>(
  cells: readonly Cell[],
  rowOf: (cell: Cell) => string | number,
) {
  const dayOf = dayReader();
  const { columns, ...grid } = cellGrid(cells, rowOf, dayOf);
  return { ...grid, days: columns.map(dayOf).filter(Boolean).sort() };
}
