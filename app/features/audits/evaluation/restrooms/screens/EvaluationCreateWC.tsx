/*
 * Form for a new restroom location: a branch, a description and the names of the devices found
 * there. `useForm` holds the values; the fields write to them through `change`, and the save
 * button calls `submit`. `validateLocation` gives the refusal that a dialog shows, while `send`
 * turns the form into the request. After a success the dialog comes first, and the screen closes
 * once it is answered.
 */
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { RemoveButton } from '@/components/buttons/RemoveButton';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { AppTexts, commonStyles, scaleSize } from '@/theme';

import { vs_add_ViTri_ThietBi } from '../requests';
import { texts } from '../texts';
import type { WCUnit } from '../types';
import { UnitField } from '../UnitField';

interface LocationForm {
  donVi?: WCUnit;
  moTa: string;
  /** Names of the devices; some may be empty. */
  thietBi: string[];
}

/**
 * Trims the names and drops blank ones, so `['Sink ', '', '  ']` gives `['Sink']`. Validation and
 * request both use it, so an empty row left in the form neither counts as a device nor gets sent.
 */
const named = ({ thietBi }: LocationForm) => thietBi.map(name => name.trim()).filter(Boolean);

/**
 * Returns the first refusal in the order of the fields on screen, or `undefined` if the form may
 * be sent. Text of spaces only counts as missing.
 */
function validateLocation(form: LocationForm) {
  if (!form.donVi) return 'Vui lòng chọn chi nhánh';
  if (!form.moTa.trim()) return 'Vui lòng nhập mô tả vị trí';
  return named(form).length ? undefined : 'Vui lòng nhập thiết bị vệ sinh';
}

/** A restroom with what has to be checked in it. */
export default function EvaluationCreateWC() {
  const leave = useCloseScreen();
  const { value, change, submit, sending } = useForm<LocationForm>(
    { moTa: '', thietBi: [''] },
    {
      validate: validateLocation,
      tell: refusal => void dialogs.tell('DR_00', refusal, 'error'),
      // `form.donVi!` relies on `validateLocation`, which refuses a form without a branch. The
      // description is trimmed here again because the form keeps the text as typed.
      send: form =>
        vs_add_ViTri_ThietBi(
          {
            iDDonVi: form.donVi!.donViID,
            viTri_ThongTin: form.moTa.trim(),
            items: named(form).map(ten_ThietBi => ({ ten_ThietBi })),
          },
          () => void dialogs.tell('Thành công!', '', 'success').then(leave),
        ),
    },
  );
  const { donVi, moTa, thietBi } = value;
  return (
    <FeatureScreen title={texts.newLocation}>
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <UnitField style={styles.field} value={donVi} onChange={unit => change({ donVi: unit })} />
        <AppTextInput
          label="Mô tả vị trí"
          inputProps={{
            value: moTa,
            onChangeText: text => change({ moTa: text }),
            placeholder: 'Tầng 1, khu A',
          }}
        />
        <Text style={AppTexts.strong}>Thiết bị</Text>
        {thietBi.map((name, index) => (
          <View key={index} style={styles.device}>
            <View style={styles.name}>
              <AppTextInput
                inputProps={{
                  value: name,
                  // `with` returns a copy with one entry replaced, so the array held by the form
                  // isn't mutated. Rows are keyed by index, as names may be empty or equal.
                  onChangeText: text => change({ thietBi: thietBi.with(index, text) }),
                  placeholder: `Tên thiết bị ${index + 1}`,
                }}
              />
            </View>
            {thietBi.length > 1 && (
              <RemoveButton
                label={`Xóa thiết bị ${index + 1}`}
                onPress={() => change({ thietBi: thietBi.toSpliced(index, 1) })}
              />
            )}
          </View>
        ))}
        <AppButton label="Thêm thiết bị" role="other" onPress={() => change({ thietBi: [...thietBi, ''] })} />
      </FormScrollView>
      <ButtonBar
        buttons={[{ label: Strings.common.buttonSave, disabled: sending, onPress: () => submit() }]}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  field: { margin: 0 },
  device: { alignItems: 'center', columnGap: scaleSize(4), flexDirection: 'row' },
  name: { flex: 1 },
});
