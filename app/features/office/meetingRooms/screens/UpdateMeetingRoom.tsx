/*
 * Edits a room's name, seat count and devices. The form starts from the room passed by navigation,
 * and two requests then bring the stored room and its devices. Their results go only into fields
 * the user hasn't touched, so a late response doesn't overwrite typing. Saving hands `storeRoom`
 * the entered form together with the known one. Removing a stored device doesn't wait for saving:
 * it is sent at once.
 */
import { useState } from 'react';
import { Text } from 'react-native';

import { SaveTextButton } from '@/components/buttons/headerButtons';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useForm } from '@/components/hooks/useForm';
import { useLoad } from '@/components/hooks/useLoad';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { NumberField } from '@/components/inputs/NumberField';
import { LoadingOrRetry } from '@/components/placeholders/LoadingOrRetry';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { dispatch } from '@/store/dispatch';
import { AppTexts, commonStyles } from '@/theme';
import { filledBy } from '@/utils/merge';

import { storeRoom } from '../actions';
import { DeviceLines } from '../DeviceLines';
import { deleteDevice, getListDevices, roomDetail } from '../requests';
import { type DeviceEditRow, fieldsOf, type RoomForm, rowOf, validateRoom } from '../rules';
import { RoomSlice } from '../slice';

export default function UpdateMeetingRoom() {
  const { room } = useParams<'UpdateMeetingRoom'>();
  const { id: roomID, tenDonVi } = room;
  const leave = useCloseScreen();
  /** Saving is disabled until the devices are loaded, as they would count as removed. */
  const [devicesRead, setDevicesRead] = useState(false);
  // `fieldsOf` supplies the name and seat count, so these can be edited before any response
  // arrives. The devices start as an empty list that only means "not read yet".
  const { value, change, setSaved, fillUntouched, submit, sending } = useForm<RoomForm>(
    { ...fieldsOf(room), devices: [] },
    {
      validate: validateRoom,
      tell: refusal => void dialogs.tell(refusal, '', 'error'),
      // `known` goes along so that `storeRoom` has something to set the entered values against.
      // The screen is left only after the success dialog is closed.
      send: (entered, _, known) =>
        storeRoom(
          room,
          entered,
          known,
          () => void dialogs.tell(Strings.common.defaultSuccessUpdate, '', 'success').then(leave),
        ),
    },
  );
  // The list that led here may be old, and all of a room is stored.
  useLoad(
    roomDetail(roomID, stored => {
      // A response without a name isn't taken for a room, and the values from the params then stay
      // in the form.
      if (stored?.tenPhongHop) fillUntouched(fieldsOf(filledBy(stored, room)));
    }),
    { reloads: false },
  );
  const devices = useLoad(
    getListDevices(roomID, stored => {
      // A flag is needed because the length of the list can't tell "not read" from "no devices": a
      // room with none must become ready for saving too.
      setDevicesRead(true);
      fillUntouched({ devices: stored.map(rowOf) });
    }),
    { reloads: false },
  );
  // Goes through `setSaved`, not `change`, because the missing row isn't an edit still to be
  // stored. Rows are compared by `key`, since new rows all share an undefined `idDevice` and would
  // vanish together.
  const drop = (row: DeviceEditRow) =>
    setSaved(({ devices }) => ({ devices: devices.filter(({ key }) => key !== row.key) }));
  const remove = (row: DeviceEditRow) => {
    // A row without an `idDevice` was added on this screen and is unknown to the back end, so
    // dropping it is enough. A stored one is dropped in the callback of its request, so it stays
    // visible until that has gone through.
    if (row.idDevice === undefined) drop(row);
    else dispatch(deleteDevice(row.idDevice, () => drop(row)));
  };
  return (
    <FeatureScreen
      slice={RoomSlice}
      title={Strings.screens.MeetingRoom.titleUpdateRoom}
      about={room.tenPhongHop}
      right={devicesRead && !sending ? <SaveTextButton onPress={() => submit()} /> : undefined}
    >
      <FormScrollView contentContainerStyle={commonStyles.form}>
        <Text style={AppTexts.heading}>{tenDonVi}</Text>
        <AppTextInput
          label="Nhập phòng họp"
          inputProps={{
            value: value.tenPhongHop,
            onChangeText: tenPhongHop => change({ tenPhongHop }),
            placeholder: 'Nhập tên phòng họp',
          }}
        />
        <NumberField
          label="Nhập số ghế tối đa"
          value={value.soGhe}
          onChange={soGhe => change({ soGhe })}
          whole
          placeholder="Nhập số ghế tối đa"
        />
        <Text style={AppTexts.heading}>Cập nhật, thêm thiết bị</Text>
        {devicesRead ? (
          <DeviceLines
            rows={value.devices}
            onChange={edit => change(held => ({ devices: edit(held.devices) }))}
            onRemove={remove}
          />
        ) : (
          <LoadingOrRetry dataSource={devices} />
        )}
      </FormScrollView>
    </FeatureScreen>
  );
}
