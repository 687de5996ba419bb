import dayjs from '@/utils/dates';

/** What the phones' test opens the screens with: records the stand-in back end has. */
export const samples: Partial<App.Routes> = {
  NumberOfCheckView: { viTri_ID: 10, ngayKiemTra: dayjs().format('DD-MM-YYYY') },
  EvaluationDetailWC: { id_KiemTra: 19 },
  EvaluationDetailResultWC: { id_KiemTra: 10 },
  EvaluationFixWC: { id_KiemTra_ChiTiet: 1002 },
};
