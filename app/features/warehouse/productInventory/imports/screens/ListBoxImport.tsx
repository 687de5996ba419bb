import { ButtonBar } from '@/components/buttons/ButtonBar';
import { showServerMessage } from '@/components/documents/showServerMessage';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { type Entered, useTypedLines } from '@/components/quantities/useTypedLines';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedForm } from '@/components/screens/FetchedForm';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import type { AppAction } from '@/store/createReducer';
import { reloadShown } from '@/store/shown';

import { texts } from '../../texts';
import { ImportLines } from '../ImportLines';
import { getMaHangDetail, putImportLines } from '../requests';
import { ListProductSlice } from '../slice';
import type { NhapKhoCartonItem, NhapKhoMauCoItem } from '../types';
import { linesRefusal } from '../update';

interface Correction {
  pieces: Entered<NhapKhoMauCoItem>;
  cartons: Entered<NhapKhoCartonItem>;
}

const keyOf = ({ id }: { id: number }) => id;

/** Corrects the quantities of an import, and the locations of its cartons. */
export default function ListBoxImport() {
  const { id_NhapKho } = useParams<'ListBoxImport'>();
  const read = useFetch(getMaHangDetail({ id_NhapKho }), { reloads: false });
  const { data } = read;
  const form = useForm<Correction>(
    { pieces: {}, cartons: {} },
    {
      send: (_, __, known): AppAction | void => {
        const lines = { listMauCo, listCarton };
        const refusal = linesRefusal(lines);
        if (refusal) return void dialogs.tell('Lỗi', refusal, 'warning');
        const versions = known.map(({ pieces, cartons }) => ({
          listMauCo: mauCoOf(pieces),
          listCarton: cartonOf(cartons),
        }));
        return putImportLines(data!, lines, versions, answer => {
          // Shows the saved lines until the import is reloaded.
          read.change(held => ({ ...held, ...lines }));
          form.setSaved(held => ({ ...lessMauCo(held), ...lessCarton(held) }));
          void showServerMessage(answer).then(reloadShown);
        });
      },
    },
  );
  const [listMauCo, setMauCo, lessMauCo, mauCoOf] = useTypedLines(form, 'pieces', data?.listMauCo, {
    keyOf,
  });
  const [listCarton, setCarton, lessCarton, cartonOf] = useTypedLines(form, 'cartons', data?.listCarton, {
    keyOf,
  });
  return (
    <FeatureScreen slice={ListProductSlice} title={texts.listBoxImport}>
      {data && <InfoRow name={data.result.maHang} description={data.result.po_No} />}
      <FetchedForm dataSource={read}>
        {data && (
          <ImportLines
            hangTreo={data.result.hangTreo}
            listMauCo={listMauCo}
            listCarton={listCarton}
            listViTri={data.listViTri}
            onChangeMauCo={setMauCo}
            onChangeCarton={setCarton}
          />
        )}
      </FetchedForm>
      {data && (
        <ButtonBar
          buttons={[
            {
              label: 'Cập nhật',
              disabled: form.sending || !(form.unsaved || form.unconfirmed),
              onPress: () => form.submit(),
            },
          ]}
        />
      )}
    </FeatureScreen>
  );
}
