import { call, put, select } from '@/store/effects';
import { nextPage } from '@/store/nextPage';
import { replaceById, withoutRow } from '@/store/pagedList';
import { deletes, latest, sets, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';
import { withChanges } from '@/utils/merge';

import * as actions from './actions';
import { askEntries, askTypes, editEntry, removeEntry } from './requests';
import { DictionarySlice } from './slice';
import type { DictionaryEntry } from './types';

const idOf = ({ id_Dictionary }: DictionaryEntry) => id_Dictionary;

/** All of a term goes back: what others have changed since it was listed stays. */
async function onNewest(entry: DictionaryEntry, begun: DictionaryEntry) {
  const { data } = await askEntries({ page: 1, search: begun.engWord, idType: 0 });
  return withChanges(entry, begun, data.results.find(found => idOf(found) === idOf(entry)) ?? begun);
}

const held = () => select(state => state.DictionaryReducer.data);

export const DictionarySagas: WatcherList = [
  latest(
    actions.getListDictionary,
    sliceWorker(DictionarySlice, function* ({ loadMore, wordSearch, idType }) {
      if (loadMore && !(yield* held()).next) return;
      const [data] = yield* nextPage({
        held: state => state.DictionaryReducer.data,
        loadMore,
        ask: page => askEntries({ page, search: wordSearch, idType }),
        rowsOf: ({ results }) => results,
        idOf,
      });
      yield* put(actions.updateDicState({ data }));
    }),
  ),
  sets(
    actions.onEditDictionary,
    sliceWorker(DictionarySlice, function* ({ payload, onSuccess }) {
      const { selectedWord } = yield* select(state => state.DictionaryReducer);
      const entry = selectedWord ? yield* call(onNewest, payload, selectedWord) : payload;
      yield* call(editEntry, entry);
      // It shows where it stands in the list, which keeps its place.
      const data = yield* held();
      yield* put(
        actions.updateDicState({ data: { ...data, results: replaceById(data.results, entry, idOf) } }),
      );
      answer(onSuccess);
    }),
  ),
  deletes(
    actions.onDeleteDictionary,
    sliceWorker(DictionarySlice, function* ({ payload, onSuccess }) {
      yield* call(removeEntry, payload);
      yield* put(actions.updateDicState({ data: withoutRow(yield* held(), idOf(payload), idOf) }));
      answer(onSuccess);
    }),
    ({ payload }) => idOf(payload),
  ),
  latest(
    actions.onGetListTypeDictionary,
    sliceWorker(DictionarySlice, function* ({ onSuccess }) {
      const { data } = yield* call(askTypes);
      const listTypes = data.results;
      yield* put(actions.updateDicState({ listTypes }));
      answer(onSuccess, listTypes);
    }),
  ),
];
