import { maybe } from '@/services/response/responseAs';

/** Data behind the company's own label on a carton. */
export const shuLabel = {
  tenChiNhanh: maybe(''),
  maHang: maybe(''),
  model: maybe(''),
  tenCo_SanPham: maybe(''),
  po_ChiTiet: maybe(''),
  /** How many pieces are in the carton. */
  so_SP: maybe(0),
  po_Vai: maybe(''),
  lot_Vai: maybe(''),
  tenLoai_PO: maybe(''),
  so_LenhCap: maybe(''),
  ngayCap: maybe(''),
  /** Number of the carton; `soThung` is the total number of cartons. */
  stt_Thung: maybe(0),
  soThung: maybe(0),
};
export type SHULabel = Partial<typeof shuLabel>;
