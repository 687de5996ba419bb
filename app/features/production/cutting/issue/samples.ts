/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  CuttingCapBTPBasketList: { id_GioPhoiKien: 1, id_ThuTuTrai: 1 },
};
