/**
 * Example parameters for the screens that need some; the line to scan for has 40 of 180 issued.
 */
export const samples: Partial<App.Routes> = {
  KhoNL_ChuyenMa_Detail: { id_PhieuXuatKho: 1 },
  KhoNL_ChuyenMa_ScanQRCode: {
    id_PhieuXuatKho: 1,
    id_NPL: 1,
    id_NPL_Nhap: 8,
    maHang: 'AK-2201',
    maHang_Nhap: 'AK-2207',
    tenChungLoaiVatTu: 'Vải chính',
    tenMau_VatTu: 'Xanh navy',
    tenCo_VatTu: '',
    soLuong_Xuat: 180,
    soLuong_DaXuat: 40,
  },
};
