/*
 * Answers the actions for loading pages and types, editing and deleting. The workers that edit,
 * delete or load types call the server first and write to the slice afterwards, so a call that
 * throws never reaches the put. Where a row is replaced or removed, the list is read again after
 * the call, and a given callback runs last, when the slice is up to date.
 */
import { resolveConflicts } from '@/conflicts/resolveConflicts';
import { Strings } from '@/i18n';
import { call, put, select } from '@/store/effects';
import { fetchPage } from '@/store/fetchPage';
import { replaceById, requestKeyOf, withoutRow } from '@/store/pagedList';
import { deletes, latest, updates, type WatcherList } from '@/store/watchers';
import { invokeCallback, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { askEntries, askTypes, editEntry, removeEntry } from './requests';
import { DictionarySlice } from './slice';
import { type DictionaryEntry, type DictionaryType, idOf } from './types';

/**
 * Loads the current version of a term. Searches for all known versions of its texts, as a colleague may have
 * changed them.
 */
async function askEntry(known: readonly DictionaryEntry[]) {
  // The Set drops repeated texts: the versions bolt/a and bolt/b give bolt, a, bolt, b, and so
  // three searches instead of four. They run one after another and stop at the first that finds
  // the term.
  for (const search of new Set(known.flatMap(({ engWord, vnWord }) => [engWord, vnWord]))) {
    const { data } = await askEntries({ page: 1, search, idType: 0 });
    // Identity is taken from the first version, so known must not be empty.
    const found = data.results.find(entry => idOf(entry) === idOf(known[0]));
    if (found) return found;
  }
  // When no search has the term on its first page, the first known version counts as the current
  // one.
  return known[0];
}

/** The request contains the whole term, so colleagues' changes are merged in first. */
async function onNewest(
  entry: DictionaryEntry,
  known: readonly DictionaryEntry[],
  types: readonly DictionaryType[],
) {
  const { engText, viText } = Strings.screens.dictionary.modal;
  const nameOf = ({ idTypeOfDic }: DictionaryEntry) =>
    types.find(({ id_Dictionary_Type }) => id_Dictionary_Type === idTypeOfDic)?.name;
  return resolveConflicts(entry, known, await askEntry(known), {
    id_Dictionary: null,
    engWord: engText,
    vnWord: viText,
    idTypeOfDic: theirs => `Ngành: ${nameOf(theirs)}`,
  });
}

const held = () => select(state => state.DictionaryReducer.data);

export const DictionarySagas: WatcherList = [
  latest(
    actions.getListDictionary,
    sliceWorker(DictionarySlice, function* ({ loadMore, wordSearch, idType }) {
      // When the held list has no next page, the worker ends before it sends a request.
      if (loadMore && !(yield* held()).next) return;
      const [rows] = yield* fetchPage({
        held: state => state.DictionaryReducer.data,
        loadMore,
        ask: page => askEntries({ page, search: wordSearch, idType }),
        rowsOf: ({ results }) => results,
        idOf,
      });
      // The key is built with loadMore false for later pages too, so all pages of one search carry
      // the same key. Page 3 of bolt in type 2 gets the key of getListDictionary(false, 'bolt',
      // 2).
      const answers = requestKeyOf(actions.getListDictionary(false, wordSearch, idType));
      yield* put(actions.updateDicState({ data: { ...rows, requestKey: answers } }));
    }),
  ),
  updates(
    actions.onEditDictionary,
    sliceWorker(DictionarySlice, function* ({ payload, known, onSuccess }) {
      const { listTypes, itemFilter } = yield* select(state => state.DictionaryReducer);
      const entry = yield* call(onNewest, payload, known, listTypes);
      yield* call(editEntry, entry);
      // The list keeps its order, and the term its place. If the list is limited to another type, the term is
      // removed.
      const data = yield* held();
      // Filter 0 shows all types. With filter 2, a term moved to type 3 is tested against [0, 3]
      // and leaves the list; with filter 0 or 3 it stays.
      const stays = [0, entry.idTypeOfDic].includes(itemFilter.id_Dictionary_Type);
      yield* put(
        actions.updateDicState({
          data: stays
            ? { ...data, results: replaceById(data.results, entry, idOf) }
            : withoutRow(data, idOf(entry), idOf),
        }),
      );
      invokeCallback(onSuccess);
    }),
  ),
  deletes(
    actions.onDeleteDictionary,
    sliceWorker(DictionarySlice, function* ({ payload, onSuccess }) {
      yield* call(removeEntry, payload);
      // The list is read after the server has answered, so changes made to it during the request
      // are kept.
      yield* put(actions.updateDicState({ data: withoutRow(yield* held(), idOf(payload), idOf) }));
      invokeCallback(onSuccess);
    }),
  ),
  latest(
    actions.onGetListTypeDictionary,
    sliceWorker(DictionarySlice, function* ({ onSuccess }) {
      const { data } = yield* call(askTypes);
      const listTypes = data.results;
      yield* put(actions.updateDicState({ listTypes }));
      invokeCallback(onSuccess, listTypes);
    }),
  ),
];
