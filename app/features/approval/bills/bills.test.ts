import { startFeatures } from '@/features';

import { billDecisions, type OpenBill } from './decisions';
import { billStatusLabel } from './states';

beforeAll(startFeatures);

const fresh = { type: 'PXTP', trangThai: 4 } as OpenBill;
const signedOnce = { ...fresh, nguoiPheDuyet1: 'A' };
const signedTwice = { ...signedOnce, trangThai: 5, nguoiPheDuyet2: 'B' };
const cancelled = { ...fresh, trangThai: 3, nguoiHuy: 'A' };

test.each<[what: string, bill: OpenBill, permission: number[], offered: string]>([
  ['a right to see only', fresh, [5051, 5052], ''],
  ['a right for the other kind', fresh, [5032, 5034], ''],
  ['the first signature', fresh, [5053], 'HỦY DUYỆT, TP DUYỆT'],
  ['the second one, too early', fresh, [5054], 'HỦY DUYỆT, (GĐ DUYỆT)'],
  ['the second one, in turn', signedOnce, [5053, 5054], 'HỦY DUYỆT, (TP DUYỆT), GĐ DUYỆT'],
  ['both given', signedTwice, [5053, 5054], 'HỦY DUYỆT, (TP DUYỆT), (GĐ DUYỆT)'],
  ['a cancelled bill', cancelled, [5054], '(HỦY DUYỆT), GĐ DUYỆT'],
  ['supplies, first', { ...fresh, type: 'PXVT' }, [5033], 'HỦY DUYỆT, TP DUYỆT'],
  ['supplies, second', { ...signedOnce, type: 'PXVT' }, [5036], 'HỦY DUYỆT, GĐ DUYỆT'],
])('decisions offered: %s', (_, bill, permission, offered) => {
  const open = { ...bill, permission };
  const buttons = billDecisions()
    .filter(({ visible }) => visible!(open))
    .map(({ label, disabled }) => (disabled!(open) ? `(${label})` : label));
  expect(buttons.join(', ')).toBe(offered);
});

test('the same state has another name on bills for equipment', () => {
  const names = (kind: string) => [4, 6, 7, 9].map(state => billStatusLabel(state, kind));
  expect(names('PXTB')).toEqual(['Phê duyệt 1', 'Đã trả', 'Phê duyệt 3', 'N/A']);
  expect(names('PXTP')).toEqual(['Chờ phê duyệt', 'Đã trả', 'Chờ duyệt', 'Chờ duyệt']);
});
