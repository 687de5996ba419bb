/*
 * Turns the flat list of follow cells into rows and columns for a wide table. The cells are
 * indexed by check point and day; each day column then looks up its own cell through the id of the
 * row's point. Text, colours and press all go through that lookup, so a day without a cell stays
 * blank and can't be pressed.
 */
import { cellGrid } from '@/components/tables/cellGrid';
import type { WideColumn } from '@/components/tables/WideTable';
import { AppColors, inkOn } from '@/theme';
import { formatDate } from '@/utils/dates';

import type { FollowCell } from './types';

/** Background colour of a cell, by the number of missed visits. */
export const groundOf = ({ keHoach, thucHien }: Pick<FollowCell, 'keHoach' | 'thucHien'>) =>
  keHoach - thucHien > 1 ? AppColors.danger : keHoach - thucHien === 1 ? AppColors.yellow2 : undefined;

/** A row for each check point, a column for each day. */
export function followTable(cells: readonly FollowCell[] | undefined, open: (cell: FollowCell) => void) {
  const grid = cellGrid(
    cells,
    ({ id_Diem }) => id_Diem,
    ({ ngay }) => ngay,
  );
  // Sorted as strings, which is the order of time for days written like 2026-03-02.
  const days = grid.columns.map(({ ngay }) => ngay).sort();
  const columns: WideColumn<FollowCell>[] = [
    { title: 'Ngày', width: 30, bold: true, text: ({ tenDiem }) => tenDiem },
    ...days.map((day): WideColumn<FollowCell> => {
      // A row is itself a cell and only identifies the point; its own counts may belong to another
      // day.
      const cellOf = ({ id_Diem }: FollowCell) => grid.cellsAt(id_Diem, day).at(0);
      const ground = (row: FollowCell) => {
        const cell = cellOf(row);
        return cell && groundOf(cell);
      };
      return {
        title: formatDate(day, 'DD'),
        width: 14,
        align: 'center',
        text: row => {
          const cell = cellOf(row);
          return cell ? `${cell.thucHien}/${cell.keHoach}` : '';
        },
        background: ground,
        color: row => {
          const color = ground(row);
          return color && inkOn(color);
        },
        press: row => {
          const cell = cellOf(row);
          return cell && (() => open(cell));
        },
      };
    }),
  ];
  // Rows stay undefined until there are cells, which keeps "not loaded" apart from an empty month.
  return { rows: cells && grid.rows, columns };
}
