/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  ProductDiagramDetail: { id_ViTriKho: 10 },
  UpdateProductDiagram: { id_ViTriKho: 10, hangTreo: false },
};
