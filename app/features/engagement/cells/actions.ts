import { actionsOf } from '@/store/actions';

import { PREFIX } from './slice';
import type { MemberQuery } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).DangVienSagas);

export const getListDangVien = action(
  'DANG_VIEN_GET_LIST_DANG_VIEN',
  (query: MemberQuery, loadMore: boolean) => ({ query, loadMore }),
);
