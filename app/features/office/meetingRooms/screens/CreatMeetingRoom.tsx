/*
 * Collects a new meeting room on two tabs, one for its name and seat count and one for its
 * devices, and sends both as a single request. One form state lies behind the two tabs, so what is
 * typed on one is kept while the other is open. Submitting goes through `validateRoom` and then
 * `addRoom`. A refusal is told in an error dialog, while success opens a dialog that leaves the
 * screen once it is closed. The owning unit comes from the navigation params and can't be changed
 * here.
 */
import { useState } from 'react';
import { Text } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useForm } from '@/components/hooks/useForm';
import { AppTextInput } from '@/components/inputs/AppTextInput';
import { NumberField } from '@/components/inputs/NumberField';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { TabPages } from '@/components/screens/TabPages';
import { Strings } from '@/i18n';
import { useParams } from '@/navigation/useParams';
import { dialogs } from '@/notices/dialogs';
import { FormScrollView } from '@/platform/keyboard';
import { AppTexts, commonStyles } from '@/theme';

import { blankDevice, DeviceLines } from '../DeviceLines';
import { addRoom } from '../requests';
import { deviceOf, type RoomForm, validateRoom } from '../rules';
import { RoomSlice } from '../slice';

/**
 * `as const` keeps the keys as literals, so the tab state can only be 'room' or 'devices'. A third
 * key would need its own branch in `renderPage`, which shows the device lines for whatever isn't
 * 'room'.
 */
const tabs = [
  { key: 'room', label: 'Tạo phòng họp' },
  { key: 'devices', label: 'Thêm thiết bị' },
] as const;

export default function CreatMeetingRoom() {
  const { idDonVi, tenDonVi } = useParams<'CreatMeetingRoom'>();
  const leave = useCloseScreen();
  const [tab, setTab] = useState<(typeof tabs)[number]['key']>('room');
  const { value, change, submit, sending } = useForm<RoomForm>(
    () => ({ tenPhongHop: '', soGhe: '', devices: [blankDevice()] }),
    {
      validate: form => validateRoom(form, 1),
      tell: refusal => void dialogs.tell(refusal, '', 'error'),
      // The form holds text, so the request is built here: ' A1 ' is sent as 'A1', and '12' as the
      // number 12. `Number('')` is 0 rather than NaN, so an empty seat count has to be refused by
      // the validation, as the conversion wouldn't reveal it.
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
      <TabPages
        tabs={tabs}
        value={tab}
        onChange={setTab}
        renderPage={page => (
          <FormScrollView contentContainerStyle={commonStyles.form}>
            {page === 'room' ? (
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
                <AppButton label="Tạo" role="do" disabled={sending} onPress={() => submit()} />
              </>
            ) : (
              <DeviceLines
                rows={value.devices}
                onChange={edit => change(({ devices }) => ({ devices: edit(devices) }))}
                onRemove={row => change(({ devices }) => ({ devices: devices.filter(held => held !== row) }))}
              />
            )}
          </FormScrollView>
        )}
      />
    </FeatureScreen>
  );
}
