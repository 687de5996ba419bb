/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  LumOrderDetail: { id: 1, tenPhanMem: 'Quản lý kho vải', tenDonVi: 'P. QLCL', ngayDatHang: '2026-12-20' },
};
