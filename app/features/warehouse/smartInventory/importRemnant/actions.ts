import { actionsOf } from '@/store/actions';

import type { PhieuNhapFilter } from '../imports/types';
import { PREFIX } from '../types';
import type { IssuedFilter } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ImportRemnantSagas);

export const getListImportInventory = action(
  'GET_LIST_IMPORT_INVENTORY',
  (query: PhieuNhapFilter, loadMore: boolean) => ({ query, loadMore }),
);

export const getDataCreateImportRemmant = action(
  'GET_DATA_CREATE_IMPORT_REMMANT',
  (query: IssuedFilter, loadMore: boolean) => ({ query, loadMore }),
);
