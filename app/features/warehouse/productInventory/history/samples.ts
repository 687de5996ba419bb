/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = { HistoryExportDetail: { id_XuatKho: 3 } };
