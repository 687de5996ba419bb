/*
 * Shows the dictionary under a search header. The header's word goes into the store and
 * DictionaryList is given no props, so the search reaches the list through the slice. The total
 * takes the same way: the callback of its request sets the texts and flags of a modal in the
 * store.
 */
import { useEffect } from 'react';

import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { dispatch } from '@/store/hooks';

import { onGetTotalDictionary, updateDicState } from '../actions';
import { DictionaryList } from '../DictionaryList';
import { DictionarySearchHeader } from '../DictionarySearchHeader';
import { DictionarySlice, everyType } from '../slice';

const showTotal = () =>
  dispatch(
    onGetTotalDictionary(total =>
      dispatch(
        updateDicState({
          iconModal: 'success',
          showModalOther: true,
          titleOtherModal: Strings.screens.dictionary.modal.titleTotalWord,
          messageOtherModal: `${total} từ`,
          showCancelButtonModal: false,
          isDelete: false,
        }),
      ),
    ),
  );

export default function DictionaryScreen() {
  // Resets the search of an earlier visit, since the store outlives the screen. The void matters:
  // an effect may return nothing but a cleanup function, and dispatch's result isn't one.
  useEffect(() => void dispatch(updateDicState({ searchingWord: '', itemFilter: everyType })), []);
  return (
    <FeatureScreen
      slice={DictionarySlice}
      busy={false}
      header={
        <DictionarySearchHeader
          onSearch={searchingWord => dispatch(updateDicState({ searchingWord }))}
          onShowTotal={showTotal}
        />
      }
    >
      <DictionaryList />
    </FeatureScreen>
  );
}
