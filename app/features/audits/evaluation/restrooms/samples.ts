import dayjs from '@/utils/dates';

/** Route params for the tests in `tests/phone`; the records exist in the mock back end. */
export const samples: Partial<App.Routes> = {
  NumberOfCheckView: { viTri_ID: 10, ngayKiemTra: dayjs().format('DD-MM-YYYY') },
  EvaluationDetailWC: { id_KiemTra: 19 },
  EvaluationDetailResultWC: { id_KiemTra: 10 },
  EvaluationFixWC: { id_KiemTra_ChiTiet: 1002 },
};
