/*
 * Makes the action that asks for the details of the run a `RunId` names.
 */
import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { RunId } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).AutoRewardSagas);

export const getKhenThuongTuDongDetail = action('GET_KHEN_THUONG_TU_DONG_DETAIL', (param: RunId) => ({
  param,
}));
