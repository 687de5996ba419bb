/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  DiagramDetail: { id_ViTriKho: 1 },
  TheKhoCuon: { id_TheKhoCuon: 1 },
};
