/*
 * Describes the salary feature to the app: its slices, texts, screens, menu functions and the push
 * notification that leads to it. The global declarations add the same parts to the app-wide types,
 * so a key added to one has to be added to the other.
 */
import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { EPAYSlice, RewardYearSlice, SalaryMonthSlice, SalarySlice } from './slice';
import { texts } from './texts';
import type { SalaryMonthItem } from './types';

const slices = [SalarySlice, SalaryMonthSlice, RewardYearSlice, EPAYSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      salary: typeof texts;
    }
    interface Routes {
      Salary: undefined;
      SalaryMonth: { data: SalaryMonthItem };
      RewardYear: { year: number };
      EPAYView: undefined;
    }
  }
}

export const salary: Feature = {
  key: 'account/salary',
  slices,
  texts: { salary: texts },
  routes: {
    // Each screen is imported when its function is called, which keeps its code out of this
    // module's own imports.
    Salary: () => import('./screens/Salary'),
    SalaryMonth: () => import('./screens/SalaryMonth'),
    RewardYear: () => import('./screens/RewardYear'),
    EPAYView: () => import('./screens/EPAYView'),
  },
  functions: [
    { name: 'Lương', screen: 'Salary', image: 'iconSalary' },
    { name: 'Ứng lương', screen: 'EPAYView', image: 'iconEPAY' },
  ],
  notifications: { push: [{ has: 'salaryView', route: 'Salary' }] },
};
