/**
 * Holds example params for the routes of this feature that take some, with the fields of an
 * accessory line shared through `line`.
 */
const line = {
  id_NPL: 5009,
  maHang: 'AK-2207',
  tenChungLoaiVatTu: 'Nút',
  tenQuyCach: '4 lỗ, nhựa',
  tenMau_VatTu: 'Xanh navy',
  tenCo_VatTu: '18L',
  donViTinh: 'Cái',
};
/**
 * Serves both bill routes, which take the same two ids.
 */
const bill = { id_PhieuXuatKho: 3, id_Kho: 101 };

/**
 * `Partial` lets routes without an example be absent, while each entry is still checked against
 * its params. The convert line goes from material 5009 to 5017; the internal one keeps 5009.
 */
export const samples: Partial<App.Routes> = {
  XuatSanXuat_Detail: { id_LenhCap: 3, id_Kho: 101, so_LenhCap: 'LCPL-0003' },
  XuatSanXuat_ItemDetail: { ...line, id_LenhCap: 1, soLuong_VatTu: 500, soLuong_Xuat: 0, ghiChu: '' },
  XuatSanXuat_ScanQRCode: { id_LenhCap: 3 },
  XuatChuyenMa_Detail: bill,
  XuatChuyenMa_AddItem: {
    ...line,
    id_PhieuXuatKho: 1,
    id_NPL_Nhap: 5017,
    maHang_Nhap: 'QJ-118',
    soLuong_Xuat: 500,
  },
  XuatChuyenMa_ScanQRCode: { id_PhieuXuatKho: 1, id_NPL: 5009, id_NPL_Nhap: 5017 },
  XuatNoiBo_Detail: bill,
  XuatNoiBo_AddItem: {
    ...line,
    id_PhieuXuatKho: 1,
    id_NPL_Nhap: 5009,
    id_LenhXuatNPL: 10,
    soLuong_LenhXuat: 500,
    soLuong_DaXuat: 0,
  },
  XuatNoiBo_ScanQRCode: { id_PhieuXuatKho: 3 },
};
