/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  CalendarDetail: { notiData: { id: 4 } },
  CalendarPersonal: { userID: 5421, hoTen: 'Nguyễn Hoàng Sơn' },
};
