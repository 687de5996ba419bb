/*
 * Defines the action for clocking in or out; its sagas are imported on demand, not together with
 * this module.
 */
import { actionsOf } from '@/store/actions';

import type { Direction } from './types';

const action = actionsOf('app/features/cham_cong/', async () => (await import('./sagas')).ChamCongSagas);

export const setChamCong = action('CHAM_CONG_IN_OUT', (status: Direction, onSuccess: () => void) => ({
  status,
  onSuccess,
}));
