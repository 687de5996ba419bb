import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { IdeasReportSlice } from './slice';
import type { DoiQuaItem } from './types';

const slices = [IdeasReportSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      /** Exchange whose applicant's points are shown; without it, the points of the signed-in user. */
      Ideas_Report_Score: { viewDetail?: DoiQuaItem } | undefined;
      Ideas_Report_List_Ideas: { maNS: string };
      Ideas_Report_DuyetDoiQua: undefined;
    }
  }
}

/** Points that people earn by their ideas, and exchange for gifts. */
export const gifts: Feature = {
  key: 'ideas/gifts',
  slices,
  routes: {
    Ideas_Report_Score: () => import('./screens/Ideas_Report_Score'),
    Ideas_Report_List_Ideas: () => import('./screens/Ideas_Report_List_Ideas'),
    Ideas_Report_DuyetDoiQua: () => import('./screens/Ideas_Report_DuyetDoiQua'),
  },
  records: { Ideas_Report_Score: ({ viewDetail }) => viewDetail?.nguoiDK },
};
