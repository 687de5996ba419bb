import { buttonsOf, sentBy } from '../../../../tests/buttonsOf';
import { gatePassDecisions } from './decisions';
import type { PhieuRaCongRecord } from './types';

const pass = (state: number | string) =>
  ({
    id_PhieuXuat_RaCong: 7,
    id_TrangThai: state,
    trangThai: 'Tên',
    ghiChu: 'x',
  }) as unknown as PhieuRaCongRecord;

test.each([
  [0, 'Hủy, Trình duyệt', 5, 1],
  [1, 'Hủy, Phê duyệt 2', 6, 2],
  ['2', 'Hủy, Phê duyệt 3', 7, 3],
  [3, 'Hủy, Phê duyệt 4', 8, 4],
])('a pass in state %s can be cancelled or moved on', (state, offered, cancelled, approved) => {
  expect(buttonsOf(gatePassDecisions, pass(state))).toBe(offered);
  const offers = gatePassDecisions.filter(({ visible }) => visible!(pass(state)));
  expect(sentBy(offers, pass(state))).toEqual([
    [pass(state), cancelled],
    [pass(state), approved],
  ]);
});

test.each([4, 5, 6, 7, 8])('state %s is final', state => {
  expect(buttonsOf(gatePassDecisions, pass(state))).toBe('');
});
