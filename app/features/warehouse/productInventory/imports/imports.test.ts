/*
 * Checks the rules for creating and correcting imports without any screen: volume, which lines are
 * sent, the limit of the plan, and merging with colleagues' changes. The helpers build partial
 * records with just the fields that the rules read.
 */
import { dialogs } from '@/notices/dialogs';

import { importToSend, volumeOf } from './create';
import type { CartonKeHoachItem, ImportReply, MauCoKeHoachItem, NhapKhoCartonItem } from './types';
import { linesOnNewest, linesRefusal, updateOf } from './update';

/**
 * 60 of 100 are in, so 41 is one above the plan. It must still be sent, as a new import isn't
 * refused for that.
 */
const piece = (soLuong_SanPham: number) =>
  ({ keHoach: 100, daNhap: 60, soLuong_SanPham }) as MauCoKeHoachItem;
/**
 * Likewise 7 is one carton more than the 6 that are left of the plan.
 */
const carton = (soLuong_Nhap: number) =>
  ({ soLuong_Carton_KH: 10, soLuong_DaNhap: 4, soLuong_Nhap }) as CartonKeHoachItem;
const sides = { chieuDai: '60', chieuRong: '40', chieuCao: '50' };

// 60 x 40 x 50 is 120,000 cubic centimetres, or 0.12 cubic metres. The second row has a decimal
// comma and rounds 0.077 up; empty sides count as 0.
test.each([
  ['60', '40', '50', '0.12'],
  ['38,5', '40', '50', '0.08'],
  ['', '', '', '0.00'],
])('a carton of %s x %s x %s cm has its volume', (chieuDai, chieuRong, chieuCao, volume) => {
  expect(volumeOf({ chieuDai, chieuRong, chieuCao })).toBe(volume);
});

test('a new import holds the lines with a quantity, of hanging goods also their cartons', () => {
  const send = (hangTreo: boolean, pieces: MauCoKeHoachItem[], cartons: CartonKeHoachItem[] = []) =>
    importToSend({
      maCN: '01',
      id_ViTriKho: 7,
      dimensions: sides,
      pieces,
      cartons,
      po: { id: 3, po_No: 'PO-3', hangTreo },
    });
  const all = [
    [piece(0), piece(41)],
    [carton(0), carton(7)],
  ] as const;
  const request = {
    maCN: '01',
    id_thongTinPO: 3,
    id_ViTriKho: 7,
    cbm: '0.12',
    ...sides,
    listCarton: [carton(7)],
  };
  expect(send(true, [...all[0]], [...all[1]])).toEqual({ request: { ...request, listMauCo: [piece(41)] } });
  expect(send(false, [...all[0]], [...all[1]])).toEqual({ request: { ...request, listMauCo: [] } });
  // Pieces of goods that don't hang are left out, and as no carton remains there is neither a
  // request nor a refusal.
  expect(send(false, [piece(41)])).toEqual({});
  expect(send(true, [piece(0)])).toEqual({});
});

const imported = { result: { id_NhapKho: 1, ngay_NhapKho: '2024-03-05T01:00:00Z' } } as ImportReply;
/**
 * IDs follow the position, so the first lines of two imports are the same line to the merge.
 */
const carrying = (...cartons: Partial<NhapKhoCartonItem>[]) => ({
  listMauCo: [],
  listCarton: cartons.map((line, id) => ({ id, ...line }) as NhapKhoCartonItem),
});

test('sends the whole import with its date as received, and rejects more than was planned', () => {
  // 7 in before and 3 now just reach the plan of 10, and 4 exceed it. Without an earlier quantity
  // all 10 fit.
  const lines = (soLuong: number, soLuong_DaNhap?: number) =>
    carrying({ soLuong, soLuong_KeHoach: 10, soLuong_DaNhap });
  expect(updateOf(imported, lines(3, 7), { trangThai: 4 })).toEqual({
    id_NhapKho: 1,
    ngay_NhapKho: '05/03/2024',
    trangThai: 4,
    ...lines(3, 7),
  });
  expect(linesRefusal(lines(3, 7))).toBeUndefined();
  expect(linesRefusal(lines(4, 7))).toBe('Nhập quá số lượng carton kế hoạch');
  expect(linesRefusal(lines(10))).toBeUndefined();
});

test('keeps colleagues’ corrections of an import, and asks if both changed the same', async () => {
  const lines = (first: number, second: number, ma_ViTriKho = 'A1') =>
    carrying({ soLuong: first, ma_ViTriKho }, { soLuong: second });
  const begun = lines(4, 4);
  // Answering no keeps the colleague's value, hence the 3 below instead of the user's 2.
  const ask = jest.spyOn(dialogs, 'ask').mockResolvedValue(false);
  expect(await linesOnNewest(lines(4, 2), [begun], lines(1, 4, 'B1'))).toEqual(lines(1, 2, 'B1'));
  // Changed back to the original, after a save that got no response but came through.
  expect(await linesOnNewest(begun, [begun, lines(4, 2)], lines(4, 2))).toEqual(begun);
  expect(ask).not.toHaveBeenCalled();
  expect(await linesOnNewest(lines(4, 2), [begun], lines(4, 3))).toEqual(lines(4, 3));
  expect(ask).toHaveBeenCalledTimes(1);
});
