import { actionsOf } from '@/store/actions';

import { type BranchDay, type Direction, PREFIX } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ChamCongSagas);

export const getList = action('CHAM_CONG_GET_LIST', (data: BranchDay, loadMore: boolean) => ({
  data,
  loadMore,
}));
export const getOne = action('CHAM_CONG_GET_ONE', (_: object, loadMore: boolean) => ({ loadMore }));

export const setChamCong = action('CHAM_CONG_IN_OUT', (status: Direction, onSuccess: () => void) => ({
  status,
  onSuccess,
}));
