import { canApprovalProduct } from '../permissions';
import { fitKind, fitPlace, linesToTransfer, nameOfReceiver } from './transfer';
import type { CartonChuyenPOItem, MauCoChuyenPOItem } from './types';

jest.mock('../permissions');
const allow = (right: boolean) => jest.mocked(canApprovalProduct).mockReturnValue(right);
beforeEach(() => void allow(true));

const from = { id: 1, po_No: 'PO-1' };
const to = { id_ThongTinPO: 2, id_ListXuat: 102, po_No: 'PO-2' };
const sameOrder = { id_ThongTinPO: 1, id_ListXuat: 101, po_No: 'PO-1' };

const pieces = (soLuong_Xuat: number) => ({ soLuong_ConLai: 10, soLuong_Xuat }) as MauCoChuyenPOItem;
const cartons = (soLuong_Xuat: number, id_Carton_Nhap?: number) =>
  ({
    soLuong_ConLai: 10,
    soLuong_Xuat,
    id_ListXuat: 101,
    id_Carton_Nhap,
    id_ListXuatNhap: id_Carton_Nhap && 102,
  }) as CartonChuyenPOItem;

test('lines without a quantity need no kind of carton, and stay', () => {
  const sent = linesToTransfer({
    maChiNhanh: '01',
    from,
    to,
    pieces: [pieces(10), pieces(0)],
    cartons: [cartons(0), cartons(2, 7)],
  });
  expect(sent).toEqual({ listMauCo: [pieces(10)], listCarton: [cartons(2, 7)], refusal: undefined });
});

test('reports one error at a time', () => {
  const refusal = (given: Omit<Parameters<typeof linesToTransfer>[0], 'maChiNhanh'>) =>
    linesToTransfer({ maChiNhanh: '01', ...given }).refusal;
  allow(false);
  expect(refusal({ from, to: undefined, pieces: [], cartons: [] })).toBe('Tài khoản chưa được phân quyền');
  allow(true);
  expect(refusal({ from, to: undefined, pieces: [pieces(11)], cartons: [] })).toBe('Chưa chọn PO nhập');
  expect(refusal({ from, to: sameOrder, pieces: [pieces(11)], cartons: [cartons(0)] })).toBe(
    'PO Nhập trùng với PO Xuất',
  );
  expect(refusal({ from, to: sameOrder, pieces: [pieces(11)], cartons: [] })).toBe(
    'Nhập quá số lượng còn lại',
  );
  expect(refusal({ from, to, pieces: [], cartons: [cartons(11)] })).toBe('Nhập quá số lượng còn lại');
  expect(refusal({ from, to, pieces: [], cartons: [cartons(1)] })).toBe('Vui lòng chọn loại thùng');
});

test('a PO with several packing lists is named with each of them', () => {
  const second = { ...to, id_ListXuat: 103 };
  const all = [sameOrder, to, second];
  expect(all.map(one => nameOfReceiver(one, all))).toEqual([
    'PO-1',
    'PO-2 (packing list 102)',
    'PO-2 (packing list 103)',
  ]);
});

test('another PO receives other cartons, and another branch has other locations', () => {
  const read: CartonChuyenPOItem = {
    ...cartons(0),
    id_ViTriKho_Nhap: undefined,
    ma_ViTriKho_Nhap: undefined,
  };
  const entered: CartonChuyenPOItem = { ...cartons(2, 7), id_ViTriKho_Nhap: 5, ma_ViTriKho_Nhap: 'TP-A5' };
  const kind = { id_Carton_Nhap: 7, id_ListXuatNhap: 102, mauCo_Nhap: undefined };
  expect(fitKind(entered, read, [kind])).toEqual(entered);
  expect(fitKind(entered, read, [])).toMatchObject({ soLuong_Xuat: 2, id_Carton_Nhap: undefined });
  expect(fitPlace(entered, read, [{ id: 5, maViTri: 'TP-A5' }])).toEqual(entered);
  expect(fitPlace(entered, read, [])).toMatchObject({ soLuong_Xuat: 2, id_ViTriKho_Nhap: undefined });
});
