import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { FloatingButton } from '@/components/buttons/FloatingButton';
import { useRead } from '@/components/hooks/useRead';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { type ChoiceEntry, ChoiceSheet } from '@/components/layers/ChoiceSheet';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { usePagedList } from '@/components/lists/usePagedList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { dispatch, useAppSelector } from '@/store/hooks';
import { AppColors, AppMetrics, commonStyles } from '@/theme';

import {
  getListDictionary,
  onAddDictionary,
  onDeleteDictionary,
  onEditDictionary,
  onGetListTypeDictionary,
  onGetTotalDictionary,
} from '../actions';
import { DictionaryEntryModal } from '../DictionaryEntryModal';
import { DictionarySearchHeader } from '../DictionarySearchHeader';
import { EntryRow } from '../EntryRow';
import { canAdminDictionary } from '../permissions';
import { mayFileUnder, typesToFileUnder } from '../rules';
import { DictionarySlice } from '../slice';
import type { DictionaryEntry, DictionaryWord } from '../types';

const ALL = 0;

interface Question {
  wordSearch: string;
  idType: number;
}

const ask = ({ wordSearch, idType }: Question, loadMore: boolean) =>
  getListDictionary(loadMore, wordSearch, idType);

const showTotal = () =>
  dispatch(
    onGetTotalDictionary(
      total => void dialogs.tell(Strings.screens.dictionary.modal.titleTotalWord, `${total} từ`, 'success'),
    ),
  );

async function remove(entry: DictionaryEntry) {
  const { titleDelete, askDelete } = Strings.screens.dictionary.modal;
  if (await dialogs.ask(titleDelete, `${entry.engWord}\n${askDelete}`, ['Xoá', 'Huỷ']))
    dispatch(onDeleteDictionary(entry));
}

export default function Dictionary() {
  const { data, listTypes, requesting } = useAppSelector(state => state.DictionaryReducer);
  const [question, setQuestion] = useState<Question>({ wordSearch: '', idType: ALL });
  const [edited, setEdited] = useState<DictionaryWord | DictionaryEntry>();
  const [chosen, setChosen] = useState<DictionaryEntry>();
  const types = useRead(onGetListTypeDictionary());
  const list = usePagedList({ ...data, requesting }, ask, question);
  const refresh = () => {
    list.onRefresh();
    // Without them nobody could add a term.
    if (types.state === 'failed') types.read();
  };

  const deedsOf = useCallback((entry: DictionaryEntry) => {
    const deeds: ChoiceEntry[] = [];
    if (mayFileUnder(entry.idTypeOfDic))
      deeds.push({
        icon: 'create-outline',
        text: 'Sửa',
        color: AppColors.blue,
        onPress: () => setEdited(entry),
      });
    if (canAdminDictionary())
      deeds.push({
        icon: 'trash-outline',
        text: 'Xoá',
        color: AppColors.red,
        onPress: () => void remove(entry),
      });
    return deeds;
  }, []);
  const renderEntry = useCallback(
    ({ item }: { item: DictionaryEntry }) => (
      <EntryRow entry={item} deeds={deedsOf(item)} onMore={() => setChosen(item)} />
    ),
    [deedsOf],
  );
  const ownTypes = typesToFileUnder(listTypes);
  const close = () => setEdited(undefined);
  const save = (word: DictionaryWord | DictionaryEntry) =>
    'id_Dictionary' in word
      ? onEditDictionary(word, close)
      : onAddDictionary(word, () => {
          close();
          list.onRefresh();
        });

  return (
    <FeatureScreen
      slice={DictionarySlice}
      busy={false}
      header={
        <DictionarySearchHeader
          onSearch={wordSearch => setQuestion(held => ({ ...held, wordSearch }))}
          onShowTotal={showTotal}
        />
      }
    >
      <ChoiceChips
        label="Ngành"
        inLine
        entries={[
          { id: ALL, name: Strings.common.all },
          ...listTypes.map(({ id_Dictionary_Type, name }) => ({ id: id_Dictionary_Type, name })),
        ]}
        isChosen={id => id === question.idType}
        onPress={idType => setQuestion(held => ({ ...held, idType }))}
      />
      <GestureHandlerRootView style={commonStyles.flex}>
        <AppFlatList
          {...list}
          onRefresh={refresh}
          keyExtractor={({ id_Dictionary }) => String(id_Dictionary)}
          renderItem={renderEntry}
          flatListProps={{ contentContainerStyle: styles.list }}
        />
      </GestureHandlerRootView>
      {ownTypes.length > 0 && (
        <FloatingButton
          label={Strings.screens.dictionary.modal.titleAdd}
          color={AppColors.secondary}
          onPress={() =>
            setEdited({
              engWord: '',
              vnWord: '',
              // Who has one type to choose from needn't choose.
              idTypeOfDic: ownTypes.length === 1 ? ownTypes[0].id_Dictionary_Type : ALL,
            })
          }
        />
      )}
      <ChoiceSheet
        visible={chosen !== undefined}
        onClose={() => setChosen(undefined)}
        title={chosen?.engWord}
        entries={chosen ? deedsOf(chosen) : []}
      />
      <DictionaryEntryModal word={edited} listTypes={listTypes} onSave={save} onExitModal={close} />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  list: { padding: AppMetrics.padding / 2 },
});
