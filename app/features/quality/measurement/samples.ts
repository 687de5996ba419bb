/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  QCMeasureError: { donViID: 101 },
  QCMeasureEntry: {
    config: { donViID: 101, phongBanID: 41, maHang: 411, qcType: 1, size: 'M', color: 'Đen' },
  },
};
