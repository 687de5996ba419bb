/** `screens.iqa`. */
export const texts = {
  labelLayout: 'Kiểm tra mác',
  reportLabel: 'Báo cáo',
};
