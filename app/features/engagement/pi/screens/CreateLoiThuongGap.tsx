import { ButtonBar } from '@/components/buttons/ButtonBar';
import { codeFirst, replyNotice } from '@/components/documents/replyNotice';
import { useForm } from '@/components/hooks/useForm';
import { useLeave } from '@/components/hooks/useLeave';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FormItem } from '@/components/inputs/FormItem';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { FormScrollView } from '@/platform/keyboard';
import { commonStyles } from '@/theme';
import { refusalsOf } from '@/utils/firstRefusal';

import { AmountFields } from '../AmountFields';
import { canUpdateListContributor } from '../permissions';
import { postCreateLoiThuongGap } from '../requests';
import { isTooShort, noAmounts, sentAmounts } from '../rules';
import { NuoiPiSlice } from '../slice';

export default function CreateLoiThuongGap() {
  const leave = useLeave();
  const { value, change, refusals, sending, submit } = useForm(
    { ten_LoiThuongGap: '', ...noAmounts },
    {
      refuse: ({ ten_LoiThuongGap }) =>
        refusalsOf({ ten_LoiThuongGap: [isTooShort(ten_LoiThuongGap), 'Tên lỗi quá ngắn'] }),
      send: ({ ten_LoiThuongGap, ...amounts }) =>
        postCreateLoiThuongGap(
          { ten_LoiThuongGap, ...sentAmounts(amounts) },
          reply => void replyNotice(codeFirst(reply)).then(leave),
        ),
    },
  );
  return (
    <FeatureScreen slice={NuoiPiSlice} title="Thêm mới lỗi vi phạm">
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <FormItem refusal={refusals.ten_LoiThuongGap}>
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
