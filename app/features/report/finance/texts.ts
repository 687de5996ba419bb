/** The titles of the reports that stand in menus of their own. */
export const texts = {
  cashFollowThuChi: 'Thu chi',
  cashFollowSoDu: 'Số dư tiền',
  cashFollowBank: 'Dư nợ vay ngân hàng',
  cashFollowDuChi: 'Dự kiến chi',
  cashFollowCongNo: 'Công nợ khách hàng',
  lbBienDong: 'Biến động lao động',
  lbChamCong: 'Chấm công theo đơn vị',
  lbTheoDoiGioLamViec_K8: 'Theo dõi giờ làm việc K8',
};
