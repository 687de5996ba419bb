import { actionsOf } from '@/store/actions';

import type { PhieuNhapFilter } from '../imports/types';
import { PREFIX } from '../types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).ImportInternalSagas);

export const getListImportInternal = action(
  'GET_LIST_IMPORT_INTERNAL_START',
  (query: PhieuNhapFilter, loadMore: boolean) => ({ query, loadMore }),
);
