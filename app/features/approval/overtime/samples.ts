/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  OTDetail: { idThemGio: 1, listDonVi: [], donViID: null },
};
