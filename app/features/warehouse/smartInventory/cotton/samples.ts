/**
 * Route parameters for some of the cotton screens, keyed by route name; `Partial` lets a route be
 * left out, while `App.Routes` checks each entry.
 */
export const samples: Partial<App.Routes> = {
  CottonDetailItem: { id_NhapKho_ThanhPham: 1 },
  ConttonDetailImportItem: { id_NhapKho: 5001 },
  CottonAddItem: {
    id_NhapKho_ThanhPham: 1,
    items: [{ id_LoaiVatTu: 1, tenLoaiVatTu: 'Bông tấm 80 g', soLuong: '1200' }],
  },
  CottonDiagramDetailContainer: { id_ViTriKho: 1 },
  CottonExportDetailContainer: { id_XuatKho_ThanhPham: 1 },
  ScanQRCodeExport: { id_XuatKho_ThanhPham: 1, id_LoaiVatTu: 1 },
};
