import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { PhieuRaCongFilter } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).GatePassSagas);

export const getListPhieuXuatRaCong = action(
  'GET_LIST_PHIEU_XUAT_RA_CONG',
  (param: PhieuRaCongFilter, loadMore: boolean) => ({ param, loadMore }),
);
