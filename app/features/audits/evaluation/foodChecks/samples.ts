/** What the phones' test opens the screens with. */
export const samples: Partial<App.Routes> = { Audit3Step: { step: 1 } };
