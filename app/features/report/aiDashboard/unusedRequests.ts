/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { Endpoints } from '@/config/endpoints';
import { checksPage, lineChecks } from '@/features/quality/qaLeader/lineChecks';
import { pagesOf } from '@/store/pages';

import { AIDashboardSlice } from './slice';

const { updateAIDashboardState } = AIDashboardSlice.actions;

const checks = lineChecks({
  name: 'AIDashboard',
  prefix: 'app/features/ai_dashboard/',
  stem: 'AI_DASHBOARD',
  slice: AIDashboardSlice,
  holdUnits: (lst_dv_pb, maHang_AIDashboard) => updateAIDashboardState({ lst_dv_pb, maHang_AIDashboard }),
  results: Endpoints.QA_LEADER_KET_QUA_V2,
  save: Endpoints.QA_LEADER_UPDATE_KET_QUA,
});

/** The checks of the sewing lines, which the dashboard doesn't show yet. */
export const dashboardChecks = {
  ...checks,
  get_ListKiemTraByDonViID: pagesOf(AIDashboardSlice)('AI_DASHBOARD_LIST_KIEMTRA', 'data', checksPage),
};
