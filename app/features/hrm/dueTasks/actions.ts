import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import { withData } from '../withData';
import type { DueItemGroup, DueTaskEntry } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).DueTaskSagas);

/** The due tasks on somebody's timeline. */
export const getHrm_Timeline_PendingToDay = action(
  'HRM_GET_TIMELINE_PENDING_TODAY',
  withData<{ maNSCheck: string }, readonly DueTaskEntry[]>,
);
/** How far the items are that somebody's tasks are about. */
export const getHrm_Timeline_PendingUser = action(
  'HRM_GET_TIMELINE_PENDING_USER',
  withData<{ listMaHang: string[]; maNSCheck: string }, readonly DueItemGroup[]>,
);
