import { ButtonBar } from '@/components/buttons/ButtonBar';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { EmptyState } from '@/components/placeholders/EmptyState';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FetchedForm } from '@/components/screens/FetchedForm';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { commonStyles } from '@/theme';
import { phrase } from '@/utils/phrase';

import { BatchHead } from '../BatchHead';
import { type Entries, itemsOf, toSend, wholeOf } from '../pieces';
import { PieceTable } from '../PieceTable';
import { getExportLoSay, xuatSay } from '../requests';

/** Releases dried pieces, up to the quantities that passed the check. */
export default function DryerExportItem() {
  const { id_LoSay, doAmThucTe, ...batch } = useParams<'DryerExportItem'>();
  const lines = useFetch(getExportLoSay(id_LoSay));
  const pieces = (lines.data ?? []).map(line => ({
    ...line,
    most: line.soLuongDat,
    figures: [line.soLuongDat],
  }));
  const sent = ({ entries }: { entries: Entries }) => toSend(pieces, entries, 'Vui lòng nhập số lượng xuất');
  const leave = useCloseScreen();
  const { value, change, sending, submit } = useForm<{ entries: Entries }>(
    { entries: {} },
    {
      validate: filled => sent(filled).refusal,
      tell: refusal => void dialogs.tell('Error', refusal, 'error'),
      send: filled =>
        xuatSay(
          { id_LoSay, items: itemsOf(sent(filled).lines) },
          () => void dialogs.tell('Xuất thành công!', '', 'success').then(leave),
        ),
    },
  );
  const takeAll = () => change({ entries: wholeOf(pieces) });
  return (
    <FeatureScreen title={Strings.screens.dryer.export} about={phrase`${batch.maHang} · ${batch.tenViTri}`}>
      <FetchedForm dataSource={lines} contentContainerStyle={commonStyles.form}>
        {lines.data &&
          (pieces.length ? (
            <>
              <BatchHead {...batch} />
              <InfoRow
                name={doAmThucTe === undefined ? 'Đã đạt' : `Độ ẩm thực tế: ${doAmThucTe}%`}
                description="Lấy hết"
                onPressDescription={takeAll}
              />
              <PieceTable
                heads={['MÀU / CỠ', 'SL ĐẠT', 'XUẤT']}
                pieces={pieces}
                entries={value.entries}
                onChange={edit => change(({ entries }) => ({ entries: edit(entries) }))}
              />
            </>
          ) : (
            <EmptyState text="Không còn hàng đạt để xuất" />
          ))}
      </FetchedForm>
      {pieces.length > 0 && (
        <ButtonBar buttons={[{ label: 'Xuất', disabled: sending, onPress: () => submit() }]} />
      )}
    </FeatureScreen>
  );
}
