/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  LumOrderDetail: { id: 1, tenPhanMem: 'Quản lý kho vải', tenDonVi: 'P. QLCL', ngayDatHang: '2026-12-20' },
};
