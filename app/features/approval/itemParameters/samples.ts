/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  ThongSoDetail: { maHang: 'AK-2207/01' },
};
