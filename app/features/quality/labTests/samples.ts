/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  LabTestDetail: { data: { id_dmDonHang: 5001 } },
  LabTestReportDetail: { id_baoCao: 99, id_dm_loaiBaoCao: 6 },
  LabTestFailDetail: { data: { id_dmDonHang: 5010 } },
};
