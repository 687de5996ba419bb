export const texts = {
  acceptComment: 'Duyệt bình luận',
  accept: 'Duyệt',
  delete: 'Xóa',
  resetPassword: 'Đặt lại mật khẩu',
  server: 'Cấu hình máy chủ',
  salary: 'Bảng lương',
  syncMongoDB: 'Đồng bộ dữ liệu',
  success: 'Đã đặt lại mật khẩu cho tất cả nhân sự đã chọn.',
  successWithError: 'Đã đặt lại {n1} mật khẩu. Còn {n2} nhân sự chưa đặt lại được.',
};
