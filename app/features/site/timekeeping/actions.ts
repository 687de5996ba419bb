import { actionsOf } from '@/store/actions';

import { type Direction, PREFIX } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ChamCongSagas);

export const setChamCong = action('CHAM_CONG_IN_OUT', (status: Direction, onSuccess: () => void) => ({
  status,
  onSuccess,
}));
