/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  ProductDiagramDetail: { id_ViTriKho: 10 },
  UpdateProductDiagram: { id_ViTriKho: 10, hangTreo: false },
};
