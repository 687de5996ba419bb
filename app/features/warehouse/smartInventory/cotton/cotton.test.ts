/*
 * Tests the rules for cotton rolls and receipts: why a scanned roll is refused for a bill, which
 * receipts take rolls, and how receipts are searched.
 */
import { coerceTo } from '@/services/response/responseAs';

import { issueRefusal, receiptMatches, takesRolls } from './rules';
import { exportDetail, receipts, type ScannedRoll, scannedRoll } from './types';

/**
 * `null` in `id_XuatKho_ThanhPham` stands for a roll that isn't on a bill; undefined leaves that
 * open and is refused like an issued one.
 */
const roll = (fields: Partial<ScannedRoll> = {}): ScannedRoll => ({
  ...coerceTo(scannedRoll, { id_LoaiVatTu: 1, id_ViTri: 7, soLuong: '20' }),
  id_XuatKho_ThanhPham: null,
  ...fields,
});
const rolls = (...quantities: string[]) => quantities.map(soLuong => roll({ soLuong }));

const { items } = coerceTo(exportDetail, {
  items: [
    { id_LoaiVatTu: 1, soLuong: 100 },
    { id_LoaiVatTu: 2, soLuong: 5 },
  ],
});

// Type 1 is ordered with 100. The limit looks at the rolls before the scanned one: 60 + 30 = 90
// lets another 20 in, and so does 99,9 + 0,1 = 100, but after 80 + 20,5 = 100,5 the roll is
// refused. Rolls of type 2 don't count towards it. The cases with two faults fix which message
// wins: a missing place or a wrong type comes before being issued.
test.each<[string, ScannedRoll, onBill: ScannedRoll[], gathered: ScannedRoll[], string | undefined]>([
  ['fits', roll(), [], [], undefined],
  ['goes over the order as the last one', roll(), rolls('60'), rolls('30'), undefined],
  ['comes when exactly the order is met', roll(), [], rolls('99,9', '0,1'), undefined],
  ['comes after that, counting what is on the bill', roll(), rolls('80'), rolls('20,5'), 'lớn hơn nhập vào'],
  ['comes beside another type', roll(), [roll({ id_LoaiVatTu: 2, soLuong: '500' })], [], undefined],
  [
    'is of another type and issued',
    roll({ id_LoaiVatTu: 2, id_XuatKho_ThanhPham: 3 }),
    [],
    [],
    'Loại vật tư',
  ],
  [
    'lies nowhere, on a bill or not',
    roll({ id_ViTri: undefined, id_XuatKho_ThanhPham: 3 }),
    [],
    [],
    'chưa được nhập',
  ],
  ['is on a bill', roll({ id_XuatKho_ThanhPham: 3 }), [], [], 'đã được xuất'],
  ['may be on a bill', roll({ id_XuatKho_ThanhPham: undefined }), [], [], 'đã được xuất'],
])('a roll that %s', (_, scanned, onBill, gathered, refusal) => {
  const told = issueRefusal(scanned, 1, { items, rolls: onBill }, gathered);
  // A part of the message is enough, so the wording around it can change.
  if (refusal === undefined) expect(told).toBeUndefined();
  else expect(told).toContain(refusal);
});

test.each([
  [3, true],
  [4, false],
  [undefined, false],
])('a receipt in state %s takes rolls: %s', (trangThai, takes) => {
  expect(takesRolls({ detail: { trangThai } })).toBe(takes);
});

test('receipts are found by what they show, without tones', () => {
  const [receipt] = coerceTo(receipts, [{ soPhieuNhapTP: 'PNB-0001', nguoiLap: 'Phan Hữu Tài' }]);
  // Case and tone marks don't matter, and an empty search finds the receipt too.
  expect(['pnb-0001', 'huu tai', '', 'Lan'].map(search => receiptMatches(search)(receipt))).toEqual([
    true,
    true,
    true,
    false,
  ]);
});
