export const LUM_LOAD_ORDERS = 'hi_tech/lum/LUM_LOAD_ORDERS';
export const LUM_LOAD_ORDER_DETAIL = 'hi_tech/lum/LUM_LOAD_ORDER_DETAIL';

/** Software that a unit of the company has ordered. */
export interface LumOrderItem {
  id: number;
  tenPhanMem: string;
  tenDonVi: string;
  ngayDatHang: string;
}

export interface LumOrder {
  detail: LumOrderItem & { nguoiDatHang: string; trangThai: string; moTa: string };
  files: { tenFile: string; duongDan: string }[] | null;
  links: { tieuDe: string; url: string }[] | null;
}
