import type { ChiNhanh, MaHangItem, ViTri } from '../types';

/** What can be chosen of the goods to transfer. What isn't chosen yet is left out. */
export interface ConvertFilter {
  maCN: string;
  maHang?: string;
  id_KeHoachXuatHang?: number;
  /** The PO that gives. */
  id_ThongTinPO?: number;
  /** The one that receives, with its packing list. */
  id_ThongTinPO_Nhap?: number;
  id_ListXuat?: number;
}

export interface ThongTinPOItem {
  id: number;
  po_No: string;
}

export interface ThongTinPOChuyenItem {
  id_ThongTinPO: number;
  id_ListXuat: number;
  po_No: string;
}

interface ToTransfer {
  id: number;
  soLuong_ConLai: number;
  /** 0 until it is entered. */
  soLuong_Xuat: number;
  /** Where it is put. */
  id_ViTriKho_Nhap: number | null;
  ma_ViTriKho_Nhap: string | null;
}

/** A colour and size of hanging goods, and what it becomes. */
export interface MauCoChuyenPOItem extends ToTransfer {
  tenMau_SanPham: string;
  tenCo_SanPham: string;
  tenMau_SanPham_Nhap: string | null;
  tenCo_SanPham_Nhap: string | null;
}

/** A kind of carton that a PO receives. */
export interface CartonNhapItem {
  mauCo_Nhap: string | null;
  id_Carton_Nhap: number | null;
  id_ListXuatNhap: number | null;
}

/** A kind of carton, and the one it becomes, which the user chooses. */
export interface CartonChuyenPOItem extends ToTransfer, CartonNhapItem {
  mauCo: string | null;
  id_ListXuat: number;
}

export interface ConvertData {
  listChiNhanh: ChiNhanh[];
  listMaHang: MaHangItem[];
  listThongTinPO: ThongTinPOItem[];
  listThongTinPO_Chuyen: ThongTinPOChuyenItem[];
  listMauCoChuyenPO: MauCoChuyenPOItem[];
  listCartonChuyenPO: CartonChuyenPOItem[];
  listViTri: ViTri[];
  listCarton_Nhap: CartonNhapItem[];
}

export interface POTransferRequest {
  id_ThongTinPO_Nhap: number;
  id_ListXuat: number;
  maChiNhanh: string;
  listMauCo: MauCoChuyenPOItem[];
  listCarton: CartonChuyenPOItem[];
}
