/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  IQAPlan: { mode: 'plan' },
  IQADetail: { idKeHoach: 3, mode: 'update' },
  IQACapDetail: { cap: { idThucTe: 1005, tenDonVi: 'Xưởng may Bình Minh' } },
};
