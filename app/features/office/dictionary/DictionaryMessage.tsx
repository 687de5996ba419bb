/*
 * Shows the tab's dialog straight from the dictionary's slice, so other code opens it by writing
 * the dialog fields with updateDicState. One dialog serves both as a plain message and as the
 * question before a deletion; isDelete decides which of the two a confirmation answers.
 */
import { AlertModal } from '@/components/alerts/AlertModal';
import { AppGlobals } from '@/notices/AppGlobals';
import { dispatch, dispatchAndWait } from '@/store/dispatch';
import { useAppSelector } from '@/store/hooks';

import { onDeleteDictionary, updateDicState } from './actions';

const close = () => dispatch(updateDicState({ showModalOther: false, isDelete: false }));

/** What the tab has to say, or asks before it deletes a term. */
export function DictionaryMessage() {
  const held = useAppSelector(state => state.DictionaryReducer);
  const { isDelete, selectedWord } = held;
  return (
    <AlertModal
      visible={held.showModalOther}
      icon={held.iconModal}
      showTitle
      title={held.titleOtherModal}
      message={held.messageOtherModal}
      showConfirmButton
      confirmButtonText={held.showCancelButtonModal ? 'Xóa' : undefined}
      onConfirm={() => {
        // Closing sets isDelete to false in the store, but the constants tested below were read at
        // render, so they still hold what the user has just confirmed.
        close();
        if (isDelete && selectedWord)
          void AppGlobals.coverUntil(dispatchAndWait(onDeleteDictionary(selectedWord)));
      }}
      showCancelButton={held.showCancelButtonModal}
      cancelButtonText="Huỷ"
      onCancel={close}
    />
  );
}
