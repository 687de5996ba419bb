import { coerceTo } from '@/services/response/responseAs';

import { isMended, newestFirst, openedFix } from './fix';
import { fixes, type NotifiedFix, type SuaLoiItem } from './types';

const [sample] = fixes.results;
const fixOf = (fields: Partial<SuaLoiItem>) => coerceTo(sample, fields);

test('opens the fix of the tapped row, even if a notification about another one led to the list', () => {
  const row = fixOf({ id_XuLy: 3, id_KiemTra: 5, id_KiemTra_ChiTiet: 51, id_GiaiPhap: 4, maNS: 'QEL000413' });
  const solutions: [NotifiedFix | undefined, number][] = [
    [undefined, 4],
    [{ id_GiaiPhap: 0 }, 4],
    [{ id_GiaiPhap: 7 }, 7],
    [{ id_GiaiPhap: 7, id_KiemTra_ChiTiet: 51 }, 7],
    [{ id_GiaiPhap: 7, id_KiemTra_ChiTiet: 52 }, 4],
  ];
  for (const [notified, id_GiaiPhap] of solutions) {
    const others = { id_XuLy: 9, id_KiemTra: 9, maNS: 'QEL000001' };
    expect(openedFix(row, notified && { ...others, ...notified })).toMatchObject({
      id_XuLy: 3,
      id_KiemTra: 5,
      id_KiemTra_ChiTiet: 51,
      id_GiaiPhap,
      maNS: 'QEL000413',
    });
  }
});

test('lists the newest errors first, and counts one as fixed only if the responsible person has fixed it', () => {
  const rows = [1, 3, 3, 2].map((id_KiemTra_ChiTiet, index) => fixOf({ id_KiemTra_ChiTiet, id_XuLy: index }));
  expect(newestFirst(rows).map(({ id_XuLy }) => id_XuLy)).toEqual([1, 2, 3, 0]);
  const maNS = 'QEL000413';
  expect(
    ['', maNS, 'QEL000001'].map(nguoiXuLyLoiChinh => isMended(fixOf({ maNS, nguoiXuLyLoiChinh }))),
  ).toEqual([false, true, false]);
  expect(isMended(fixOf({}))).toBe(false);
});
