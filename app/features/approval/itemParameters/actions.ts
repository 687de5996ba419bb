import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { ThongSoMaHangFilter } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ItemParametersSagas);

export const getListThongSoMaHang = action(
  'GET_LIST_THONG_SO_MA_HANG',
  (param: ThongSoMaHangFilter, loadMore: boolean) => ({ param, loadMore }),
);
