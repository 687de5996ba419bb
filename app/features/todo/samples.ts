/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  TodoDetails: { notiData: { id: 50, tenCongViec: 'Kiểm tra áo mẫu trước khi may đại trà' } },
};
