/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  NuoiPi_Detail: { id_NuoiPi: 999 },
  NuoiPi_ChotDetail: { id_Chot: 2, tenChot: 'Chốt quỹ đợt 2' },
  BangXepHangPi: { id_Chot: 2 },
};
