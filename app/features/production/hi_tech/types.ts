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
