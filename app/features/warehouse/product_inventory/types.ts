export type { Branch as ChiNhanh } from '@/components/select/BranchField';

export const PREFIX = 'product_inventory/';

/** One confirm clears the error of every slice of the finished-goods warehouse. */
export const DISMISS_ERROR = `${PREFIX}LIST_PRODUCT_DIMISS_ERROR`;

/** A location to choose from. */
export interface ViTri {
  id: number;
  maViTri: string;
  maChiNhanh: string;
}

/** What one carton holds of a colour and size, as its `mauCo` tells. */
export interface CartonMauCo {
  TenMau_SanPham: string;
  TenCo_SanPham: string;
  SoLuong_SanPham: number;
}

/** An item and the plan by which it is shipped. */
export interface MaHangItem {
  maHang: string;
  id_KeHoachXuatHang: number;
}
