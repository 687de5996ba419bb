export const samples: Partial<App.Routes> = {
  BienBanTiepNhanDetail: { id_BienBan: 2 },
  ScanQRCode_AddDevice_ToBienBan: { id_BienBan: 2 },
};
