import { maybe } from '@/services/response/responseAs';

/** What is decided on: the bonuses of one day, all together. */
const bonusRecord = { id: 0, ngay: '', trangThai: 0 };
export type BonusRecord = typeof bonusRecord;

/** The sales of a branch or of one of its teams, and the bonus in đồng they earn. */
const bonusEntry = {
  /** Code of the team; missing for a branch. */
  maBoPhan: maybe(''),
  tenChiNhanh: '',
  tenBoPhan: maybe(''),
  doanhSoKeHoach: 0,
  doanhSoThucHien: 0,
  tongThuong: 0,
  thoiGian: '',
};
export type BonusEntry = typeof bonusEntry;

/** On a day without bonuses, `info` is missing and `details` is empty. */
export const bonusReply = { info: maybe(bonusRecord), details: [bonusEntry] };

export interface BonusDay {
  info: BonusRecord;
  details: BonusEntry[];
}
