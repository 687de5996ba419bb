import { actionsOf } from '@/store/actions';

import { PREFIX } from '../types';
import type { PackingListFilter } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ExportProductSagas);

export const getListPackingListXuat = action(
  'GET_LIST_PACKINGLIST_XUAT',
  (query: PackingListFilter, loadMore: boolean) => ({ query, loadMore }),
);
