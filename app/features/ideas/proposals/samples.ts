/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  IdeasDetail: { idea: { id_Ytuong: 50 } },
  Ideas_detail_score: { id_Ytuong: 50 },
};
