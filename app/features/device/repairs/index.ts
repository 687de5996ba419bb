import type { Feature } from '../../manifest';

declare global {
  namespace App {
    interface Routes {
      ReportError: { id_TaiSan: number };
      ReportErrorV2: { id_TaiSan: number };
      ErrorHistory: { id_TaiSan: number };
      ErrorHistoryDetail: { id_YeuCau: number };
      RepairDetail: { id_SuaChua: number; maChiNhanh: string };
    }
  }
}

/** What breaks, who mends it, and the spare parts for it, in both versions of the back end's repairs. */
export const repairs: Feature = {
  key: 'device/repairs',
  records: { RepairDetail: ({ id_SuaChua }) => id_SuaChua },
};
