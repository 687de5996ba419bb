/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = { HrmDetail: { data: { maNSID: 1 } } };
