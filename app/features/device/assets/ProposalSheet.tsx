/*
 * Collects an optional type and a required reason, and sends them as a proposal for the machine.
 * Pressing the button submits the form: `validate` can refuse with a text that `tell` shows,
 * otherwise `send` builds the request. The reply then resets the form, closes the sheet and
 * informs the caller, in that order.
 */
import { StyleSheet, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { showServerMessage } from '@/components/documents/showServerMessage';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { ChoiceField } from '@/components/select/ChoiceField';
import { dialogs } from '@/notices/dialogs';
import { scaleSize } from '@/theme';

import { LIST_TRANSFER_TYPE, proposalRefusal } from './proposals';
import { type Machine, postDeviceProposeCreate } from './requests';

interface Props {
  /**
   * The whole response, not just its `result`: the check for open proposals reads `listDeNghi`.
   */
  machine: Machine;
  visible: boolean;
  onClose: () => void;
  /**
   * Called last, after the reply has been shown. MachinePage reloads the machine here, so the next
   * check knows the new proposal.
   */
  onStored: () => void;
}

/** Without a type, 0 is sent: the back end takes it for a proposal of no particular kind. */
const none = { type: undefined as (typeof LIST_TRANSFER_TYPE)[number] | undefined, lyDo: '' };

/** Proposes to dispose of the machine, to keep it or to move it. */
export function ProposalSheet({ machine, visible, onClose, onStored }: Props) {
  const form = useForm(none, {
    about: machine.result.id_TaiSan,
    validate: ({ lyDo }) => proposalRefusal(machine, lyDo),
    tell: refusal => void dialogs.tell('Cảnh báo', refusal, 'warning'),
    send: ({ type, lyDo }) =>
      postDeviceProposeCreate(
        { id_TaiSan: machine.result.id_TaiSan, lyDo, id_LoaiDeNghi: type?.id_LoaiDeNghi ?? 0 },
        async reply => {
          // The form's state lives in this component, which MachinePage keeps mounted while the
          // sheet is hidden. Without this step, the reason just sent could still be there at the
          // next opening.
          form.setSaved(none);
          onClose();
          await showServerMessage(reply);
          onStored();
        },
      ),
  });
  const { value, change, sending, submit } = form;
  return (
    <BottomSheet visible={visible} onClose={onClose} title="Đề nghị" form={form}>
      <View style={styles.fields}>
        <ChoiceField
          label="Loại đề nghị"
          placeholder="Chọn loại đề nghị"
          items={LIST_TRANSFER_TYPE}
          value={value.type}
          idOf={({ id_LoaiDeNghi }) => id_LoaiDeNghi}
          textOf={({ tenLoai }) => tenLoai}
          onChange={type => change({ type })}
          onClear={() => change({ type: undefined })}
        />
        <AppTextInput
          label="Lý do"
          inputProps={{ value: value.lyDo, onChangeText: lyDo => change({ lyDo }) }}
        />
        <AppButton label="Xác nhận" role="do" disabled={sending} onPress={() => submit()} />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ fields: { gap: scaleSize(14) } });
