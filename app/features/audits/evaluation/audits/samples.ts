const audit = { idKiemTra: 1, donViID: 101, tenTat: 'Bình Minh', ngayKiemTra: '' };

/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  Audit5SList: { type: 0 },
  Audit5SDetail: { type: 0, audit },
  Audit5SErrorDetail: { id_KiemTra: 1, tieuChi_ID: 2101 },
  AuditATVSDetail: { audit },
};
