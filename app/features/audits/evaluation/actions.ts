/*
 * Defines the action that loads permissions, its sagas behind a dynamic import.
 */
import { actionsOf } from '@/store/actions';

import { PREFIX } from './slice';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).EvaluationSagas);

export const loadPermissions = action('EVALUATION_LOAD_PERMISSIONS');
