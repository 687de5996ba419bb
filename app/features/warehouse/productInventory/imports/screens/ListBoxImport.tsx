import { useNavigation } from '@react-navigation/native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { replyNotice } from '@/components/documents/replyNotice';
import { useRecord } from '@/components/documents/useRecord';
import { useForm } from '@/components/hooks/useForm';
import { useRead } from '@/components/hooks/useRead';
import { ReadSign } from '@/components/lists/ReadSign';
import { type Entered, useTypedLines } from '@/components/quantities/useTypedLines';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import type { AppAction } from '@/store/createReducer';
import { useAppSelector } from '@/store/hooks';
import { reloadShown } from '@/store/shown';

import { texts } from '../../texts';
import { getMaHangDetail, putMaHangDetail } from '../actions';
import { ImportLines } from '../ImportLines';
import { ListProductSlice } from '../slice';
import type { NhapKhoCartonItem, NhapKhoMauCoItem } from '../types';
import { linesRefusal, updateOf } from '../update';

interface Correction {
  pieces: Entered<NhapKhoMauCoItem>;
  cartons: Entered<NhapKhoCartonItem>;
}

const keyOf = ({ id }: { id: number }) => [id];

/** Corrects the quantities of an import, and where its cartons stand. */
export default function ListBoxImport() {
  const { id_NhapKho } = useParams<'ListBoxImport'>();
  const { nhapKho, listViTri, ...lines } = useAppSelector(state => state.ListProductReducer);
  const held = useRecord(nhapKho, id_NhapKho, record => record.id_NhapKho);
  const load = getMaHangDetail({ id_NhapKho });
  const { readNext, ...read } = useRead(held ? undefined : load, { reloads: false });
  const { isFocused } = useNavigation();
  const form = useForm<Correction>(
    { pieces: {}, cartons: {} },
    {
      send: (_, __, known): AppAction | void => {
        const refusal = linesRefusal({ listMauCo, listCarton });
        if (refusal) return void dialogs.tell('Lỗi', refusal, 'warning');
        const onRead = () => (isFocused() ? void readNext(load) : reloadShown());
        const versions = known.map(({ pieces, cartons }) =>
          updateOf(held!, { listMauCo: mauCoOf(pieces), listCarton: cartonOf(cartons) }),
        );
        return putMaHangDetail(versions, updateOf(held!, { listMauCo, listCarton }), reply => {
          form.load({ pieces: {}, cartons: {} });
          void replyNotice(reply).then(onRead);
        });
      },
    },
  );
  const [listMauCo, setMauCo, , mauCoOf] = useTypedLines(form, 'pieces', held && lines.listMauCo, { keyOf });
  const [listCarton, setCarton, , cartonOf] = useTypedLines(form, 'cartons', held && lines.listCarton, {
    keyOf,
  });
  return (
    <FeatureScreen slice={ListProductSlice} title={texts.listBoxImport}>
      {held ? (
        <>
          <InfoRow name={held.maHang} description={held.po_No} />
          <FormScrollView>
            <ImportLines
              hangTreo={held.hangTreo}
              listMauCo={listMauCo}
              listCarton={listCarton}
              listViTri={listViTri}
              onChangeMauCo={setMauCo}
              onChangeCarton={setCarton}
            />
          </FormScrollView>
          <ButtonBar
            buttons={[{ label: 'Cập nhật', disabled: form.sending, onPress: () => form.submit() }]}
          />
        </>
      ) : (
        <ReadSign of={read} failed={Strings.common.notKnown} />
      )}
    </FeatureScreen>
  );
}
