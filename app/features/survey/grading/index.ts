import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { EmpGradingSlice } from './slice';

const slices = [EmpGradingSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      EmpGrading: undefined;
      EmpGradingMenuDetail: { idEmpGrading: number };
      EmpGradingDetail: { idEmpGrading: number };
      EmpGradingReport: undefined;
      /** Without a plan a new one is made. */
      EmpGradingAdd: { idEmpGrading: number } | undefined;
    }
  }
}

/** Panels give marks to those who present a project, an initiative or an improvement. */
export const grading: Feature = {
  key: 'survey/grading',
  slices,
  routes: {
    EmpGrading: () => import('./screens/EmpGrading'),
    EmpGradingMenuDetail: () => import('./screens/EmpGradingMenuDetail'),
    EmpGradingDetail: () => import('./screens/EmpGradingDetail'),
    EmpGradingAdd: () => import('./screens/EmpGradingAdd'),
    EmpGradingReport: () => import('./screens/EmpGradingReport'),
  },
  functions: [{ name: 'Chấm điểm thuyết trình', screen: 'EmpGrading', image: 'iconEmpGrading' }],
};
