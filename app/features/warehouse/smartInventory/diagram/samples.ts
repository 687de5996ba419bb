/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  DiagramDetail: { id_ViTriKho: 1 },
  TheKhoCuon: { id_TheKhoCuon: 1 },
};
