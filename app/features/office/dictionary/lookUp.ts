import { AppStore } from '@/store/AppStore';

import { getListDictionary, updateDicState } from './actions';

/** Looks for another text, or in another field of work. */
export function lookUp(
  wanted: Partial<Pick<App.State['DictionaryReducer'], 'searchingWord' | 'itemFilter'>>,
) {
  const held = AppStore.getState().DictionaryReducer;
  const { searchingWord, itemFilter } = { ...held, ...wanted };
  const type = itemFilter.id_Dictionary_Type;
  const isSame = searchingWord === held.searchingWord && type === held.itemFilter.id_Dictionary_Type;
  // The list reloads by itself when the search changes; repeating the same search has to reload it explicitly.
  AppStore.dispatch(
    isSame ? getListDictionary(false, searchingWord, type) : updateDicState({ searchingWord, itemFilter }),
  );
}
