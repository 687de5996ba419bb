export const samples: Partial<App.Routes> = {
  ExportDetail: { id_LenhCapNguyenLieu: 1 },
  ExportScanQRCode: { id_LenhCapNguyenLieu: 1 },
  ExportSuggestion: {
    id_LenhCapNguyenLieu: 1,
    id_Kho: 1,
    id_NPL: 37,
    maHang: 'SM-905',
    tenChungLoaiVatTu: 'Vải chính',
    tenMau_VatTu: 'Xanh navy',
    tenCo_VatTu: '',
    soLuong_YeuCauCap: 180,
    soLuong_XuatTheoCuon: 40,
  },
};
