/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  WarningDetail: { title: 'Nhiệt độ kho vải', message: 'Kho vải nóng quá 35 độ' },
};
