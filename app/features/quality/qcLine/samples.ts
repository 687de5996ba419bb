/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  QCScanQRCode: { type: 1, phongBanID: 45, canManually: true },
};
