/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  BusinessPlanDetail: { maHang_ID: 1 },
  BusinessPlanNPL: { maHang_ID: 1 },
};
