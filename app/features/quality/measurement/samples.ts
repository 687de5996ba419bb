/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  QCMeasureError: { donViID: 101 },
  QCMeasureEntry: {
    config: { donViID: 101, phongBanID: 41, maHang: 411, qcType: 1, size: 'M', color: 'Đen' },
  },
};
