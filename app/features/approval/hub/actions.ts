import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { HomeApprovalSlice } from './slice';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).HomeApprovalSagas);

export const getPermissionApprovalStart = action('GET_PERMISSION_APPROVAL_START');
export const getPermissionApprovalStop = HomeApprovalSlice.actions.homeApprovalReceivedDataSuccess;
