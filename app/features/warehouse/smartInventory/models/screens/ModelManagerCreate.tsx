import { StyleSheet } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { replyNotice } from '@/components/documents/replyNotice';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { NumberField } from '@/components/inputs/NumberField';
import { takenAsTyped } from '@/components/inputs/typing';
import { meansDecimals } from '@/components/quantities/decimals';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { FormScrollView } from '@/platform/keyboard';
import { reloadShown } from '@/store/shown';
import { AppMetrics } from '@/theme';

import { texts } from '../../texts';
import { postModelStart, putModelStart } from '../requests';
import { modelToSend } from '../rules';
import { ModelManagerSlice } from '../slice';

export default function ModelManagerCreate() {
  const known = useParams<'ModelManagerCreate'>();
  const { value, change, sending, submit } = useForm(
    { modelNo: known?.modelNo ?? '', soLuong_Max: known?.soLuong_Max ?? '' },
    {
      send: async typed => {
        if (!(await meansDecimals([typed.soLuong_Max]))) return;
        return (known ? putModelStart : postModelStart)(modelToSend(known, typed), reply => {
          reloadShown();
          void replyNotice(reply);
        });
      },
    },
  );
  return (
    <FeatureScreen slice={ModelManagerSlice} title={texts.modelManager}>
      <FormScrollView contentContainerStyle={styles.form}>
        <AppTextInput
          label="Model_No:"
          inputProps={{
            ...takenAsTyped,
            value: value.modelNo,
            onChangeText: modelNo => change({ modelNo }),
            placeholder: 'Nhập mã model',
            editable: !known,
          }}
        />
        <NumberField
          label="Sức chứa tối đa:"
          value={value.soLuong_Max}
          onChange={soLuong_Max => change({ soLuong_Max })}
        />
      </FormScrollView>
      <ButtonBar
        buttons={[{ label: known ? 'Thay đổi' : 'Thêm mới', disabled: sending, onPress: () => submit() }]}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ form: { gap: AppMetrics.padding, padding: AppMetrics.padding } });
