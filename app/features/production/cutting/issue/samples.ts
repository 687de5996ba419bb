/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  CuttingCapBTPBasketList: { id_GioPhoiKien: 1, id_ThuTuTrai: 1 },
};
