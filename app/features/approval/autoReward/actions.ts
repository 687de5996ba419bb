import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { KhenThuongFilter, RunId } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).AutoRewardSagas);

export const getListKhenThuongTuDong = action(
  'GET_LIST_KHEN_THUONG_TU_DONG',
  (param: KhenThuongFilter, loadMore: boolean) => ({ param, loadMore }),
);

export const getKhenThuongTuDongDetail = action('GET_KHEN_THUONG_TU_DONG_DETAIL', (param: RunId) => ({
  param,
}));
