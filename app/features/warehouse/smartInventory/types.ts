export const PREFIX = 'app/features/smartInventory/';

/** One confirm clears the error of every slice of the fabric-roll warehouse. */
export const DISMISS_ERROR = `${PREFIX}DISMISS_ERROR`;

/** A warehouse; 0 while none is chosen. Further fields travel with it. */
export interface KhoItem {
  id_Kho: number;
  ten_Kho: string;
}

/** A bin of a warehouse. */
export interface ViTriKhoItem {
  id_ViTriKho: number;
  ma_ViTriKho: string;
}

/** What fabric is, wherever it is listed. */
export interface VatTu {
  maHang: string;
  tenChungLoaiVatTu: string;
  tenMau_VatTu: string;
}

/** The stock card of one fabric roll. */
export interface TheKhoCuonItem extends VatTu {
  id_TheKhoCuon: number;
  roll_No: string;
  lot_No: string;
  tenCo_VatTu?: string | null;
  tenQuyCach?: string | null;
  id_NPL: number;
  ma_NPL?: string;
  modelNo?: string;
  ingredient?: string;
  iman_Code?: string;
  po_No?: string;
  item_No?: string;
  color_Code?: string;
  width?: string;
  soLuong_Ton: number;
  /** What is issued from it, or is to be. */
  soLuong_Xuat?: number;
  /** What comes back into stock. */
  soLuong_Nhap?: number;
  ma_ViTriKho?: string | null;
  ngay_NhapKho?: string | null;
  soKien?: string | null;
  qr_Code?: string | null;
  /** The bill or note it is on, or was taken in against. */
  id_PhieuXuatKho?: number;
  id_PhieuNhapKho?: number;
  /** Whether its material is one that its bill or note asks for. */
  isKhop_NPL?: boolean;
}

/** One delivered roll of a packing list. */
export interface PackingListItem extends VatTu {
  id_ItemDetail: number;
  /** Null until it has been inspected. */
  id_GiamDinhNPL: number | null;
  roll_No: string;
  lot_No: string;
  qty: number;
  ma_ViTriKho?: string | null;
  /** Null until a label is stuck on it. */
  qr_Code: string | null;
}

export const idOfRoll = ({ id_TheKhoCuon }: Pick<TheKhoCuonItem, 'id_TheKhoCuon'>) => id_TheKhoCuon;
