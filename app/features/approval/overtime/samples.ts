/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  OTDetail: { idThemGio: 1, listDonVi: [], donViID: null },
};
