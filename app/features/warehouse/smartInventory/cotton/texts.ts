/** Available as `Strings.screens.cotton`. */
export const texts = {
  cottonList: 'Nhập kho bông',
  date: 'Ngày',
  detailCotton: 'Chi tiết phiếu nhập',
  detailImportCotton: 'Chi tiết cây bông',
  titleInput: 'Thêm cây bông',
  titleUpdate: 'Cập nhật cây bông',
  location: 'Cập nhật vị trí',
  diagramCotton: 'Trực quan kho bông',
  diagramCottonDetail: 'Chi tiết vị trí',
  cottonExport: 'Xuất kho bông',
  cottonDetailExport: 'Chi tiết phiếu xuất',
};
