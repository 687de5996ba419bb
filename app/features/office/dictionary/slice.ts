import type { AlertIcon } from '@/components/alerts/AlertCard';
import { featureSlice } from '@/store/featureSlice';
import { emptyPage } from '@/store/pagedList';

import type { DictionaryEntry, DictionaryType } from './types';

/** Terms of every field of work are looked through. */
export const everyType: DictionaryType = { id_Dictionary_Type: 0, name: 'Tất cả' };

export const DictionarySlice = featureSlice(
  'Dictionary',
  {
    data: emptyPage<DictionaryEntry>(),
    listTypes: [] as DictionaryType[],
    searchingWord: '',
    itemFilter: everyType,
    /** The entry that is being changed or deleted. */
    selectedWord: null as DictionaryEntry | null,
    showModalAddEdit: false,
    /** The form enters a new term. */
    isAdd: false,
    /** The tab's dialog: a message, or the question before a deletion. */
    showModalOther: false,
    iconModal: 'warning' as AlertIcon,
    titleOtherModal: '',
    messageOtherModal: '',
    showCancelButtonModal: false,
    isDelete: false,
  },
  { creators: 'Dic' },
);
