/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  UpdateCCCD_ScanQR: { data: { idNhanSu: 811 } },
};
