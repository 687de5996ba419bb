import { ButtonBar } from '@/components/buttons/ButtonBar';
import { codeFirst, showServerMessage } from '@/components/documents/showServerMessage';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FormItem } from '@/components/inputs/FormItem';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FormScrollView } from '@/platform/keyboard';
import { commonStyles } from '@/theme';
import { collectErrors } from '@/utils/validation';

import { AmountFields } from '../AmountFields';
import { canUpdateListContributor } from '../permissions';
import { postCreateLoiThuongGap } from '../requests';
import { isTooShort, noAmounts, sentAmounts } from '../rules';
import { NuoiPiSlice } from '../slice';

export default function CreateLoiThuongGap() {
  const leave = useCloseScreen();
  const { value, change, errors, sending, submit } = useForm(
    { ten_LoiThuongGap: '', ...noAmounts },
    {
      validate: ({ ten_LoiThuongGap }) =>
        collectErrors({ ten_LoiThuongGap: [isTooShort(ten_LoiThuongGap), 'Tên lỗi quá ngắn'] }),
      send: ({ ten_LoiThuongGap, ...amounts }) =>
        postCreateLoiThuongGap(
          { ten_LoiThuongGap, ...sentAmounts(amounts) },
          reply => void showServerMessage(codeFirst(reply)).then(leave),
        ),
    },
  );
  return (
    <FeatureScreen slice={NuoiPiSlice} title="Thêm mới lỗi vi phạm">
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <FormItem error={errors.ten_LoiThuongGap}>
          <AppTextInput
            label="Tên lỗi vi phạm"
            inputProps={{
              value: value.ten_LoiThuongGap,
              onChangeText: ten_LoiThuongGap => change({ ten_LoiThuongGap }),
              placeholder: '..',
            }}
          />
        </FormItem>
        <AmountFields value={value} onChange={change} />
      </FormScrollView>
      <ButtonBar
        buttons={[
          {
            label: 'Lưu lại',
            disabled: sending || !canUpdateListContributor(),
            onPress: () => submit(),
          },
        ]}
      />
    </FeatureScreen>
  );
}
