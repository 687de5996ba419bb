import { showEvaluationSocial } from '../evaluation/permissions';
import { texts } from '../evaluation/texts';
import type { Feature, MenuEntry } from '../manifest';
import { isWarning, type NotificationRule } from '../notification/rules';

declare global {
  namespace App {
    interface Routes {
      Audit5SErrorDetail: ToCome;
      EVLHome: ToCome;
    }
  }
}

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
    ],
  },
  notifications: {
    push: [{ is: ['evaluation5S'], ...error5S, delay: 500 }],
    list: [{ has: 'evaluation5S', ...error5S }],
  },
};
