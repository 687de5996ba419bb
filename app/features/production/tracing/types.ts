import { maybe } from '@/store/told';

/** What the company's own label of a carton stands for. */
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
  /** The carton's number, and how many there are. */
  stt_Thung: maybe(0),
  soThung: maybe(0),
};
export type SHULabel = Partial<typeof shuLabel>;
