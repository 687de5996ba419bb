/** What the company's own label of a carton stands for. */
export interface SHULabel {
  tenChiNhanh?: string | null;
  maHang?: string | null;
  model?: string | null;
  tenCo_SanPham?: string | null;
  po_ChiTiet?: string | null;
  /** How many pieces are in the carton. */
  so_SP?: number | null;
  po_Vai?: string | null;
  lot_Vai?: string | null;
  tenLoai_PO?: string | null;
  so_LenhCap?: string | null;
  ngayCap?: string | null;
  /** The carton's number, and how many there are. */
  stt_Thung?: number | null;
  soThung?: number | null;
}
