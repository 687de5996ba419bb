/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  TodoDetails: { notiData: { id: 50, tenCongViec: 'Rà soát lỗi đường may chuyền 2' } },
};
