/*
 * Asks for a reason in a sheet and hands it to the caller only once something has been entered.
 * The form holds the text, shows the refusal beside the field while it is empty, and on submitting
 * closes the sheet before it passes the reason on.
 */
import { AppButton } from '@/components/buttons/AppButton';
import { useForm } from '@/components/hooks/useForm';
import { FormItem } from '@/components/inputs/FormItem';
import { BottomSheet } from '@/components/layers/BottomSheet';
import { isNullOrEmpty } from '@/utils/common';

import { NoteField } from './NoteField';
import { sheetStyles } from './sheetStyles';

const LONGEST = 150;

interface Props {
  visible: boolean;
  onClose: () => void;
  title: string;
  onApply: (entered: { ghiChu: string }) => void;
}

/** A decision that needs a reason. */
export function VPSNoteModal({ visible, onClose, title, onApply }: Props) {
  const form = useForm(
    { ghiChu: '' },
    {
      refuse: ({ ghiChu }) => (isNullOrEmpty(ghiChu) ? { ghiChu: 'Nhập ít nhất 1 ký tự' } : {}),
      // Closing comes first, so the sheet is already on its way out when the caller starts its
      // request or shows a message.
      send: entered => {
        onClose();
        onApply(entered);
      },
    },
  );
  return (
    <BottomSheet visible={visible} onClose={onClose} title={title}>
      <FormItem refusal={form.refusals.ghiChu}>
        <NoteField
          value={form.value.ghiChu}
          onChangeText={ghiChu => form.change({ ghiChu })}
          placeholder="Nhập nội dung (ít nhất 1 ký tự)"
          maxLength={LONGEST}
          autoFocus
        />
      </FormItem>
      <AppButton label="Thực hiện" onPress={() => form.submit()} style={sheetStyles.apply} />
    </BottomSheet>
  );
}
