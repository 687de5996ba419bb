/** A location on the diagram of a branch. */
export interface TrucQuanItem {
  id_ViTriKho: number;
  ma_ViTriKho: string;
  /** The aisle it stands in. */
  day: string;
  /** The item codes on it, separated by ",". */
  maHang?: string | null;
  po_No?: string | null;
  soLuong_SanPham: number;
  /** How full it is; can be above 100. */
  phanTram: number;
}

interface OfPO {
  id: number;
  id_ThongTinPO: number;
  po_No: string;
  /** How much of it is moved: 0 until it is entered. */
  soLuong_Chuyen: number;
}

/** A colour and size of hanging goods on a location. */
export interface TrucQuanMauCoItem extends OfPO {
  tenMau_SanPham: string;
  tenCo_SanPham: string;
  soLuong_SanPham: number;
}

/** One kind of carton on a location. */
export interface TrucQuanCartonItem extends OfPO {
  mauCo: string | null;
  soLuong_ConLai: number;
}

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
