import { buttonsOf, sentBy } from '../../../../tests/buttonsOf';
import { pxdDecisions } from './decisions';
import { completeFilter } from './filter';
import type { OpenPXD } from './types';

const bill = (trangThai: number, stt_PheDuyet: string) =>
  ({ id_PhieuXuat: 4, trangThai, stt_PheDuyet }) as OpenPXD;

test.each([
  ['0', 'tpXacNhan'],
  ['1', 'kttXacNhan'],
  ['2', 'gdcnXacNhan'],
  ['3', 'vpctXacNhan'],
  ['4', 'ptgdXacNhan'],
])('after level %j "%s" is sent', (stt, action) => {
  const open = bill(1, stt);
  expect(sentBy(pxdDecisions, open)).toEqual([
    [open, 'huyDuyet'],
    [open, action],
  ]);
});

test.each(['5', '', 'x'])('after level %j nothing can be sent', stt =>
  expect(sentBy(pxdDecisions, bill(2, stt))).toEqual([undefined, undefined]),
);

test.each([
  [-1, ''],
  [0, ''],
  [1, 'Huỷ duyệt, Phê duyệt'],
  [3, '(Huỷ duyệt), (Phê duyệt)'],
  [4, 'Huỷ duyệt, Phê duyệt'],
  [5, '(Huỷ duyệt), (Phê duyệt)'],
])('a bill in state %i offers "%s"', (state, offered) =>
  expect(buttonsOf(pxdDecisions, bill(state, '1'))).toBe(offered),
);

test.each<[unknown, number, number, string]>([
  [{}, -1, 0, '00'],
  ['x', -1, 0, '00'],
  [{ trangThai: { id: 2, name: 'GĐCN' }, chiNhanh: null }, 2, 0, '00'],
  [{ trangThai: 2, loaiPXD: { id: 3, name: 'Thiết bị' }, chiNhanh: { maCN: '01' } }, -1, 3, '00'],
  [{ chiNhanh: { maCN: '01', tenCN: 'Bình Minh' } }, -1, 0, '01'],
])('a filter kept as %j', (held, level, type, branch) => {
  const { trangThai, loaiPXD, chiNhanh } = completeFilter(held as object);
  expect([trangThai.id, loaiPXD.id, chiNhanh.maCN]).toEqual([level, type, branch]);
});
