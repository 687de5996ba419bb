/*
 * Form that assigns a restroom check to a person at a given time, and also lists the location's
 * devices so that they can be removed. The choices build on each other: the branch loads the
 * locations, and the chosen location loads the devices. Saving takes the devices from that second
 * fetch, not from the form, so they have to be there before `submit` is useful. `checkOf` combines
 * both into the request, and the form stays open after a success.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { RemoveButton } from '@/components/buttons/RemoveButton';
import { confirmPast } from '@/components/dates/confirmPast';
import { DateTimeField } from '@/components/dates/DateTimeField';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { ChoiceChips } from '@/components/inputs/ChoiceChips';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { StateChip } from '@/components/rows/StateChip';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { Strings } from '@/i18n';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { dispatch } from '@/store/dispatch';
import { AppTexts, commonStyles, scaleSize } from '@/theme';
import type { Dependents } from '@/utils/afterChoice';
import dayjs from '@/utils/dates';
import { phrase } from '@/utils/phrase';

import { type CheckForm, checkOf, inUse, numbers, validateCheck } from '../newCheck';
import { canManageRestrooms } from '../permissions';
import { vs_add_KiemTra, vs_Delete_ThietBi, vs_getDS_ThietBi, vs_getDS_ViTri } from '../requests';
import { staffDependents, StaffFields } from '../StaffFields';
import { texts } from '../texts';
import type { WCThietBiItem } from '../types';

const showError = (refusal: string) => void dialogs.tell('DR_00', refusal, 'error');
/**
 * Names the fields that hang on another one. The `donVi` entry comes after the spread, so it
 * replaces any such entry in `staffDependents`; it has to list `phongBan` as well as `viTri`,
 * because a location belongs to one branch only.
 */
const dependents: Dependents<CheckForm> = { ...staffDependents, donVi: ['phongBan', 'viTri'] };
/**
 * The chips show a `name`, so `lan` is passed under that key; the id leads back to the full entry
 * in `numbers` when a chip is pressed.
 */
const numberNames = numbers.map(({ id, lan }) => ({ id, name: lan }));

/** Has somebody check a restroom. What was chosen stays for the next check. */
export default function EvaluationWCSheet() {
  const { value, change, submit, sending } = useForm<CheckForm>(() => ({ ten: '', luc: dayjs() }), {
    dependents,
    validate: validateCheck,
    tell: showError,
    // Runs after `validateCheck` has its say and adds the checks that need loaded data or an
    // answer from the user. `devices` is declared further down, which works because this function
    // is first called on a press, after the render has finished.
    send: async form => {
      // Devices that haven't been loaded count as none, so the check is refused instead of being
      // sent without items.
      const checked = inUse(devices.data ?? []);
      if (!checked.length) return showError('Danh sách thiết bị vệ sinh trống!\n Kiểm tra lại!');
      // A declined confirmation ends here without a request, and the form keeps its values.
      if (!(await confirmPast(form.luc, 'restroom check'))) return;
      return vs_add_KiemTra(checkOf(form, checked), () => void dialogs.tell('Thành công!', '', 'success'));
    },
  });
  const { donVi, ten, viTri, lan, luc } = value;
  // Without a location the argument is `undefined`, so there is no request to make; the same goes
  // for the locations below until a branch is chosen.
  const devices = useFetch(viTri && vs_getDS_ThietBi(viTri.id_ViTri), { reloads: false });
  const locations = useFetch(donVi && vs_getDS_ViTri(donVi.donViID), { reloads: false });

  // Removes the device from the location itself, not just from this check, hence the question
  // first. `devices.reload` is passed as the callback of the request, to fetch the list again.
  const remove = async ({ id_ThietBi, ten_ThietBi }: WCThietBiItem) => {
    if (await dialogs.ask('Xóa thiết bị', phrase`Bỏ ${ten_ThietBi} khỏi vị trí này?`, ['Xóa', 'Hủy']))
      dispatch(vs_Delete_ThietBi(id_ThietBi, devices.reload));
  };
  return (
    <FeatureScreen title={texts.newCheck}>
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <StaffFields label="Người kiểm tra" value={value} onChange={change} />
        <AppTextInput
          label="Tiêu đề"
          inputProps={{ value: ten, onChangeText: text => change({ ten: text }) }}
        />
        {donVi && (
          <ChoiceField
            required
            label="Vị trí"
            items={locations.data}
            read={locations}
            value={viTri}
            idOf={({ id_ViTri }) => id_ViTri}
            textOf={({ viTri_ThongTin }) => viTri_ThongTin}
            onChange={chosen => change({ viTri: chosen })}
          />
        )}
        <ChoiceChips
          label="Lần kiểm tra trong ngày"
          entries={numberNames}
          isChosen={id => id === lan?.id}
          onPress={id => change({ lan: numbers.find(number => number.id === id) })}
        />
        <DateTimeField
          required
          label="Ngày"
          value={luc}
          onChange={moment => change({ luc: moment })}
          step={15}
        />
        {viTri && (
          <View>
            <Text style={AppTexts.strong}>Thiết bị</Text>
            {devices.data?.map(device => (
              <View key={device.id_ThietBi} style={styles.device}>
                <Text style={styles.name}>{device.ten_ThietBi}</Text>
                {device.tinhTrang !== 1 && <StateChip name="Ngừng sử dụng" tone="draft" />}
                {canManageRestrooms() && (
                  <RemoveButton
                    label={phrase`Xóa thiết bị ${device.ten_ThietBi}`}
                    onPress={() => void remove(device)}
                  />
                )}
              </View>
            ))}
            <LoadingOrRetry dataSource={devices} />
          </View>
        )}
      </FormScrollView>
      <ButtonBar
        buttons={[
          {
            label: Strings.common.buttonSave,
            // The devices to check have to be loaded first.
            disabled: sending || (viTri !== undefined && !devices.data),
            // The wrapper keeps the press event from reaching `submit` as an argument.
            onPress: () => submit(),
          },
        ]}
      />
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  device: { ...commonStyles.linedRow, columnGap: scaleSize(8), minHeight: scaleSize(44) },
  name: { ...AppTexts.body, flex: 1 },
});
