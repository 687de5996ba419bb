import { AppImages } from '@/config/AppImages';

import type { Feature } from '../manifest';
import { asRecord, fields, isWarning, type NotificationRule } from '../notification/rules';

declare global {
  namespace App {
    interface Routes {
      Audit5SErrorDetail: ToCome;
      EvaluationDetailResultWC: ToCome;
      EvaluationDetailWC: ToCome;
      EVLHome: ToCome;
      HomeEvaluation: ToCome;
      SafetyBook: ToCome;
    }
  }
}

const safetyBook: NotificationRule = {
  when: notice => !isWarning(notice),
  route: 'SafetyBook',
  params: asRecord,
  delay: 500,
};
const error5S: NotificationRule = {
  when: notice => !isWarning(notice),
  route: 'Audit5SErrorDetail',
  params: ({ ID_KiemTra, TieuChi_ID }) => ({ id_KiemTra: ID_KiemTra, tieuChi_ID: TieuChi_ID }),
};

export const evaluation: Feature = {
  key: 'planned/evaluation',
  functions: [{ id: 12, name: 'Đánh giá', screen: 'EVLHome', image: AppImages.iconEvaluate }],
  notifications: {
    push: [
      { is: ['SAFETY_BOOK'], ...safetyBook },
      { is: ['evaluation5S'], ...error5S, delay: 500 },
    ],
    list: [
      {
        is: ['WC'],
        route: ({ data: { da_KiemTra } }) => {
          if (da_KiemTra === 0) return 'EvaluationDetailWC';
          return da_KiemTra === 1 ? 'EvaluationDetailResultWC' : undefined;
        },
        params: fields('id_KiemTra'),
      },
      { has: 'SAFETY_BOOK', ...safetyBook },
      { has: 'evaluation5S', ...error5S },
    ],
  },
};
