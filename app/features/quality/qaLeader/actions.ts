import { actionsOf } from '@/store/actions';

import { QALeaderSlice } from './slice';
import { type CauseSolution, type NotifiedDepartment, type NotifiedQuery, PREFIX } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).QALeaderSagas);

export const { updateQALeaderState } = QALeaderSlice.actions;

export const onGetListNguyenNhan_GiaiPhap = action(
  'QA_LEADER_NGUYEN_NHAN_GIAI_PHAP',
  (onSuccess?: (causes: CauseSolution[]) => void) => ({ onSuccess }),
);

export const onGetListXuLy_LoiChinh_Notify = action(
  'QA_LEADER_BPXL_NOTIFY',
  (data: NotifiedQuery, onSuccess: (departments: NotifiedDepartment[]) => void) => ({ data, onSuccess }),
);
