import { asList, asText, type MaybeList } from '@/utils/common';

type Key = string | number | null | undefined;

const none: never[] = [];

/**
 * Arranges single cells, such as a figure for each branch and day, in rows and columns. `rows` and `columns`
 * have the first cell of each. Cells are found by their keys, so missing ones don't shift the others.
 */
export function cellGrid<Cell>(
  told: MaybeList<Cell>,
  rowOf: (cell: Cell) => Key,
  columnOf: (cell: Cell) => Key,
) {
  const rows = new Map<string, Map<string, Cell[]>>();
  const firsts = { rows: [] as Cell[], columns: new Map<string, Cell>() };
  for (const cell of asList(told)) {
    const [row, column] = [rowOf(cell), columnOf(cell)].map(asText);
    if (!rows.has(row)) {
      rows.set(row, new Map());
      firsts.rows.push(cell);
    }
    if (!firsts.columns.has(column)) firsts.columns.set(column, cell);
    const cells = rows.get(row)!;
    cells.set(column, [...(cells.get(column) ?? none), cell]);
  }
  return {
    rows: firsts.rows,
    columns: [...firsts.columns.values()],
    cellsAt: (row: Key, column: Key): readonly Cell[] => rows.get(asText(row))?.get(asText(column)) ?? none,
    /** All cells of a row. */
    cellsOf: (row: Key): readonly Cell[] => [...(rows.get(asText(row))?.values() ?? none)].flat(),
  };
}
