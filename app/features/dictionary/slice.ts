import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { ALL_TYPES, type DictionaryEntry, type DictionaryType, PREFIX } from './types';

export const DictionarySlice = featureSlice('Dic', PREFIX, 'DIC', {
  data: emptyPage<DictionaryEntry>(),
  listTypes: [] as DictionaryType[],
  searchingWord: '',
  itemFilter: ALL_TYPES,
});
