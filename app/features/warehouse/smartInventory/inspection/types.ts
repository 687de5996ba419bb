import type { KhoItem, PackingListItem } from '../types';

export interface GiamDinhNPLId {
  id_GiamDinhNPL: number;
  id_PackingList: number;
}

/** The inspection report of a delivery of fabric, which one packing list holds. */
export interface GiamDinhNPLItem extends GiamDinhNPLId {
  so_GiamDinhNPL: string;
  ten_Kho: string;
  /** Days, ready to be read. */
  ngay_GiamDinhNPL: string;
  ngay_Lap: string;
  maHang: string;
  nhaCungCap: string;
  tenKhachHang: string;
  trangThai: number;
  /** Who has signed: quality control, the storekeeper and the third signatory. */
  qlcl_Duyet: boolean | null;
  thuKho_Duyet: boolean | null;
  ktcn_Duyet: boolean | null;
  soKien: string | null;
  so_PackingList?: string;
  soBill?: string;
  nguoiLap?: string;
}

/** The chosen warehouse goes along with all its fields. */
export interface GiamDinhFilter extends KhoItem {
  status: number;
  search: string;
}

export interface GiamDinhUpdate extends GiamDinhNPLId {
  listItemDetail: PackingListItem[];
}

export interface ItemDetailId {
  id_ItemDetail: number;
}

export interface QRCodeBinding extends ItemDetailId {
  qr_Code: string;
}

export const statusTabs = [
  { id: 0, name: 'Chờ nhập kho' },
  { id: 4, name: 'Đã nhập kho' },
];
