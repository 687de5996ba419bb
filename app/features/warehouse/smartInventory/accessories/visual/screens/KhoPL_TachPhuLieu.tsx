/*
 * Form that takes one quantity and posts it as the part to split off an item. The quantity left is
 * shown in the label and is also the limit in `validate`. The button checks the permission before
 * it submits, and `send` awaits `meansDecimals` before it posts; the screen closes only in the
 * callback of the request.
 */
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { showServerMessage } from '@/components/documents/showServerMessage';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { NumberField } from '@/components/inputs/NumberField';
import { meansDecimals } from '@/components/quantities/decimals';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { commonStyles } from '@/theme';
import { checkAnd_GetNumber, formatNumber } from '@/utils/numbers';

import { leftOf } from '../../items/ItemRow';
import { ifMayUpdate } from '../../permissions';
import { getAttachmentDetail } from '../../requests';
import { postDetachedAttachmentInCarton } from '../requests';

const TOO_MUCH = 'Số lượng tách không được lớn hơn số lượng item';

/** Splits off a part of an item: it stays in the carton, and gets its own label. */
export default function KhoPL_TachPhuLieu() {
  const { id_ItemDetail, soLuong } = useParams<'KhoPL_TachPhuLieu'>();
  const item = useFetch(getAttachmentDetail(id_ItemDetail));
  // The route parameter serves until the item has been fetched. If 1900 was passed and only 1500
  // is left by then, the limit drops from 1900 to 1500.
  const left = item.data ? leftOf(item.data.result) : soLuong;
  const leave = useCloseScreen();
  const form = useForm(
    { soLuong_Tach: '' },
    {
      about: id_ItemDetail,
      // Only more than what is left is refused: with 1900 left, 1900 passes and 1901 does not.
      // Zero isn't refused here, but the button is disabled unless the number is above 0.
      validate: ({ soLuong_Tach }) => (checkAnd_GetNumber(soLuong_Tach) > left ? TOO_MUCH : undefined),
      tell: refusal => void dialogs.tell('Lỗi', refusal, 'error'),
      send: async part => {
        // Without a yes no request is made, and the screen stays open, as `leave` is only called
        // on a reply.
        if (!(await meansDecimals([part.soLuong_Tach]))) return;
        return postDetachedAttachmentInCarton({ id_ItemDetail, ...part }, reply => {
          leave();
          void showServerMessage(reply);
        });
      },
    },
  );
  const { soLuong_Tach } = form.value;
  return (
    <FeatureScreen title="Tách phụ liệu" busy={form.sending}>
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <NumberField
          label={`Nhập số lượng tách (còn ${formatNumber(left)})`}
          placeholder="Nhập số lượng tách"
          value={soLuong_Tach}
          onChange={typed => form.change({ soLuong_Tach: typed })}
        />
      </FormScrollView>
      <ButtonBar
        buttons={[
          {
            label: 'Thêm',
            disabled: form.sending || !(checkAnd_GetNumber(soLuong_Tach) > 0),
            onPress: () => ifMayUpdate(() => form.submit()),
          },
        ]}
      />
    </FeatureScreen>
  );
}
