/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  CalendarDetail: { notiData: { id: 4 } },
  CalendarPersonal: { userID: 5421, hoTen: 'Nguyễn Hoàng Sơn' },
};
