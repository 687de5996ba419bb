/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  IQAPlan: { mode: 'plan' },
  IQADetail: { idKeHoach: 3, mode: 'update' },
  IQACapDetail: { cap: { idThucTe: 1005, tenDonVi: 'Xưởng may Bình Minh' } },
};
