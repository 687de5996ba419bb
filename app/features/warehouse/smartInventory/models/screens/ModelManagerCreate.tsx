/*
 * Form that adds a model or changes an existing one, depending on whether the route carries a
 * model. For an existing one, the listed values fill the form and a fresh copy is fetched and
 * passed to `useForm` as `newest`. Submitting first confirms the typed number, then sends either
 * the update or the new model, and shows the server's reply before reloading.
 */
import { StyleSheet } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { type ServerMessage, showServerMessage } from '@/components/documents/showServerMessage';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { NumberField } from '@/components/inputs/NumberField';
import { takenAsTyped } from '@/components/inputs/typing';
import { meansDecimals } from '@/components/quantities/decimals';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { useParams } from '@/navigation/useParams';
import { FormScrollView } from '@/platform/keyboard';
import { AppMetrics } from '@/theme';

import { texts } from '../../texts';
import { getModel, postModelStart, putModelStart } from '../requests';
import { newModel } from '../rules';
import { ModelManagerSlice } from '../slice';

export default function ModelManagerCreate() {
  // Undefined when adding. This one value decides the request, the button's label and whether the
  // code can be edited.
  const listed = useParams<'ModelManagerCreate'>();
  // When adding there is nothing to fetch, so `useFetch` gets undefined.
  const { data: newest, reload } = useFetch(listed && getModel(listed));
  const { value, change, sending, submit } = useForm(
    { modelNo: listed?.modelNo ?? '', soLuong_Max: listed?.soLuong_Max ?? '' },
    {
      newest: newest && { modelNo: newest.modelNo, soLuong_Max: newest.soLuong_Max },
      send: async (typed, _, known) => {
        // If the number isn't confirmed, nothing is sent and the function ends without a request.
        if (!(await meansDecimals([typed.soLuong_Max]))) return;
        // The reload waits until the message's promise resolves, so it doesn't start beneath the
        // message.
        const onSuccess = (reply: ServerMessage) => void showServerMessage(reply).then(reload);
        // Just a new code is cleaned: "AB, 12" is posted as "AB12". An existing code goes out
        // unchanged, since it identifies the model to update.
        return listed
          ? putModelStart(listed, typed, known, onSuccess)
          : postModelStart(newModel(typed), onSuccess);
      },
    },
  );
  // The code is locked for an existing model because `putModelStart` looks the model up by it.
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
            editable: !listed,
          }}
        />
        <NumberField
          label="Sức chứa tối đa:"
          value={value.soLuong_Max}
          onChange={soLuong_Max => change({ soLuong_Max })}
        />
      </FormScrollView>
      <ButtonBar
        buttons={[{ label: listed ? 'Thay đổi' : 'Thêm mới', disabled: sending, onPress: () => submit() }]}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ form: { gap: AppMetrics.padding, padding: AppMetrics.padding } });
