import { Endpoints } from '@/config/endpoints';
import { lineChecks } from '@/features/quality/qaLeader/lineChecks';

import { AIDashboardSlice, PREFIX } from './slice';

const { updateAIDashboardState } = AIDashboardSlice.actions;

/** The checks of the sewing lines, for what the dashboard is yet to show of them. */
export const dashboardChecks = lineChecks({
  name: 'AIDashboard',
  prefix: PREFIX,
  stem: 'AI_DASHBOARD',
  slice: AIDashboardSlice,
  heldChecks: ({ AIDashboardReducer }) => AIDashboardReducer.data,
  holdChecks: data => updateAIDashboardState({ data }),
  holdUnits: (lst_dv_pb, maHang_AIDashboard) => updateAIDashboardState({ lst_dv_pb, maHang_AIDashboard }),
  results: Endpoints.QA_LEADER_KET_QUA_V2,
  save: Endpoints.QA_LEADER_UPDATE_KET_QUA,
});
