import type { Decision } from '@/components/documents/DecisionBar';

import { buttonsOf, sentBy } from '../../../../tests/buttonsOf';
import { deviceDecisions, exportBillKind, transferKind } from './decisions';
import { exportBillStatusAfter, transferStatusAfter } from './statuses';
import type { DieuChuyenThietBiItem, PheDuyetItem, PhieuXuatThietBiItem } from './types';

test.each([
  [transferStatusAfter, [48, 49, 50, 51, 52, 53], [48, 50, 51, 52, 53, 53]],
  [exportBillStatusAfter, [61, 62, 63, 64, 65, 66], [62, 63, 64, 65, 66, 66]],
])('%p moves a document on by one level, and not past its end', (after, statuses, next) => {
  expect(statuses.map(status => after(status, false))).toEqual(next);
  expect(statuses.map(status => after(status, true))).toEqual(Array(6).fill(next[5]));
});

const level = (id: number, chucVu: string, signer: string | null, duyetCuoi = false) =>
  ({ id, chucVu, nhanVienDuyet: signer, tenDayDu: signer, duyetCuoi }) as PheDuyetItem;
const levels = [level(7, 'KTT', 'A'), level(8, 'GĐ', null), level(9, 'PTGĐ', null, true)];
const signed = levels.map(one => ({ ...one, nhanVienDuyet: 'A' }));

const transfer = { id_QuyetDinh: 1, tenDayDu: 'Người lập', iddmTrangThai: 50 } as DieuChuyenThietBiItem;
const bill = { id_PhieuXuat: 2, iddmTrangThai: 63 } as PhieuXuatThietBiItem;

test.each([
  [48, ''],
  [50, 'Huỷ, (KTT), GĐ, PTGĐ'],
  [53, '(KTT), GĐ, PTGĐ'],
])('a transfer in status %i offers "%s"', (iddmTrangThai, offered) =>
  expect(buttonsOf(deviceDecisions(transferKind, levels), { ...transfer, iddmTrangThai })).toBe(offered),
);

test.each([
  [61, '(Huỷ), (KTT), GĐ, PTGĐ'],
  [63, 'Huỷ, (KTT), GĐ, PTGĐ'],
  [66, '(Huỷ), (KTT), GĐ, PTGĐ'],
])('an export bill in status %i offers "%s"', (iddmTrangThai, offered) =>
  expect(buttonsOf(deviceDecisions(exportBillKind, levels), { ...bill, iddmTrangThai })).toBe(offered),
);

test('sends the document with the level that signs it', () => {
  const sent = <T>(decisions: Decision<T>[], document: T) =>
    sentBy(decisions, document).map(([shown, signature]) => ({ ...shown, ...signature }));
  const [cancelled, , approved, ended] = sent(deviceDecisions(transferKind, levels), transfer);
  const next = { ...transfer, ...levels[1], id_Duyet: 8 };
  expect(cancelled).toEqual({ ...next, iddmTrangThai: 48, duyetCuoi: false });
  expect(approved).toEqual({ ...next, iddmTrangThai: 51 });
  expect(ended).toEqual({ ...transfer, ...levels[2], id_Duyet: 9, iddmTrangThai: 53 });

  // Fields that the level of an export bill has itself are sent as they are.
  const own = { ...levels[1], iddmTrangThai: 99 };
  expect(sent(deviceDecisions(exportBillKind, [own]), bill)).toEqual(
    Array(2).fill({ ...bill, ...own, id_Duyet: 8 }),
  );
  expect(sent(deviceDecisions(exportBillKind, levels), bill).map(body => body.iddmTrangThai)).toEqual([
    61, 64, 64, 66,
  ]);

  // A cancellation is sent with the next unsigned level: without one it is disabled.
  expect(buttonsOf(deviceDecisions(transferKind, signed), transfer)).toMatch(/^\(Huỷ\)/);
});
