/*
 * Shows the dictionary terms found for the current search and type, page by page, with the ways to
 * add, change and delete them. Search, filter, selected word and the flags for the dialogs live in
 * the store; only the term whose menu is open is local state. A choice from that menu sets flags
 * in the store, and the dialogs rendered below the list follow them. Saving runs through `save`,
 * which picks the action for a new or a stored word.
 */
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { useLoad } from '@/components/hooks/useLoad';
import { type ChoiceEntry, ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { usePagedList } from '@/components/lists/usePagedList';
import { Strings } from '@/i18n';
import { AppGlobals } from '@/notices/AppGlobals';
import { dispatch } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';
import { AppColors, AppMetrics } from '@/theme';
import { phrase } from '@/utils/phrase';

import { getListDictionary, onEditDictionary, onGetListTypeDictionary, updateDicState } from './actions';
import { DictionaryEntryModal } from './DictionaryEntryModal';
import { DictionaryMessage } from './DictionaryMessage';
import { DictionaryTypeFilter } from './DictionaryTypeFilter';
import { EntryRow } from './EntryRow';
import { canAdminDictionary } from './permissions';
import { onAddDictionary } from './requests';
import { mayFileUnder, typesToFileUnder } from './rules';
import { type DictionaryEntry, type DictionaryType, type DictionaryWord, idOf } from './types';

interface Question {
  wordSearch: string;
  idType: number;
}

/**
 * Brings the question into the order of arguments that the list action expects, for `usePagedList`
 * to call.
 */
const ask = ({ wordSearch, idType }: Question, loadMore: boolean) =>
  getListDictionary(loadMore, wordSearch, idType);

/**
 * Sets `isAdd` along with the word, as a value left over from adding would open a blank form
 * instead.
 */
const edit = (selectedWord: DictionaryEntry) =>
  dispatch(updateDicState({ selectedWord, isAdd: false, showModalAddEdit: true }));

const add = () => dispatch(updateDicState({ selectedWord: null, isAdd: true, showModalAddEdit: true }));

/**
 * Leaves `selectedWord` and `isAdd` alone; hiding the form is enough, since it then gets no word.
 */
const close = () => dispatch(updateDicState({ showModalAddEdit: false }));

/**
 * Deletes nothing yet: it only stores the question and the word that it is about.
 */
function askToDelete(selectedWord: DictionaryEntry) {
  const { titleDelete, askDelete } = Strings.screens.dictionary.modal;
  dispatch(
    updateDicState({
      selectedWord,
      isDelete: true,
      showModalOther: true,
      iconModal: 'warning',
      titleOtherModal: titleDelete,
      messageOtherModal: `${selectedWord.engWord}\n${askDelete}`,
      showCancelButtonModal: true,
    }),
  );
}

/**
 * The two rights are independent: changing depends on the type of the entry, deleting on the
 * user's role. The result may be empty.
 */
function deedsOf(entry: DictionaryEntry) {
  const deeds: ChoiceEntry[] = [];
  if (mayFileUnder(entry.idTypeOfDic))
    deeds.push({ icon: 'create-outline', text: 'Sửa', color: AppColors.blue, onPress: () => edit(entry) });
  if (canAdminDictionary())
    deeds.push({
      icon: 'trash-outline',
      text: 'Xóa',
      color: AppColors.red,
      onPress: () => askToDelete(entry),
    });
  return deeds;
}

/**
 * A new word has no such key at all, so its presence alone tells the two kinds apart.
 */
const isStored = (word: DictionaryWord): word is DictionaryEntry => 'id_Dictionary' in word;

/** Preselects the type if there is only one. */
const newWord = (types: readonly DictionaryType[]): DictionaryWord => ({
  engWord: '',
  vnWord: '',
  idTypeOfDic: types.length === 1 ? types[0].id_Dictionary_Type : 0,
});

/** Names the type of the new term, as the list may be limited to another type or search. */
const tellAdded = ({ engWord, idTypeOfDic }: DictionaryWord, types: readonly DictionaryType[]) =>
  AppGlobals.showToast({
    type: 'success',
    text1: `Đã thêm "${engWord.trim()}"`,
    text2: phrase`Ngành: ${types.find(({ id_Dictionary_Type }) => id_Dictionary_Type === idTypeOfDic)?.name}`,
  });

/** The terms that were looked for, and what the user may do about them. */
export function DictionaryList() {
  const held = useAppSelector(state => state.DictionaryReducer);
  const { data, requesting, listTypes, searchingWord, itemFilter, selectedWord } = held;
  const [chosen, setChosen] = useState<DictionaryEntry>();
  const types = useLoad(onGetListTypeDictionary());
  // Made from the store at each render, so a new search or type reaches the list without further
  // steps.
  const question = { wordSearch: searchingWord, idType: itemFilter.id_Dictionary_Type };
  const list = usePagedList({ ...data, requesting }, ask, question);
  // Needs no dependencies: `setChosen` never changes and the rest is defined outside the
  // component. Rows thus keep the same render function.
  const renderEntry = useCallback(
    ({ item }: { item: DictionaryEntry }) => (
      <EntryRow entry={item} deeds={deedsOf(item)} onMore={() => setChosen(item)} />
    ),
    [],
  );
  // If the user may file under no type, this is empty and the button for adding is not shown.
  const ownTypes = typesToFileUnder(listTypes);
  const isSelected = (entry: DictionaryEntry) => selectedWord !== null && idOf(entry) === idOf(selectedWord);
  // The copy in the list goes before `selectedWord`, which may be older; the latter serves when
  // the term is no longer among the results. The last step turns null into undefined, which the
  // form takes as no word.
  const word = held.isAdd ? newWord(ownTypes) : (data.results.find(isSelected) ?? selectedWord ?? undefined);
  // A changed word goes with those known versions that have an id. A new one is followed by a
  // reload of the list, but only once the request calls back.
  const save = (entered: DictionaryWord | DictionaryEntry, known: readonly DictionaryWord[]) =>
    isStored(entered)
      ? onEditDictionary(entered, close, known.filter(isStored))
      : onAddDictionary(entered, () => {
          close();
          tellAdded(entered, listTypes);
          list.onRefresh();
        });

  return (
    <>
      <DictionaryTypeFilter read={types} />
      <AppFlatList
        {...list}
        keyExtractor={entry => String(idOf(entry))}
        renderItem={renderEntry}
        flatListProps={{ contentContainerStyle: styles.list }}
      />
      {ownTypes.length > 0 && (
        <FloatingButton label={Strings.screens.dictionary.modal.titleAdd} onPress={add} />
      )}
      <ChoiceSheet
        visible={chosen !== undefined}
        onClose={() => setChosen(undefined)}
        title={chosen?.engWord}
        entries={chosen ? deedsOf(chosen) : []}
      />
      <DictionaryEntryModal
        word={held.showModalAddEdit ? word : undefined}
        listTypes={listTypes}
        onSave={save}
        onExitModal={close}
      />
      <DictionaryMessage />
    </>
  );
}

const styles = StyleSheet.create({
  list: { padding: AppMetrics.padding / 2 },
});
