export const PREFIX = 'product_inventory/';

export const branch = { maCN: '', tenCN: '' };
export type ChiNhanh = typeof branch;

/** Location, as an option of a field. */
export const location = { id: 0, maViTri: '' };
export type ViTri = typeof location;

/** Entry of a carton's `mauCo`: number of pieces of a colour and size. */
export interface CartonMauCo {
  TenMau_SanPham: string;
  TenCo_SanPham: string;
  SoLuong_SanPham: number;
}

/** An item and the plan by which it is shipped. */
export const plannedItem = { maHang: '', id_KeHoachXuatHang: 0 };
export type MaHangItem = typeof plannedItem;
