/** What is decided on: the bonuses of one day, all together. */
export interface BonusRecord {
  id: number;
  ngay: string;
  trangThai: number;
}

/** The sales of a branch or of one of its teams, and the bonus in đồng they earn. */
export interface BonusEntry {
  /** Only teams have one. */
  maBoPhan?: string | null;
  tenChiNhanh: string;
  tenBoPhan?: string | null;
  doanhSoKeHoach: number;
  doanhSoThucHien: number;
  tongThuong: number;
  thoiGian?: string | null;
}

/** A day without a bonus has neither. */
export interface BonusReply {
  info?: BonusRecord | null;
  details?: BonusEntry[] | null;
}
