/*
 * Creates a meeting room together with its devices, for the unit given in the route params. One
 * form holds both tabs, so room and devices go out in a single request, sent by the button on the
 * room tab. A submit passes through the refusal check, then `addRoom`; on success the user is
 * told, and the screen is left afterwards.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { useForm } from '@/components/hooks/useForm';
import { useLeave } from '@/components/hooks/useLeave';
import { AppTextInput } from '@/components/inputs/inputs';
import { NumberField } from '@/components/inputs/NumberField';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { SegmentedHeader } from '@/components/screens/SegmentedHeader';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { AppTexts, scaleSize } from '@/theme';

import { addRoom } from '../actions';
import { blankDevice, DeviceLines } from '../DeviceLines';
import { deviceOf, refuseRoom, type RoomForm } from '../rules';
import { RoomSlice } from '../slice';

const ROOM = 1;
const DEVICES = 2;
const tabs = [
  { id: ROOM, name: 'Tạo phòng họp' },
  { id: DEVICES, name: 'Thêm thiết bị' },
];

export default function CreatMeetingRoom() {
  const { idDonVi, tenDonVi } = useParams<'CreatMeetingRoom'>();
  const leave = useLeave();
  const [tab, setTab] = useState(ROOM);
  // Held above the tabs: switching unmounts the other tab's fields, but not what was entered in
  // them. It starts with one blank device, so that the second tab has a line to fill in. Devices
  // are changed by functions of the current form, not by ready-made lists, so that an edit builds
  // on the latest rows.
  const { value, change, submit, sending } = useForm<RoomForm>(
    () => ({ tenPhongHop: '', soGhe: '', devices: [blankDevice()] }),
    {
      // If the form passes but has no devices, `refuseRoom` is asked again with a blank seat
      // number, and its answer to that becomes the result. With at least one device the first
      // answer stands.
      refuse: form =>
        refuseRoom(form) ?? (form.devices.length ? undefined : refuseRoom({ ...form, soGhe: '' })),
      tell: refusal => void dialogs.tell(refusal, '', 'error'),
      // The form keeps its fields as text and they are converted only here: " A1 " and "12" go out
      // as "A1" and 12. `Number('')` is 0, not NaN, so a blank seat number can't be recognised
      // after this step.
      send: ({ tenPhongHop, soGhe, devices }) =>
        addRoom(
          {
            donViID: idDonVi,
            tenPhongHop: tenPhongHop.trim(),
            soGhe_ToiDa: Number(soGhe),
            items: devices.map(deviceOf),
          },
          () => void dialogs.tell('Thêm phòng họp thành công!', '', 'success').then(leave),
        ),
    },
  );
  return (
    <FeatureScreen slice={RoomSlice} title={Strings.screens.MeetingRoom.titleAddRoom}>
      <SegmentedHeader listItem={tabs} value={tab} onSelectedItem={setTab} />
      <FormScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        {tab === ROOM ? (
          <>
            <Text style={AppTexts.heading}>{tenDonVi}</Text>
            <AppTextInput
              inputProps={{
                value: value.tenPhongHop,
                onChangeText: tenPhongHop => change({ tenPhongHop }),
                placeholder: 'Nhập tên phòng họp',
              }}
            />
            <NumberField
              label="Nhập số ghế"
              value={value.soGhe}
              onChange={soGhe => change({ soGhe })}
              whole
              placeholder="Nhập số ghế"
            />
            <AppButton label="Tạo" disabled={sending} onPress={() => submit()} />
          </>
        ) : (
          <DeviceLines
            rows={value.devices}
            onChange={edit => change(({ devices }) => ({ devices: edit(devices) }))}
            onRemove={row => change(({ devices }) => ({ devices: devices.filter(held => held !== row) }))}
          />
        )}
      </FormScrollView>
    </FeatureScreen>
  );
}

const styles = StyleSheet.create({ page: { gap: scaleSize(14), padding: scaleSize(14) } });
