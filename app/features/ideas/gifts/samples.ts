/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = { Ideas_Report_List_Ideas: { maNS: 'QEL000405' } };
