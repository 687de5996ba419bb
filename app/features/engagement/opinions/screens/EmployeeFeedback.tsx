import { ButtonBar } from '@/components/buttons/ButtonBar';
import { codeFirst, showServerMessage } from '@/components/documents/showServerMessage';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { commonStyles } from '@/theme';

import { isTooShort, TOO_SHORT } from '../form';
import { postCreateEmployeeFeedback } from '../requests';
import { SupportCongDoanSlice } from '../slice';

export default function EmployeeFeedback() {
  const params = useParams<'EmployeeFeedback'>();
  const leave = useCloseScreen();
  const { value, change, sending, submit } = useForm(
    { noiDung: '', nguoiGui: '' },
    {
      validate: ({ noiDung }) => (isTooShort(noiDung) ? TOO_SHORT : undefined),
      tell: refusal => void dialogs.tell('Error', refusal, 'error'),
      send: ({ noiDung, nguoiGui }) =>
        postCreateEmployeeFeedback({ ...params, noiDung, nguoiGui: nguoiGui.trim() }, reply => {
          void showServerMessage(codeFirst(reply)).then(leave);
        }),
    },
  );
  return (
    <FeatureScreen slice={SupportCongDoanSlice} title="Thêm mới ý kiến NLĐ">
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <AppTextInput
          label="Họ tên: (Không bắt buộc)"
          inputProps={{
            autoCapitalize: 'words',
            autoCorrect: false,
            placeholder: 'Nguyễn Văn A',
            value: value.nguoiGui,
            onChangeText: nguoiGui => change({ nguoiGui }),
          }}
        />
        <AppTextInput
          label="Nội dung: (*)"
          grows
          inputProps={{
            style: { minHeight: 160, textAlignVertical: 'top' },
            placeholder: 'Nhập nội dung ..',
            value: value.noiDung,
            onChangeText: noiDung => change({ noiDung }),
          }}
        />
      </FormScrollView>
      <ButtonBar buttons={[{ label: 'Thêm mới', disabled: sending, onPress: () => submit() }]} />
    </FeatureScreen>
  );
}
