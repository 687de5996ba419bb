/** `screens.productInventory`, shared by the whole finished-goods warehouse. */
export const texts = {
  productInventory: 'Kho thành phẩm',
  importProduct: 'Nhập kho thành phẩm',
  deliverAndReceive: 'Giao nhận thành phẩm',
  packingList: 'Packing list xuất',
  visualProduct: 'Trực quan kho',
  visualReport: 'Báo cáo trực quan',
  searchMaHang: 'Tìm mã hàng, PO',
};
