export const texts = {
  checkQuality: 'Kiểm tra chất lượng',
  reportQuality: 'Báo cáo chất lượng',
  addTrafficLight: 'Thêm lượt kiểm',
};
