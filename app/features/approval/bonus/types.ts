import { maybe } from '@/services/response/responseAs';

/** What is decided on: the bonuses of one day, all together. */
const bonusRecord = { id: 0, ngay: '', trangThai: 0 };
export type BonusRecord = typeof bonusRecord;

/** The sales of a branch or of one of its teams, and the bonus in đồng they earn. */
const bonusEntry = {
  /** Only teams have one. */
  maBoPhan: maybe(''),
  tenChiNhanh: '',
  tenBoPhan: maybe(''),
  doanhSoKeHoach: 0,
  doanhSoThucHien: 0,
  tongThuong: 0,
  thoiGian: '',
};
export type BonusEntry = typeof bonusEntry;

/** A day without a bonus has neither. */
export const bonusReply = { info: maybe(bonusRecord), details: [bonusEntry] };

export interface BonusDay {
  info: BonusRecord;
  details: BonusEntry[];
}
