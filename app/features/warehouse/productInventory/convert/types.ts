import { maybe } from '@/store/told';

import { branch, location } from '../types';

/** What can be chosen of the goods to transfer. What isn't chosen yet is left out. */
export interface ConvertFilter {
  maCN: string;
  maHang?: string;
  /** The PO that gives. */
  id_ThongTinPO?: number;
  /** The one that receives, with its packing list. */
  id_ThongTinPO_Nhap?: number;
  id_ListXuat?: number;
}

const givingPO = { id: 0, po_No: '' };
export type ThongTinPOItem = typeof givingPO;

const receivingPO = { id_ThongTinPO: 0, id_ListXuat: 0, po_No: '' };
export type ThongTinPOChuyenItem = typeof receivingPO;

const line = {
  soLuong_ConLai: 0,
  /** 0 until it is entered. */
  soLuong_Xuat: 0,
  /** Where it is put. */
  id_ViTriKho_Nhap: maybe(0),
  ma_ViTriKho_Nhap: maybe(''),
};

/** A colour and size of hanging goods, and what it becomes. */
const pieces = {
  ...line,
  tenMau_SanPham: '',
  tenCo_SanPham: '',
  tenMau_SanPham_Nhap: maybe(''),
  tenCo_SanPham_Nhap: maybe(''),
};
export type MauCoChuyenPOItem = typeof pieces;

/** A kind of carton that a PO receives. */
const receivedCarton = { mauCo_Nhap: maybe(''), id_Carton_Nhap: maybe(0), id_ListXuatNhap: maybe(0) };
export type CartonNhapItem = typeof receivedCarton;

/** A kind of carton, and the one it becomes, which the user chooses. */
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
