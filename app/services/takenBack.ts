import type { Step } from './deed';
import type { Replacement } from './request';

/**
 * For lines that were stored without an answer: takes back the row that the back end has made of each. Rows that say
 * the same can stand for each other. Undefined where one isn't there: then nobody knows what became of it.
 */
export function takenBack<Line, Row>(
  sent: readonly Line[],
  rows: readonly Row[],
  isOf: (row: Row, line: Line) => boolean,
  stepFor: (row: Row) => Step,
): Replacement | undefined {
  const left = [...rows];
  const stored = sent.flatMap(line => {
    const place = left.findIndex(row => isOf(row, line));
    return place < 0 ? [] : left.splice(place, 1);
  });
  return stored.length === sent.length ? { takesBack: stored.map(stepFor) } : undefined;
}

/**
 * Corrected lines with all but what is typed as it was first sent: read meanwhile, they can tell of stock without what
 * is taken back.
 */
export const asBefore = <Line extends object>(
  corrected: readonly Line[],
  first: readonly Line[],
  idOf: (line: Line) => unknown,
  typed: keyof Line,
) =>
  corrected.map(line => ({
    ...line,
    ...first.find(before => idOf(before) === idOf(line)),
    [typed]: line[typed],
  }));
