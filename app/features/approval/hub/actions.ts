import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).HomeApprovalSagas);

export const getPermissionApprovalStart = action('GET_PERMISSION_APPROVAL_START');
