/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  WarningDetail: { title: 'Nhiệt độ kho vải', message: 'Kho vải nóng quá 35 độ' },
};
