import { cellGrid } from '@/components/tables/cellGrid';
import { formatDate } from '@/utils/dates';

const dayOf = ({ ngay }: { ngay: string }) => formatDate(ngay || null, 'YYYY-MM-DD');

/** Cells by whose they are and by day; one without a readable day belongs to none. */
export function byDay<Cell extends { ngay: string }>(
  cells: readonly Cell[],
  rowOf: (cell: Cell) => string | number,
) {
  const { rows, columns, cellsAt } = cellGrid(cells, rowOf, dayOf);
  return { rows, days: columns.map(dayOf).filter(Boolean).sort(), cellsAt };
}
