/*
 * Runs the title search over the 100 sample titles and compares only the number of hits.
 */
import { reportTitles } from './examples';
import { findTitles } from './findTitles';

// '1' also matches inside numbers: 1, 10 to 19, 21 to 91 by tens, and 100 make 20. 'báo 1 2' finds
// 12 and 21.
test('finds a title by all of its words, with or without accents', () => {
  const cases: [string, number][] = [
    ['1', 20],
    ['BÁO', 100],
    ['bao  100', 1],
    ['báo 1 2', 2],
    ['lương', 0],
    ['(*', 100],
    ['   ', 0],
  ];
  // The search stands in both arrays so that a failure names its case.
  for (const [search, count] of cases)
    expect([search, findTitles(reportTitles, search).length]).toEqual([search, count]);
});
