import { showEvaluationSocial } from '../evaluation/permissions';
import { texts } from '../evaluation/texts';
import type { Feature, MenuEntry } from '../manifest';
import { asRecord, fields, isWarning, type NotificationRule } from '../notification/rules';

declare global {
  namespace App {
    interface Routes {
      Audit5SErrorDetail: ToCome;
      EvaluationDetailResultWC: ToCome;
      EvaluationDetailWC: ToCome;
      EvaluationWC: ToCome;
      EVLHome: ToCome;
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

const { label } = texts;
const plansOf = (place: number, groupID: number, name: string): MenuEntry => ({
  ...{ place, label: name, screen: 'EVLHome', params: { groupID }, visible: showEvaluationSocial },
});

export const evaluation: Feature = {
  key: 'planned/evaluation',
  menus: {
    HomeEvaluation: [
      plansOf(2, 1, label.evaluationSocial),
      plansOf(3, 5, label.evaluationDevice),
      plansOf(7, 6, label.evaluationLaborUnion),
      { place: 8, label: 'Sổ an toàn', screen: 'SafetyBook' },
      { place: 10, label: label.evaluationVS, screen: 'EvaluationWC' },
    ],
  },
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
