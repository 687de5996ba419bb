/*
 * Puts the tab together: a header that hands a submitted text to lookUp, and the list below it.
 * The total is fetched on request and shown through the slice's dialog fields, so the screen keeps
 * no state of its own.
 */
import { useEffect } from 'react';

import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { AppGlobals } from '@/notices/AppGlobals';
import { dispatch, dispatchAndWait } from '@/store/dispatch';

import { updateDicState } from '../actions';
import { DictionaryList } from '../DictionaryList';
import { DictionarySearchHeader } from '../DictionarySearchHeader';
import { lookUp } from '../lookUp';
import { onGetTotalDictionary } from '../requests';
import { DictionarySlice, everyType } from '../slice';

/**
 * isDelete is reset as well, since confirming the dialog while it is set would delete the selected
 * term. A total of 0 is shown as a number; only undefined counts as not known.
 */
const tellTotal = ({ total }: { total?: number }) =>
  dispatch(
    updateDicState({
      iconModal: 'success',
      showModalOther: true,
      titleOtherModal: Strings.screens.dictionary.modal.titleTotalWord,
      messageOtherModal: total === undefined ? Strings.common.notKnown : `${total} từ`,
      showCancelButtonModal: false,
      isDelete: false,
    }),
  );

const showTotal = () => void AppGlobals.coverUntil(dispatchAndWait(onGetTotalDictionary(tellTotal)));

export default function DictionaryScreen() {
  // Runs once on mounting, so a search left in the store by an earlier visit doesn't carry over.
  // The void keeps dispatch's result from being returned to React as a cleanup function.
  useEffect(() => void dispatch(updateDicState({ searchingWord: '', itemFilter: everyType })), []);
  return (
    <FeatureScreen
      slice={DictionarySlice}
      busy={false}
      header={
        <DictionarySearchHeader
          onSearch={searchingWord => lookUp({ searchingWord })}
          onShowTotal={showTotal}
        />
      }
    >
      <DictionaryList />
    </FeatureScreen>
  );
}
