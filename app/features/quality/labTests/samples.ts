/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  LabTestDetail: { data: { id_dmDonHang: 5001 } },
  LabTestReportDetail: { id_baoCao: 99, id_dm_loaiBaoCao: 6 },
  LabTestFailDetail: { data: { id_dmDonHang: 5010 } },
};
