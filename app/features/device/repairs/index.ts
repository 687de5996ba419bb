import type { Feature } from '../../manifest';
import type { MachineName } from '../types';
import type { RepairId, RepairRequest } from './types';

declare global {
  namespace App {
    interface Routes {
      ReportError: { id_TaiSan: number };
      ReportErrorV2: { id_TaiSan: number };
      ErrorHistory: { id_TaiSan: number };
      ErrorHistoryDetail: { id_YeuCau: number; machine?: MachineName };
      /** `repair` is the whole record, as it is sent along with the spare parts. */
      CreateCapPhuTung: { repair: RepairRequest; machine?: MachineName };
      RepairDetail: RepairId & { machine?: MachineName };
      CreateCapPhuTungV2: { repair: RepairId; machine?: MachineName };
    }
  }
}

/** Reported faults, their repairs and the spare parts for them, in both versions that the back end has. */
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
    ErrorHistoryDetail: ({ id_YeuCau }) => id_YeuCau,
    CreateCapPhuTung: ({ repair }) => repair.id_YeuCau,
    RepairDetail: ({ id_SuaChua }) => id_SuaChua,
    CreateCapPhuTungV2: ({ repair }) => repair.id_SuaChua,
  },
};
