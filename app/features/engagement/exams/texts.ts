export const texts = {
  title: 'Thu bài và điểm danh',
  thuBaiThi: 'Thu bài thi',
  collectTest: 'Xác nhận đã thu bài thi này?',
};
