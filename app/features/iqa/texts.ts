/** `screens.iqa`. */
export const texts = {
  label: 'Đánh giá chất lượng nội bộ',
  labelLayout: 'Kiểm tra mác',
  reportLabel: 'Báo cáo',
};
