/** `screens.smartInventory`, shared by the whole fabric-roll warehouse. */
export const texts = {
  smartInventory: 'Kho nguyên liệu',
  kho: 'Kho',
  scanQRCode: 'Quét mã QR',
  scanClothRoll: 'Quét mã cây vải',
  bbgd: 'Biên bản giám định',
  detailBBGD: 'Chi tiết biên bản giám định',
  updateLocation: 'Cập nhật vị trí',
  updateInspection: 'Cập nhật giám định',
  convert: 'Xuất chuyển mã',
  diagrams: 'Trực quan kho',
  diagramsDetail: 'Chi tiết vị trí',
  stock: 'Tồn kho',
  exportMaterial: 'Lệnh cấp nguyên liệu',
  billSupply: 'Phiếu xuất kho',
  nhapLaiVai: 'Nhập lại sau xuất',
  importInternal: 'Nhập chuyển nội bộ',
};
