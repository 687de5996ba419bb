/*
 * Defines the permission action; its sagas are imported on demand.
 */
import { actionsOf } from '@/store/actions';

import { PREFIX } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).SafetyBookSagas);

export const onGetPermission = action('GET_PERMISSION');
