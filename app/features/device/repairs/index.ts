import type { Feature } from '../../manifest';
import type { RepairRequest } from './types';

declare global {
  namespace App {
    interface Routes {
      ReportError: { id_TaiSan: number };
      ReportErrorV2: { id_TaiSan: number };
      ErrorHistory: { id_TaiSan: number };
      ErrorHistoryDetail: { id_YeuCau: number };
      /** Spare parts go out with the whole record of the repair. */
      CreateCapPhuTung: RepairRequest;
      RepairDetail: { id_SuaChua: number; maChiNhanh: string };
      CreateCapPhuTungV2: { id_SuaChua: number; maChiNhanh: string };
    }
  }
}

/** What breaks, who mends it, and the spare parts for it, in both versions of the back end's repairs. */
export const repairs: Feature = {
  key: 'device/repairs',
  routes: {
    ReportError: () => import('./screens/ReportError'),
    ReportErrorV2: () => import('./screens/ReportErrorV2'),
    ErrorHistory: () => import('./screens/ErrorHistory'),
    ErrorHistoryDetail: () => import('./screens/ErrorHistoryDetail'),
    CreateCapPhuTung: () => import('./screens/CreateCapPhuTung'),
    RepairDetail: () => import('./screens/RepairDetail'),
    CreateCapPhuTungV2: () => import('./screens/CreateCapPhuTungV2'),
  },
  records: {
    CreateCapPhuTung: ({ id_YeuCau }) => id_YeuCau,
    RepairDetail: ({ id_SuaChua }) => id_SuaChua,
  },
};
