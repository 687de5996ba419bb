/*
 * Holds the hand-over list with the branches and departments that are read along with it. The saga
 * counts the next page from the list's state.
 */
import { loadingSlice } from '@/store/loadingSlice';
import { emptyPage } from '@/store/pagedList';

import { type ChiNhanh, DISMISS_ERROR, PREFIX } from '../types';
import type { BoPhanItem, GiaoNhanItem } from './types';

export const DeliverAndReceiveSlice = loadingSlice(
  'deliverAndReceive',
  `${PREFIX}DELIVER_AND_RECEIVE_GET_DATA`,
  {
    listGiaoNhan: emptyPage<GiaoNhanItem>(),
    listChiNhanh: [] as ChiNhanh[],
    listBoPhan: [] as BoPhanItem[],
  },
  DISMISS_ERROR,
);
