/*
 * Leads 5S evaluation notifications to `Audit5SErrorDetail`. Push and list spread the same base
 * rule and add their own way to match, push also a delay.
 */
import type { Feature } from '../manifest';
import { isWarning, type NotificationRule } from '../notification/rules';

declare global {
  namespace App {
    interface Routes {
      Audit5SErrorDetail: ToCome;
    }
  }
}

const error5S: NotificationRule = {
  // Warnings are kept out of both lists.
  when: notice => !isWarning(notice),
  route: 'Audit5SErrorDetail',
  params: ({ ID_KiemTra, TieuChi_ID }) => ({ id_KiemTra: ID_KiemTra, tieuChi_ID: TieuChi_ID }),
};

export const evaluation: Feature = {
  key: 'planned/evaluation',
  notifications: {
    push: [{ is: ['evaluation5S'], ...error5S, delay: 500 }],
    list: [{ has: 'evaluation5S', ...error5S }],
  },
};
