/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  QCScanQRCode: { type: 1, phongBanID: 45, canManually: true },
};
