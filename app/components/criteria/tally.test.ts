import { tallyOf } from './tally';

test.each([
  ['nothing judged', [undefined, undefined], [0, 0, 0, 0]],
  ['two of three', [1, 1, 0, undefined], [3, 2, 1, 67]],
  ['halves go up', [1, 0, 0, 0, 0, 0, 0, 0], [8, 1, 7, 13]],
  ['a result that this app does not know', [1, 2], [2, 1, 0, 50]],
])('%s', (_, results, [tongKiem, dat, khong_dat, ti_le_phan_tram]) => {
  const rows = results.map(ketQua => ({ ketQua }));
  expect(tallyOf(rows)).toEqual({ tongKiem, dat, khong_dat, ti_le_phan_tram });
});
