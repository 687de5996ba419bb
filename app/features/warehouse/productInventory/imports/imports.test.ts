import { importToSend, volumeOf } from './create';
import type { CartonKeHoachItem, MauCoKeHoachItem, NhapKhoCartonItem, NhapKhoTPItem } from './types';
import { heldAfter, linesRefusal, updateOf, withNewest } from './update';

const piece = (soLuong_SanPham: number) =>
  ({ keHoach: 100, daNhap: 60, soLuong_SanPham }) as MauCoKeHoachItem;
const carton = (soLuong_Nhap: number) =>
  ({ soLuong_Carton_KH: 10, soLuong_DaNhap: 4, soLuong_Nhap }) as CartonKeHoachItem;
const sides = { chieuDai: '60', chieuRong: '40', chieuCao: '50' };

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
  expect(send(false, [piece(41)])).toEqual({});
  expect(send(true, [piece(0)])).toEqual({});
});

test('an import goes back whole, its day as it is written; more than planned is refused', () => {
  const held = { id_NhapKho: 1, ngay_NhapKho: '2024-03-05T01:00:00Z', trangThai: 0 } as NhapKhoTPItem;
  const lines = (soLuong: number, soLuong_DaNhap: number | null) => ({
    listMauCo: [],
    listCarton: [{ soLuong, soLuong_KeHoach: 10, soLuong_DaNhap } as NhapKhoCartonItem],
  });
  const confirmed = updateOf(held, lines(3, 7), { trangThai: 4 });
  expect(confirmed).toEqual({
    id_NhapKho: 1,
    ngay_NhapKho: '05/03/2024',
    trangThai: 4,
    ...lines(3, 7),
  });
  const { nhapKho, ...now } = heldAfter(held, confirmed);
  expect(updateOf(nhapKho as NhapKhoTPItem, now)).toEqual(confirmed);
  expect(linesRefusal(lines(3, 7))).toBeUndefined();
  expect(linesRefusal(lines(4, 7))).toBe('Nhập quá số lượng carton kế hoạch');
  expect(linesRefusal(lines(10, null))).toBeUndefined();
});

test('what colleagues have changed of an import stays, and one they have confirmed is seen first', () => {
  const update = (quantities: number[], ngay_NhapKho = '2024-03-05', trangThai = 0) =>
    updateOf({ id_NhapKho: 1, ngay_NhapKho, trangThai } as NhapKhoTPItem, {
      listMauCo: [],
      listCarton: quantities.map((soLuong, id) => ({ id, soLuong }) as NhapKhoCartonItem),
    });
  const shown = update([4, 4]);
  expect(withNewest(update([1, 4], '2024-03-06'), [shown], update([4, 2]))).toEqual(
    update([1, 2], '2024-03-06'),
  );
  expect(() => withNewest(update([4, 4], '2024-03-05', 4), [shown], update([4, 2]))).toThrow();
  // Set back, after a try that was stored without an answer.
  expect(withNewest(update([4, 2]), [shown, update([4, 2])], shown)).toEqual(shown);
});
