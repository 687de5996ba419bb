import { maybe } from '@/store/told';

import { location } from '../types';

/** A location on the diagram of a branch. */
export const storedAt = {
  id_ViTriKho: 0,
  ma_ViTriKho: '',
  /** The aisle it stands in. */
  day: '',
  /** The item codes on it, separated by ",". */
  maHang: '',
  po_No: '',
  soLuong_SanPham: 0,
  /** How full it is; can be above 100. */
  phanTram: 0,
};
export type TrucQuanItem = typeof storedAt;

/** Where goods can be moved. */
export const target = { ...location, maChiNhanh: '' };
export type Target = typeof target;

const ofPO = { id_ThongTinPO: 0, po_No: '' };

interface ToMove {
  /** How much of it is moved, once it is entered. */
  soLuong_Chuyen?: number;
}

/** A colour and size of hanging goods on a location. */
export const storedPieces = { ...ofPO, tenMau_SanPham: '', tenCo_SanPham: '', soLuong_SanPham: 0 };
export type TrucQuanMauCoItem = typeof storedPieces & ToMove;

/** One kind of carton on a location. */
export const storedCartons = { ...ofPO, mauCo: maybe(''), soLuong_ConLai: 0 };
export type TrucQuanCartonItem = typeof storedCartons & ToMove;

export interface DiagramFilter {
  maCN: string;
  /** Left out when the list is pulled down. */
  type?: number;
  search: string;
}

export interface LocationId {
  id_ViTriKho: number;
  /** The branch of the screen that leads there. */
  maCN?: string;
}

export interface LocationMoveRequest {
  /** Where the goods are. */
  id_ViTriKho: number;
  maChiNhanh: string;
  id_ViTriKho_New: number;
  id_ThongTinPO: number;
  listMauCo: TrucQuanMauCoItem[];
  listCarton: TrucQuanCartonItem[];
}
