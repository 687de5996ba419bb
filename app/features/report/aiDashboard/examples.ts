/** Sample data, as no back end provides indicators, titles and searches yet. */

export const indicators = [
  { title: 'Năng suất lao động', value: 14 },
  { title: 'Lương ngày', value: -10 },
  { title: 'Cổ phiếu', value: 1 },
];

export const searchHistory = [
  'báo cáo dòng tiền',
  'thông tin lương tháng 2',
  'lê văn bình',
  'chế độ bảo hiểm',
  'văn phòng số',
];

export const reportTitles = Array.from(
  { length: 100 },
  (_, index) => `Báo cáo ${index + 1}: Đây là báo cáo số ${index + 1} ?`,
);
