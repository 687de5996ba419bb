import { maybe } from '@/services/response/responseAs';

import { branch, location } from '../types';

/** Query for the goods to transfer. Choices that aren't made yet are left out. */
export interface ConvertFilter {
  maCN: string;
  maHang?: string;
  /** PO that the goods are taken from. */
  id_ThongTinPO?: number;
  /** PO that receives the goods; `id_ListXuat` is its packing list. */
  id_ThongTinPO_Nhap?: number;
  id_ListXuat?: number;
}

const givingPO = { id: 0, po_No: '' };
export type ThongTinPOItem = typeof givingPO;

const receivingPO = { id_ThongTinPO: 0, id_ListXuat: 0, po_No: '' };
export type ThongTinPOChuyenItem = typeof receivingPO;

const line = {
  soLuong_ConLai: 0,
  /** Quantity to transfer; 0 until it is entered. */
  soLuong_Xuat: 0,
  /** Location that the goods are put on. */
  id_ViTriKho_Nhap: maybe(0),
  ma_ViTriKho_Nhap: maybe(''),
};

/** Colour and size of hanging goods, now and in the receiving PO ("_Nhap"). */
const pieces = {
  ...line,
  tenMau_SanPham: '',
  tenCo_SanPham: '',
  tenMau_SanPham_Nhap: maybe(''),
  tenCo_SanPham_Nhap: maybe(''),
};
export type MauCoChuyenPOItem = typeof pieces;

/** Kind of carton in the PO that receives the goods. */
const receivedCarton = { mauCo_Nhap: maybe(''), id_Carton_Nhap: maybe(0), id_ListXuatNhap: maybe(0) };
export type CartonNhapItem = typeof receivedCarton;

/** Kind of carton, and the kind that it becomes, which the user chooses. */
const cartons = { ...line, ...receivedCarton, mauCo: maybe(''), id_ListXuat: 0 };
export type CartonChuyenPOItem = typeof cartons;

export const toConvert = {
  listChiNhanh: [branch],
  listMaHang: [{ maHang: '' }],
  listThongTinPO: [givingPO],
  listThongTinPO_Chuyen: [receivingPO],
  listMauCoChuyenPO: [pieces],
  listCartonChuyenPO: [cartons],
  listViTri: [location],
  listCarton_Nhap: [receivedCarton],
};

export interface POTransferRequest {
  id_ThongTinPO_Nhap: number;
  id_ListXuat: number;
  maChiNhanh: string;
  listMauCo: MauCoChuyenPOItem[];
  listCarton: CartonChuyenPOItem[];
}
