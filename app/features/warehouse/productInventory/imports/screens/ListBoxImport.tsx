import { ButtonBar } from '@/components/buttons/ButtonBar';
import { replyNotice } from '@/components/documents/replyNotice';
import { useForm } from '@/components/hooks/useForm';
import { useReply } from '@/components/hooks/useReply';
import { type Entered, useTypedLines } from '@/components/quantities/useTypedLines';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ReplyForm } from '@/components/screens/ReplyForm';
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
  const read = useReply(getMaHangDetail({ id_NhapKho }), { reloads: false });
  const { reply } = read;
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
        return putImportLines(reply!, lines, versions, answer => {
          // Shows the saved lines until the import is reloaded.
          read.change(held => ({ ...held, ...lines }));
          form.load(held => ({ ...lessMauCo(held), ...lessCarton(held) }));
          void replyNotice(answer).then(reloadShown);
        });
      },
    },
  );
  const [listMauCo, setMauCo, lessMauCo, mauCoOf] = useTypedLines(form, 'pieces', reply?.listMauCo, {
    keyOf,
  });
  const [listCarton, setCarton, lessCarton, cartonOf] = useTypedLines(form, 'cartons', reply?.listCarton, {
    keyOf,
  });
  return (
    <FeatureScreen slice={ListProductSlice} title={texts.listBoxImport}>
      {reply && <InfoRow name={reply.result.maHang} description={reply.result.po_No} />}
      <ReplyForm of={read}>
        {reply && (
          <ImportLines
            hangTreo={reply.result.hangTreo}
            listMauCo={listMauCo}
            listCarton={listCarton}
            listViTri={reply.listViTri}
            onChangeMauCo={setMauCo}
            onChangeCarton={setCarton}
          />
        )}
      </ReplyForm>
      {reply && (
        <ButtonBar buttons={[{ label: 'Cập nhật', disabled: form.sending, onPress: () => form.submit() }]} />
      )}
    </FeatureScreen>
  );
}
