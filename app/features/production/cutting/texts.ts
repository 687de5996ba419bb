/** Available as `Strings.screens.CutQuality`. */
export const cutQuality = {
  title: 'Chất lượng phòng cắt',
  titleKiemTrai: 'Kiểm trải',
  titleKiemCat: 'Kiểm cắt',
  detailTrai: 'Chi tiết kiểm trải',
  detailCat: 'Chi tiết kiểm cắt',
};

/** Available as `Strings.screens.CuttingPhanQuyen`. */
export const cuttingRights = { titleMenu: 'Phân quyền phòng cắt' };

/** Available as `Strings.screens.CuttingProgress`. */
export const cuttingProgress = {
  titleMain: 'Tiến độ cắt',
  labelInListMain: 'Tiến độ cắt',
  tracedPlans: 'Tiến độ cắt (Truy vết)',
  addPlan: 'Thêm kế hoạch cắt',
  placeSearch: 'Tìm mã hàng',
  placeSearchDate: 'Ngày',
  placeSearchTable: 'Đầu bàn',
  labelSoLaThucTe: 'Số lá thực tế',
  labelYds_M: 'Yds / Mét',
  labelAnhVai: 'Ánh màu',
  labelConLai: 'Còn lại (m)',
};

/** Available as `Strings.screens.CuttingBanThanhPham`. */
export const cutParts = { labelInListMain: 'Phối kiện bán thành phẩm', capBTP: 'Cấp bán thành phẩm' };

/** Available as `Strings.screens.CuttingPhoiKienBTP`. */
export const matching = {
  titleList: 'Phối kiện bán thành phẩm',
  titleDetail: 'Chi tiết phối kiện',
  titleChuaPhoi: 'Chưa phối kiện',
  titleDaPhoi: 'Đã phối kiện',
};

/** Available as `Strings.screens.CuttingCapBTP`. */
export const issue = {
  title: 'Cấp bán thành phẩm',
  basketList: 'Giỏ phối kiện',
  errors: { noItemQuantity: 'Chưa nhập số lượng cấp' },
};

/** Available as `Strings.screens.Spreading`. */
export const spreading = {
  title: 'Danh sách trải vải',
  detail: 'Chi tiết trải vải',
  diagram: 'Sơ đồ',
  product: 'Mã hàng',
  cuttingNo: 'Lần cắt',
  addSpreading: 'Thêm lần trải',
  spreadingNo: 'Thứ tự trải',
  originItem: 'Vật tư gốc',
  mergeItem: 'Vật tư gộp',
  totalFabric: 'Số cây',
  totalYds: 'Số Yds',
  totalLeaf: 'Số lá',
  totalProducts: 'Số SP',
  deleteSpreading: 'Xóa lần trải',
  fabricName: 'Cây vải',
  realLeaf: 'Số lá thực tế',
  ydsPerMet: 'Yds / Mét',
  colorLight: 'Ánh màu',
  cutUser: 'Người cắt',
  remaining: 'Còn lại',
  approved: 'Đã duyệt',
  notApproved: 'Chưa duyệt',
  deleteFabric: 'Xóa cây vải',
  itemColor: 'Màu vật tư',
  productColor: 'Màu sản phẩm',
  placeSoLot: 'Số lot',
};
