import { useNavigation } from '@react-navigation/native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { replyNotice } from '@/components/documents/replyNotice';
import { useRecord } from '@/components/documents/useRecord';
import { reloadShown, useRead } from '@/components/hooks/useRead';
import { ReadSign } from '@/components/lists/ReadSign';
import { useTypedLines } from '@/components/quantities/useTypedLines';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { dispatch, useAppSelector } from '@/store/hooks';

import { texts } from '../../texts';
import { getMaHangDetail, putMaHangDetail } from '../actions';
import { ImportLines } from '../ImportLines';
import { ListProductSlice } from '../slice';
import { linesRefusal, updateOf } from '../update';

/** Corrects the quantities of an import, and where its cartons stand. */
export default function ListBoxImport() {
  const { id_NhapKho } = useParams<'ListBoxImport'>();
  const { nhapKho, listViTri, ...lines } = useAppSelector(state => state.ListProductReducer);
  const held = useRecord(nhapKho, id_NhapKho, record => record.id_NhapKho);
  const load = getMaHangDetail({ id_NhapKho });
  const { readOn, ...read } = useRead(held ? undefined : load, { reloads: false });
  const { isFocused } = useNavigation();
  const keyOf = ({ id }: { id: number }) => [id_NhapKho, id];
  const [listMauCo, setMauCo] = useTypedLines(held && lines.listMauCo, { keyOf });
  const [listCarton, setCarton] = useTypedLines(held && lines.listCarton, { keyOf });

  const save = () => {
    const refusal = linesRefusal({ listMauCo, listCarton });
    if (refusal) return void dialogs.tell('Lỗi', refusal, 'warning');
    const onStored = () => (isFocused() ? void readOn(load) : reloadShown());
    dispatch(
      putMaHangDetail(
        updateOf(held!, { listMauCo, listCarton }),
        reply => void replyNotice(reply).then(onStored),
      ),
    );
  };
  return (
    <FeatureScreen slice={ListProductSlice} title={texts.listBoxImport}>
      {held ? (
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
      ) : (
        <ReadSign of={read} failed={Strings.common.notKnown} />
      )}
    </FeatureScreen>
  );
}
