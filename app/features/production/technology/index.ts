import type { SlicesState } from '@/store/createReducer';

import type { Feature } from '../../manifest';
import { TechnologySlice } from './slice';
import type { ListedChecks, OpenedCheck, QuickVideoGroup } from './types';

const slices = [TechnologySlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      TechnologyMainMenu: undefined | { data?: object };
      TechnologyInternalCheck: undefined;
      TechnologyReport: undefined;
      TechnologyOperationCheck: undefined;
      Tech_OperationCheck_List: { data: ListedChecks };
      TechnologyOperationCheckDetail: { data: OpenedCheck };
      TechnologyImprovementCheck: undefined;
      Tech_ImprovementCheck_List: { data: ListedChecks };
      TechnologyImprovementCheckDetail: { data: OpenedCheck };
      TechnologyStoreVideo: undefined;
      TechnologyStoreVideoDetail: { data: QuickVideoGroup };
    }
  }
}

/** Checks whether garments are sewn to standard and with the available devices, and videos that show how. */
export const technology: Feature = {
  key: 'production/technology',
  slices,
  functions: [
    { name: 'Kỹ thuật - Công nghệ', screen: 'TechnologyMainMenu', image: 'iconDevice' },
    { name: 'Kiểm tra nội bộ', screen: 'TechnologyInternalCheck', image: 'iconQuality' },
  ],
  routes: {
    TechnologyMainMenu: () => import('./screens/TechnologyMainMenu'),
    TechnologyInternalCheck: () => import('./screens/TechnologyInternalCheck'),
    TechnologyReport: () => import('./screens/TechnologyReport'),
    TechnologyOperationCheck: () => import('./screens/TechnologyOperationCheck'),
    Tech_OperationCheck_List: () => import('./screens/Tech_OperationCheck_List'),
    TechnologyOperationCheckDetail: () => import('./screens/TechnologyOperationCheckDetail'),
    TechnologyImprovementCheck: () => import('./screens/TechnologyImprovementCheck'),
    Tech_ImprovementCheck_List: () => import('./screens/Tech_ImprovementCheck_List'),
    TechnologyImprovementCheckDetail: () => import('./screens/TechnologyImprovementCheckDetail'),
    TechnologyStoreVideo: () => import('./screens/TechnologyStoreVideo'),
    TechnologyStoreVideoDetail: () => import('./screens/TechnologyStoreVideoDetail'),
  },
  records: {
    TechnologyOperationCheckDetail: ({ data }) => data.id_KiemTra,
    TechnologyImprovementCheckDetail: ({ data }) => data.id_KiemTra,
  },
  notifications: {
    push: [{ has: 'TECH_', route: 'TechnologyMainMenu', params: () => ({ data: {} }), delay: 500 }],
  },
};
