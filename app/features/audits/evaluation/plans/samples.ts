/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  EVLHome: { groupID: 1 },
  EVLPlan: { groupID: 1, isPlan: true },
  EVLCreate: { groupID: 1 },
  EVLDetail: { idKeHoach: 10_004, mode: 'update' },
  EVLCaps: { groupID: 1 },
  EVLCapDetail: { cap: { idThucTe: 11_005, tenDonVi: 'Xưởng may Bình Minh' } },
  EVLReport: { groupID: 1 },
  EVLRating: { groupID: 1 },
  EVLDocument: { groupID: 1 },
  EVLDocumentDetail: {
    plan: { idKeHoach: 10_003, tenDonVi: 'Xưởng may Đồng Xanh' },
    update: true,
    evaluate: false,
  },
};
