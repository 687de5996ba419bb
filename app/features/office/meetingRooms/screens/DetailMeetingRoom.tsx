/*
 * Shows one meeting room, with its unit, seats, present state and meeting notice above the list of
 * its devices, and a button that leads to booking it. The room passed by navigation is shown at
 * once and gives way to the fetched record when that arrives. The devices are a separate request,
 * which also serves as the data source of the list. Refreshing repeats both requests.
 */
import { StyleSheet, Text, View } from 'react-native';

import { ButtonBar } from '@/components/buttons/ButtonBar';
import { RecordRows } from '@/components/documents/RecordRows';
import { useFetch } from '@/components/hooks/useFetch';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { Divider } from '@/components/rows/Divider';
import { InfoRow } from '@/components/rows/InfoRow';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { AppTexts, scaleSize } from '@/theme';

import { DeviceStatusLabel } from '../DeviceStatusLabel';
import { getListDevices, roomDetail } from '../requests';
import { meetingNotice } from '../rules';
import { RoomSlice } from '../slice';
import type { MeetingDeviceItem } from '../types';

const renderDevice = ({ item }: { item: MeetingDeviceItem }) => (
  <View style={styles.device}>
    <Text style={styles.name}>
      {item.tenThietBi} × {item.soLuong}
    </Text>
    <DeviceStatusLabel status={item.tinhTrang} />
  </View>
);

export default function DetailMeetingRoom() {
  const { room: listed } = useParams<'DetailMeetingRoom'>();
  const { data, reload } = useFetch(roomDetail(listed.id));
  // The room may have been booked since the list was loaded. A response without a name isn't a valid record.
  const room = data?.tenPhongHop ? { ...data, id: listed.id } : listed;
  // Uses the id from the params, so the devices needn't wait for the room's own record.
  const devices = useFetch(getListDevices(listed.id));
  // Worked out from the merged room, so a booking made since the list was loaded shows up. Without
  // a notice the row is left out. With one, its title becomes the row's label and the prefix is
  // cut from the time: 'Thời gian: 09:00' is shown as '09:00'.
  const notice = meetingNotice(room);
  return (
    <FeatureScreen slice={RoomSlice} title={room.tenPhongHop}>
      <AppFlatList
        data={devices.data}
        renderItem={renderDevice}
        keyExtractor={({ id }) => String(id)}
        renderItemSeparator={Divider}
        onRefresh={() => {
          // The header depends on the room and the lines on the devices. Reloading the devices
          // alone would leave an old state and old meeting times above a fresh list.
          reload();
          devices.reload();
        }}
        dataSource={devices}
        listHeader={
          <>
            <RecordRows
              rows={[
                { label: 'Đơn vị', value: room.tenDonVi },
                { label: 'Số ghế', value: room.soGhe_ToiDa },
                { label: 'Hiện tại', value: room.isTrong ? 'Trống' : 'Đang họp' },
                notice && { label: notice.title, value: notice.time.replace('Thời gian: ', '') },
              ]}
            />
            <InfoRow name="Thiết bị" />
          </>
        }
      />
      <ButtonBar
        buttons={[
          {
            label: 'Đặt phòng họp',
            onPress: () => navigate('BookingMeetingRoom', { roomID: room.id, tenPhongHop: room.tenPhongHop }),
          },
        ]}
      />
    </FeatureScreen>
  );
}

/**
 * `flexShrink` on the name lets a long device name wrap, where it would otherwise push the status
 * label out of the row.
 */
const styles = StyleSheet.create({
  device: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: scaleSize(10),
    justifyContent: 'space-between',
    padding: scaleSize(12),
  },
  name: { ...AppTexts.body, flexShrink: 1 },
});
