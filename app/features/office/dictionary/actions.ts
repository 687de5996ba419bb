/*
 * Creates the actions that the workers in sagas.ts answer and passes on updateDicState from the
 * slice. The sagas are reached through a dynamic import inside a function, as sagas.ts itself
 * imports this module.
 */
import { actionsOf } from '@/store/actions';

import { DictionarySlice } from './slice';
import { type DictionaryEntry, type DictionaryType, PREFIX } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).DictionarySagas);

export const { updateDicState } = DictionarySlice.actions;

/**
 * Without arguments this asks for the first page of an empty search in type 0, which covers all
 * types.
 */
export const getListDictionary = action(
  'DIC_GET_LIST',
  (loadMore: boolean = false, wordSearch: string = '', idType: number = 0) => ({
    loadMore,
    wordSearch,
    idType,
  }),
);

/** `known` has the term as it was when the user started, and all versions sent without getting a response. */
export const onEditDictionary = action(
  'DIC_EDIT',
  (entry: DictionaryEntry, onSuccess: () => void, known: readonly DictionaryEntry[]) => ({
    payload: entry,
    onSuccess,
    known,
  }),
);

export const onDeleteDictionary = action('DIC_DELETE', (entry: DictionaryEntry, onSuccess?: () => void) => ({
  payload: entry,
  onSuccess,
}));

export const onGetListTypeDictionary = action(
  'DIC_GET_LIST_TYPE',
  (onSuccess?: (types: readonly DictionaryType[]) => void) => ({ onSuccess }),
);
