import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { replyNotice } from '@/components/documents/replyNotice';
import { useRecord } from '@/components/documents/useRecord';
import { reloadShown, useRead } from '@/components/hooks/useRead';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { dispatch, useAppSelector } from '@/store/hooks';

import { texts } from '../../texts';
import { getMaHangDetail, putMaHangDetail } from '../actions';
import { ImportLines } from '../ImportLines';
import { ListProductSlice } from '../slice';
import type { NhapKhoTPItem } from '../types';
import { linesRefusal, updateOf } from '../update';

/** Corrects the quantities of an import, and where its cartons stand. */
export default function ListBoxImport() {
  const { id_NhapKho } = useParams<'ListBoxImport'>();
  const { nhapKho } = useAppSelector(state => state.ListProductReducer);
  const held = useRecord(nhapKho, id_NhapKho, record => record.id_NhapKho);
  const load = getMaHangDetail({ id_NhapKho });
  const { read } = useRead(held ? undefined : load, { reloads: false });
  const { isFocused } = useNavigation();
  return (
    <FeatureScreen slice={ListProductSlice} title={texts.listBoxImport}>
      {held && (
        <Lines key={id_NhapKho} held={held} onStored={() => (isFocused() ? read(load) : reloadShown())} />
      )}
    </FeatureScreen>
  );
}

interface Props {
  held: NhapKhoTPItem;
  /** After the user has read the back end's answer. */
  onStored: () => void;
}

function Lines({ held, onStored }: Props) {
  const { listViTri, ...read } = useAppSelector(state => state.ListProductReducer);
  // What is typed stays, whatever is read meanwhile.
  const [listMauCo, setMauCo] = useState([...read.listMauCo]);
  const [listCarton, setCarton] = useState([...read.listCarton]);
  const save = () => {
    const refusal = linesRefusal({ listMauCo, listCarton });
    if (refusal) return void dialogs.tell('Lỗi', refusal, 'warning');
    dispatch(
      putMaHangDetail(
        updateOf(held, { listMauCo, listCarton }),
        reply => void replyNotice(reply).then(onStored),
      ),
    );
  };
  return (
    <>
      <FormScrollView>
        <ImportLines
          hangTreo={held.hangTreo}
          {...{ listMauCo, listCarton, listViTri }}
          onChangeMauCo={setMauCo}
          onChangeCarton={setCarton}
        />
      </FormScrollView>
      <ButtonBar buttons={[{ label: 'Cập nhật', onPress: save }]} />
    </>
  );
}
