/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  MaHangDetail: { id_NhapKho: 390 },
  ListBoxImport: { id_NhapKho: 390 },
  CreateProduct: { chiNhanh: { maCN: '01', tenCN: 'Xưởng may Bình Minh' } },
};
