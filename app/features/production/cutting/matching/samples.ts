/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  Cut_BTPDetail: {
    indexTab: 1,
    dataPlan: {
      maHang: 'QJ-118',
      maChiNhanh: '01',
      tenChiNhanh: 'Xưởng may Bình Minh',
      sl_SanPham: 468,
      soSanPham_PhoiKien: 284,
    },
  },
};
