/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  DeviceTransferDetail: { id_QuyetDinh: 1 },
  DeviceExportDetail: { id_PhieuXuat: 1 },
};
