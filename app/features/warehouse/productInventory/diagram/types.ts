import { maybe } from '@/services/response/responseAs';

import { location } from '../types';

/** Location on the diagram of a branch's warehouse. */
export const storedAt = {
  id_ViTriKho: 0,
  ma_ViTriKho: '',
  /** Aisle that the location is in. */
  day: '',
  /** Codes of the items on the location, separated by ",". */
  maHang: '',
  po_No: '',
  soLuong_SanPham: 0,
  /** Fill level in percent; can exceed 100. */
  phanTram: 0,
};
export type TrucQuanItem = typeof storedAt;

/** Location that goods can be moved to. */
export const target = { ...location, maChiNhanh: '' };
export type Target = typeof target;

const ofPO = { id_ThongTinPO: 0, po_No: '' };

interface ToMove {
  /** Quantity to move, once it is entered. */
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
  /** Left out by pull to refresh. */
  type?: number;
  search: string;
}

export interface LocationId {
  id_ViTriKho: number;
  /** Branch chosen on the screen that the location was opened from. */
  maCN?: string;
}

export interface LocationMoveRequest {
  /** Location that the goods are on now; `id_ViTriKho_New` is the one they are moved to. */
  id_ViTriKho: number;
  maChiNhanh: string;
  id_ViTriKho_New: number;
  id_ThongTinPO: number;
  listMauCo: TrucQuanMauCoItem[];
  listCarton: TrucQuanCartonItem[];
}
