/** What there is in a branch for one customer. */
export interface BaoCaoItem {
  tenKhachHang: string;
  soLuongThung: number;
  soLuong_SanPham: number;
}

/** How full a location is. */
export interface ViTriSuDungItem {
  id_ViTriKho: number;
  ma_ViTriKho: string;
  phanTram: number;
}

export interface ReportFilter {
  maCN: string;
}

/** How far ahead the forecast can be seen. */
export const LIST_COUNT_MONTH = [
  { countMonth: 4, nameCountMont: '4 tháng' },
  { countMonth: 6, nameCountMont: '6 tháng' },
  { countMonth: 8, nameCountMont: '8 tháng' },
];
