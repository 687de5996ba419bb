/*
 * Provides the state and the input fields of an invitation, for screens that supply their own
 * `send` and button label. `useInvitationForm` holds the entered values; `InvitationFields`
 * displays them and writes each edit back through `change`. Pressing the button calls `submit`,
 * which leads through `validateInvitation` and the question about past dates to the screen's
 * `send`. Once the server's message has been shown, the screen closes.
 */
import { type ComponentProps, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { ButtonBar } from '@/components/buttons/ButtonBar';
import { RemoveButton } from '@/components/buttons/RemoveButton';
import { confirmPast } from '@/components/dates/confirmPast';
import { DateTimeField } from '@/components/dates/DateTimeField';
import { PeriodField } from '@/components/dates/PeriodField';
import { type ServerMessage, showServerMessage } from '@/components/documents/showServerMessage';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { FormItem } from '@/components/inputs/FormItem';
import { PersonPicker } from '@/components/people/PersonPicker';
import { PersonRow } from '@/components/people/PersonRow';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { CheckRow } from '@/components/rows/CheckRow';
import type { SelectHandle } from '@/components/select/SelectModal';
import { FormScrollView } from '@/platform/keyboard';
import type { AppAction } from '@/store/createReducer';
import { AppTexts, commonStyles, scaleSize } from '@/theme';
import { phrase } from '@/utils/phrase';

import {
  type InvitationForm,
  lastDayOf,
  newInvitation,
  validateInvitation,
  withArea,
} from './invitationForm';
import { getListKhuVucWithMaNS, getListPeopleInvite } from './requests';

/**
 * `known` carries the earlier versions of the form, which an update needs for merging with the
 * stored invitation. `undefined` means that there is no action to dispatch.
 */
type Send = (
  entered: InvitationForm,
  onSuccess: (reply: ServerMessage) => void,
  known: readonly InvitationForm[],
) => AppAction | undefined;

/** Call this in the screen itself: a form that opens later would need `about` to get its draft restored. */
export function useInvitationForm(send: Send) {
  const leave = useCloseScreen();
  // `newInvitation` is passed as a function, so its default date is worked out when the form calls
  // it, not when the module loads.
  return useForm<InvitationForm>(newInvitation, {
    validate: validateInvitation,
    send: async (entered, _, known) => {
      // The last valid day is checked, not the day of the visit: an invitation for yesterday that
      // is valid until tomorrow is judged by tomorrow. Without the user's consent nothing is sent
      // and the form stays open.
      if (!(await confirmPast(lastDayOf(entered)))) return;
      // `leave` waits for the promise of the message, so the screen doesn't close underneath it.
      // It hangs on the success callback; a failed request therefore leaves the input on screen.
      return send(entered, reply => void showServerMessage(reply).then(leave), known);
    },
  });
}

/**
 * `form` comes from the screen, because the hook has to run there and not in this component.
 */
interface Props {
  form: ReturnType<typeof useInvitationForm>;
  /** Text of the button. */
  label: string;
}

/**
 * Only keys with plain string values belong here, since `field` binds `value[name]` directly to a
 * text input.
 */
type TextField = 'nguoiDaiDien' | 'chucVu' | 'diaDiem' | 'noiDung';

/** Who is invited, when, where to, what for, and who receives them. */
export function InvitationFields({ form, label }: Props) {
  const { value, change, errors, sending, submit } = form;
  const picker = useRef<SelectHandle>(null);
  // Until the areas have arrived, the list falls back on the areas held by the form, all of them
  // ticked. Afterwards it shows every area on offer, and ticks are found by `id_KhuVuc`, not by
  // object identity, because both lists come from different replies.
  const areas = useFetch(getListKhuVucWithMaNS(), { reloads: false });
  // Feeds the picker below. Confirming there replaces the whole `hosts` list, which is why the
  // picker is given the present hosts as `chosen`.
  const people = useFetch(getListPeopleInvite(), { reloads: false });
  const field = (name: TextField): ComponentProps<typeof AppTextInput>['inputProps'] => ({
    value: value[name],
    // The computed key makes a patch with a single entry, so one handler serves all four text
    // fields.
    onChangeText: text => change({ [name]: text }),
    autoCorrect: false,
  });
  // The expiry field shows `lastDayOf(value)`: it follows the visit's date until the user picks a
  // day of their own. Ticking an area and removing a host use the function form of `change`, so
  // that each edit starts from the values held at that moment and not from those of the last
  // render.
  return (
    <>
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <FormItem error={errors.nguoiDaiDien}>
          <AppTextInput
            label="Người đại diện (*)"
            inputProps={{ ...field('nguoiDaiDien'), autoCapitalize: 'words' }}
          />
        </FormItem>
        <AppTextInput label="Chức vụ" inputProps={field('chucVu')} />
        <FormItem error={errors.thoiGian}>
          <DateTimeField
            required
            label="Ngày đến"
            value={value.thoiGian}
            onChange={thoiGian => change({ thoiGian })}
            step={15}
          />
        </FormItem>
        <FormItem error={errors.ngayHetHan}>
          <PeriodField
            required
            kind="day"
            label="Ngày hết hạn"
            value={lastDayOf(value)}
            onChange={ngayHetHan => change({ ngayHetHan })}
            stacked
          />
        </FormItem>
        <AppTextInput label="Địa điểm" inputProps={field('diaDiem')} />
        <AppTextInput label="Nội dung" grows inputProps={field('noiDung')} />
        <View>
          <Text style={AppTexts.strong} role="heading">
            Khu vực được vào
          </Text>
          {(areas.data?.result ?? value.areas).map((area, index) => (
            <CheckRow
              key={index}
              title={area.ten_KhuVuc}
              checked={value.areas.some(({ id_KhuVuc }) => id_KhuVuc === area.id_KhuVuc)}
              onChange={chosen => change(held => ({ areas: withArea(held.areas, area, chosen) }))}
            />
          ))}
          <LoadingOrRetry dataSource={areas} />
        </View>
        <View style={styles.hosts}>
          <Text style={AppTexts.strong} role="heading">
            Người tiếp khách
          </Text>
          {value.hosts.map((host, index) => (
            <PersonRow key={index} person={host}>
              <RemoveButton
                label={phrase`Bỏ ${host.hoTen}`}
                onPress={() =>
                  change(({ hosts }) => ({ hosts: hosts.filter(({ maNS }) => maNS !== host.maNS) }))
                }
              />
            </PersonRow>
          ))}
          <AppButton label="Chọn người tiếp khách" role="other" onPress={() => picker.current?.showModal()} />
        </View>
      </FormScrollView>
      <ButtonBar buttons={[{ label, disabled: sending, onPress: () => submit() }]} />
      <PersonPicker
        ref={picker}
        title="Người tiếp khách"
        items={people.data?.result}
        read={people}
        chosen={value.hosts}
        onConfirm={hosts => change({ hosts })}
        several
      />
    </>
  );
}

const styles = StyleSheet.create({
  hosts: { gap: scaleSize(8) },
});
