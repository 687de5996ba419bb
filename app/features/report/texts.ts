/** The titles of the reports, in the list of all of them and over each. */
export const texts = {
  visualReporting: 'Báo cáo trực quan',
  doanhSoSanXuat: 'Doanh số sản xuất',
  doanhSoSanXuatByDay: 'Doanh số sản xuất theo ngày',
  doanhSoSanXuatTheoGio: 'Doanh số sản xuất theo giờ',
  doanhThuTieuThu: 'Doanh thu tiêu thụ',
  nangsuatLD: 'Năng suất lao động',
  loiNhuanTruocThue: 'Lợi nhuận trước thuế',
  cashFollow: 'Dòng tiền',
  laborManager: 'Quản lý lao động',
  cbc: 'Bảng điện tử chuyền may',
  meal: 'Đánh giá bếp ăn',
  sucChuaKho: 'Sức chứa kho',
  suDungMMTB: 'Sử dụng máy móc thiết bị',
  tongHopYKien: 'Tổng hợp ý kiến người lao động',
  covidFollow: 'Theo dõi ca COVID',
};
