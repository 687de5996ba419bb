/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  ThongSoDetail: { maHang: 'AK-2207/01' },
};
