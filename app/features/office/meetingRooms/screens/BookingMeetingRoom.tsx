import { useRef, useState } from 'react';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { SaveTextButton } from '@/components/buttons/headerButtons';
import { confirmPast } from '@/components/dates/confirmPast';
import { DateTimeField } from '@/components/dates/DateTimeField';
import { startingAt } from '@/components/dates/startingAt';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { type FetchResult, useFetch } from '@/components/hooks/useFetch';
import { useForm } from '@/components/hooks/useForm';
import { useLoad } from '@/components/hooks/useLoad';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { PersonPicker } from '@/components/people/PersonPicker';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { SelectField } from '@/components/select/SelectField';
import type { SelectHandle } from '@/components/select/SelectModal';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { useUser } from '@/store/hooks';
import { AppTexts, commonStyles, scaleSize } from '@/theme';
import dayjs from '@/utils/dates';

import { bookingRoomCreate, bookingRoomDetail, getListDonVi, getListUsers } from '../requests';
import { type BookingForm, bookingOf } from '../rules';
import { RoomSlice } from '../slice';
import type { Attendee, DonViItem } from '../types';

const nobody: Attendee[] = [];

const usePeople = (unitId?: number) =>
  useFetch(unitId ? getListUsers(unitId) : undefined, { reloads: false });

interface UnitFieldProps {
  units: FetchResult<DonViItem[]>;
  value?: number;
  onChange: (donViID: number) => void;
  style?: ViewStyle;
}

const UnitField = ({ units, value, onChange, style }: UnitFieldProps) => (
  <ChoiceField
    required
    label="Chọn đơn vị"
    items={units.data}
    read={units}
    chosenId={value}
    idOf={({ donViID }) => donViID}
    textOf={({ tenDonVi }) => tenDonVi}
    onChange={({ donViID }) => onChange(donViID)}
    style={style}
  />
);

const named = ({ hoTen, tenChucVu }: Attendee) => [hoTen, tenChucVu].filter(Boolean).join(' - ');

export default function BookingMeetingRoom() {
  const { roomID, tenPhongHop, meeting } = useParams<'BookingMeetingRoom'>();
  const { donviID } = useUser();
  const leave = useCloseScreen();
  const texts = Strings.screens.MeetingRoom;
  const units = useFetch(getListDonVi(), { reloads: false });
  const [guestUnit, setGuestUnit] = useState<number>();
  const guests = usePeople(guestUnit);
  const chairPicker = useRef<SelectHandle>(null);
  const guestPicker = useRef<SelectHandle>(null);

  const { value, change, fillUntouched, submit, sending } = useForm<BookingForm>(
    () => ({ chairUnit: donviID, noiDung: '', start: dayjs(), end: dayjs().add(1, 'hour'), ghiChu: '' }),
    {
      dependents: { chairUnit: ['chair'] },
      send: async form => {
        const without = [
          'Chưa tải được người tham gia lần trước.',
          'Vẫn đặt phòng mà không mời những người đó?',
        ] as const;
        if (lacksGuests && !(await dialogs.ask(...without, ['Đặt phòng', 'Xem lại']))) return;
        if (!(await confirmPast(form.start))) return;
        return bookingRoomCreate(
          bookingOf(roomID, form),
          () =>
            void dialogs
              .tell(Strings.common.defaultSuccessTitle, 'Đăt lịch họp thành công', 'success')
              .then(leave),
        );
      },
    },
  );
  const chairs = usePeople(value.chairUnit);
  // Invites the attendees of the earlier meeting again.
  const former = useLoad(
    meeting && bookingRoomDetail(meeting.id, booked => fillUntouched({ invites: booked?.invites ?? [] })),
    { reloads: false },
  );
  const lacksGuests = meeting !== undefined && value.invites === undefined;
  const awaitsGuests = lacksGuests && former.state !== 'failed';
  const invited = value.invites ?? nobody;
  return (
    <FeatureScreen
      slice={RoomSlice}
      title={texts.titleBookingRoom}
      about={tenPhongHop}
      right={sending || awaitsGuests ? undefined : <SaveTextButton onPress={() => submit()} />}
    >
      <FormScrollView contentContainerStyle={commonStyles.form}>
        {tenPhongHop && <Text style={AppTexts.heading}>{tenPhongHop}</Text>}
        <UnitField units={units} value={value.chairUnit} onChange={chairUnit => change({ chairUnit })} />
        <SelectField
          label="Người chủ trì"
          value={value.chair ? named(value.chair) : 'Chưa chọn'}
          onPress={() => chairPicker.current?.showModal()}
        />
        <AppTextInput
          grows
          inputProps={{
            value: value.noiDung,
            onChangeText: noiDung => change({ noiDung }),
            placeholder: 'Nội dung họp...',
            style: styles.lines,
          }}
        />
        <DateTimeField
          required
          label={texts.batDau}
          value={value.start}
          onChange={start => change(held => startingAt(held, start))}
          step={15}
        />
        <DateTimeField
          required
          label={texts.ketThuc}
          value={value.end}
          onChange={end => change({ end })}
          step={15}
        />
        <AppTextInput
          grows
          inputProps={{
            value: value.ghiChu,
            onChangeText: ghiChu => change({ ghiChu }),
            placeholder: 'Ghi chú...',
            style: styles.lines,
          }}
        />
        <Text style={AppTexts.heading}>Người tham gia họp: {value.invites?.length}</Text>
        {invited.length > 0 && (
          <View>
            {invited.map(person => (
              <Text key={person.maNS_ID} style={AppTexts.body}>
                {named(person)}
              </Text>
            ))}
          </View>
        )}
        {lacksGuests && <LoadingOrRetry dataSource={former} />}
        {!awaitsGuests && (
          <AppButton
            label="Chọn người tham gia"
            colorSet="secondary"
            onPress={() => guestPicker.current?.showModal()}
          />
        )}
      </FormScrollView>
      <PersonPicker
        ref={chairPicker}
        title="Người chủ trì"
        items={chairs.data}
        read={chairs}
        chosen={value.chair ? [value.chair] : nobody}
        onConfirm={([chair]) => change({ chair })}
        onClear={() => change({ chair: undefined })}
        by="maNS_ID"
      />
      <PersonPicker
        ref={guestPicker}
        title="Người tham gia họp"
        items={guests.data}
        read={guests}
        chosen={invited}
        onConfirm={invites => change({ invites })}
        several
        by="maNS_ID"
      >
        <UnitField units={units} value={guestUnit} onChange={setGuestUnit} style={styles.guestUnit} />
      </PersonPicker>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({
  lines: { minHeight: scaleSize(72), paddingVertical: scaleSize(10), textAlignVertical: 'top' },
  guestUnit: { marginBottom: scaleSize(10) },
});
