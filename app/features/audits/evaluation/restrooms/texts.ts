import { texts as evaluation } from '../texts';

/** Titles of the restroom screens. */
export const texts = {
  home: evaluation.label.evaluationVS,
  newLocation: 'Tạo vị trí vệ sinh',
  newCheck: 'Tạo phiếu kiểm tra vệ sinh',
  checks: 'Báo cáo kiểm tra',
  ofDay: 'Các lần kiểm tra trong ngày',
  scan: 'Quét mã vị trí',
  detail: 'Chi tiết kiểm tra vệ sinh',
  fix: 'Khắc phục lỗi vệ sinh',
};
