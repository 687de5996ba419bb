import { actionsOf } from '@/store/actions';

import type { SuggestionFilter } from '../documents/types';
import { PREFIX } from '../types';
import type { LenhCapFilter } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).LenhCapNguyenLieuSagas);

export const getListExportMaterial = action(
  'GET_LIST_EXPORT_MATERRIAL_START',
  (query: LenhCapFilter, loadMore: boolean) => ({ query, loadMore }),
);

export const getListExportSuggesstion = action(
  'GET_LIST_PACKINGLIST_ITEM_DETAIL_SUGGESTION',
  (query: SuggestionFilter, loadMore: boolean) => ({ query, loadMore }),
);
