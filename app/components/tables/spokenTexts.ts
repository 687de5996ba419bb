import { asText } from '@/utils/common';

import type { Column } from './TableCells';

/** Puts a text on one line, without a dash or punctuation at its end: "-" stands for a missing value. */
const inOneLine = (text: unknown, separator: string) =>
  asText(text)
    .split('\n')
    .map(line => line.replace(/[\s.,:;_–—-]+$/, '').trim())
    .filter(Boolean)
    .join(separator);

interface Heading {
  title: string;
  /** Common heading of several columns. */
  group?: string;
}

/** What screen readers say for a cell that can be pressed: "Lương: 8,500,000". */
export const spokenCell = ({ group, title }: Heading, text: unknown) =>
  [
    [group, title]
      .map(heading => inOneLine(heading, ' '))
      .filter(Boolean)
      .join(' '),
    inOneLine(text, ', '),
  ]
    .filter(Boolean)
    .join(': ');

/** What screen readers say for a row that can be pressed: all its values with their columns' titles. */
export const spokenRow = <T>(columns: readonly Column<T>[], row: T, index: number) =>
  columns
    // A cell with a button of its own isn't part of the row's.
    .filter(column => inOneLine(column.text(row, index), '') && !column.pressed?.(row))
    .map(column => spokenCell(column, column.text(row, index)))
    .join(', ');
