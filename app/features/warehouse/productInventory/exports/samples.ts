const chiNhanh = { maCN: '01', tenCN: 'Xưởng may Bình Minh' };

/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  PackingListXuatDetail: { id_ListXuat: 106, chiNhanh, hangTreo: false },
  CreateExportProduct: { id_ListXuat: 101, chiNhanh, hangTreo: true },
};
