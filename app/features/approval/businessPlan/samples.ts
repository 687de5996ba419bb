/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  BusinessPlanDetail: { maHang_ID: 1 },
  BusinessPlanNPL: { maHang_ID: 1 },
};
