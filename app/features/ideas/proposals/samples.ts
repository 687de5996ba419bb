/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  IdeasDetail: { idea: { id_Ytuong: 50 } },
  Ideas_detail_score: { id_Ytuong: 50 },
};
