const chiNhanh = { maCN: '01', tenCN: 'Xưởng may Bình Minh' };

/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  PackingListXuatDetail: { id_ListXuat: 106, chiNhanh, hangTreo: false },
  CreateExportProduct: { id_ListXuat: 101, chiNhanh, hangTreo: true },
};
