/*
 * Asks for a reason in a bottom sheet and sends the refusal of an order with it. The text lives in
 * the form, which checks it with refuse and passes it to send. The request gets a callback that
 * closes the sheet and then tells the parent.
 */
import { StyleSheet } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FormItem } from '@/components/inputs/FormItem';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { scaleSize } from '@/theme';
import { refusalsOf } from '@/utils/firstRefusal';

import { onTuChoi_DonHang } from './requests';

interface Props {
  id_dmDonHang: number;
  visible: boolean;
  onClose: () => void;
  onRefused: () => void;
}

/** Sends the samples of an order back. */
export function RefuseSheet({ id_dmDonHang, visible, onClose, onRefused }: Props) {
  const form = useForm(
    { lyDo: '' },
    {
      about: id_dmDonHang,
      // Trimmed before the check, so a reason of spaces alone is refused like an empty one.
      refuse: ({ lyDo }) => refusalsOf({ lyDo: [!lyDo.trim(), 'Vui lòng nhập lý do từ chối'] }),
      // The reason is trimmed here again, as the form still holds it as typed.
      send: ({ lyDo }) =>
        onTuChoi_DonHang({ id_dmDonHang, lyDo: lyDo.trim() }, () => {
          // The sheet closes before the parent reacts to the refusal.
          onClose();
          onRefused();
        }),
    },
  );
  const { value, change, refusals, sending, submit } = form;
  return (
    <BottomSheet visible={visible} onClose={onClose} title="Từ chối đơn hàng" form={form}>
      <FormItem refusal={refusals.lyDo}>
        <AppTextInput
          label="Lý do"
          inputProps={{ value: value.lyDo, onChangeText: lyDo => change({ lyDo }), autoFocus: true }}
        />
      </FormItem>
      <AppButton
        label="Từ chối"
        role="refuse"
        disabled={sending}
        onPress={() => submit()}
        style={styles.button}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ button: { marginTop: scaleSize(14) } });
