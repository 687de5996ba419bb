/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = { Ideas_Report_List_Ideas: { maNS: 'QEL000405' } };
