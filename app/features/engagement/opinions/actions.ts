import { actionsOf } from '@/store/actions';

import { PREFIX } from './slice';
import type { OpinionQuery } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).SupportCongDoanSagas);

export const getListSupportCongDoan = action(
  'GET_LIST_SUPPORT_CONG_DOAN',
  (query: OpinionQuery, loadMore: boolean) => ({ query, loadMore }),
);
