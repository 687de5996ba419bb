import { asRecord, isWarning, type NotificationRule } from '@/features/main/notification/rules';
import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { SafetyBookSlice } from './slice';
import { texts } from './texts';
import type { SafetyCheckRecord } from './types';

const slices = [SafetyBookSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      safetyBook: typeof texts;
    }
    interface Routes {
      /** With the `data` of a notification, opens its check. */
      SafetyBook: undefined | { data?: { id_KiemTra?: number; from?: string } };
      SafetyBookList: undefined;
      /** Only the lists contain `ngayKiemTra` and `hoTen`. */
      SafetyBookCheck: { id_KiemTra: number } & Partial<Pick<SafetyCheckRecord, 'ngayKiemTra' | 'hoTen'>>;
      SafetyBookReport: undefined;
    }
  }
}

const notice: NotificationRule = {
  when: told => !isWarning(told),
  route: 'SafetyBook',
  params: asRecord,
  delay: 500,
};

/** Whether the areas of a site are safe, day by day, and what four levels say to it. */
export const safetyBook: Feature = {
  key: 'audits/evaluation/safetyBook',
  slices,
  texts: { safetyBook: texts },
  routes: {
    SafetyBook: () => import('./screens/SafetyBook'),
    SafetyBookList: () => import('./screens/SafetyBookList'),
    SafetyBookCheck: () => import('./screens/SafetyBookCheck'),
    SafetyBookReport: () => import('./screens/SafetyBookReport'),
  },
  records: { SafetyBookCheck: ({ id_KiemTra }) => id_KiemTra },
  menus: { HomeEvaluation: [{ place: 8, label: texts.title, screen: 'SafetyBook' }] },
  notifications: {
    push: [{ is: ['SAFETY_BOOK'], ...notice }],
    list: [{ has: 'SAFETY_BOOK', ...notice }],
  },
};
