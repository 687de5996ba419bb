/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  DeviceTransferDetail: { id_QuyetDinh: 1 },
  DeviceExportDetail: { id_PhieuXuat: 1 },
};
