/*
 * Checks what `addsRest` sends again after rolls 1 and 2 went out without an answer: only a roll
 * added since, and nothing if one was removed or changed.
 */
import { addsRest } from './addsRest';

const roll = (id: number, soLuong_Xuat = 50) => ({ id, soLuong_Xuat });
const sent = (rolls: object[]) => ({ id_PhieuXuatKho: 7, rolls });

test.each([
  ['another one was chosen since', [roll(1), roll(2), roll(3)], [roll(3)]],
  ['one was taken out', [roll(1), roll(3)], undefined],
  ['a quantity was corrected', [roll(1), roll(2, 20), roll(3)], undefined],
])('rolls sent without an answer, and %s', (_, rolls, rest) => {
  const change = addsRest('rolls')(undefined, sent(rolls), sent([roll(1), roll(2)]));
  expect(change?.data).toEqual(rest && sent(rest));
});
