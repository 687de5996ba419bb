/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  TodoDetails: { notiData: { id: 50, tenCongViec: 'Rà soát lỗi đường may chuyền 2' } },
};
