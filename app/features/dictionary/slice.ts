/*
 * Holds the dictionary's state: a paged list of entries and the entry types, both empty at first.
 */
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import { type DictionaryEntry, type DictionaryType, PREFIX } from './types';

export const DictionarySlice = featureSlice('Dic', PREFIX, 'DIC', {
  data: emptyPage<DictionaryEntry>(),
  listTypes: [] as DictionaryType[],
});
