/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  MaHangDetail: { id_NhapKho: 390 },
  ListBoxImport: { id_NhapKho: 390 },
  CreateProduct: { chiNhanh: { maCN: '01', tenCN: 'Xưởng may Bình Minh' } },
};
