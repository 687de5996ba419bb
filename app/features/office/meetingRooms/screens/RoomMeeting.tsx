/*
 * Lists the meeting rooms of one unit, chosen in a field at the top that starts with the user's
 * `donViID_Cha`. The chosen id decides which rooms are requested, so another choice brings other
 * cards. Users who pass `accepteBookingRoom` can also add, edit and delete rooms. Adding hands the
 * chosen unit to the next screen, and editing hands over the whole room. A deletion is confirmed
 * first, then sent, and at last applied to the list already held, without fetching it again.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { AppButton } from '@/components/buttons/AppButton';
import { AddButton } from '@/components/buttons/headerButtons';
import { useFetch } from '@/components/hooks/useFetch';
import { useMinuteTick } from '@/components/hooks/useMinuteTick';
import { Icon } from '@/components/icons/Icon';
import { AppFlatList } from '@/components/lists/AppFlatList';
import { FeatureScreen } from '@/components/screens/FeatureScreen';
import { ChoiceField } from '@/components/select/ChoiceField';
import { Strings } from '@/i18n';
import { navigate } from '@/navigation/NavigationService';
import { dialogs } from '@/notices/dialogs';
import { dispatch } from '@/store/dispatch';
import { useUser } from '@/store/hooks';
import { AppColors, AppTexts, font, scaleSize } from '@/theme';

import { accepteBookingRoom } from '../permissions';
import { deleteRoom, getListDonVi, getListRoom } from '../requests';
import { meetingNotice } from '../rules';
import { RoomSlice } from '../slice';
import type { MeetingRoomItem } from '../types';

/**
 * The card only reports that its room should be deleted. The question, the request and the update
 * of the list belong to the screen, which holds the rooms.
 */
interface CardProps {
  room: MeetingRoomItem;
  onDelete: (room: MeetingRoomItem) => void;
}

function RoomCard({ room, onDelete }: CardProps) {
  // Renders the card again as time passes, so that the notice below is worked out anew even though
  // `room` is the same object. The free or busy label isn't affected: it comes from `isTrong`,
  // which changes only with new data.
  useMinuteTick();
  const notice = meetingNotice(room);
  return (
    <View style={styles.card}>
      <TouchableOpacity onPress={() => navigate('DetailMeetingRoom', { room })} role="button">
        <View style={styles.head}>
          <Text style={styles.name}>{room.tenPhongHop}</Text>
          <Text style={[styles.state, !room.isTrong && styles.busy]}>
            {room.isTrong ? 'Trống' : 'Đang họp'}
          </Text>
        </View>
        <Text style={AppTexts.body}>
          <Icon name="people" size={scaleSize(16)} /> {room.soGhe_ToiDa}
        </Text>
        {notice && (
          <View style={styles.notice}>
            <Text style={styles.noticeTitle}>{notice.title}</Text>
            <Text style={styles.noticeText}>{notice.time}</Text>
          </View>
        )}
      </TouchableOpacity>
      {accepteBookingRoom() && (
        <View style={styles.buttons}>
          <AppButton
            label="Sửa"
            style={styles.button}
            onPress={() => navigate('UpdateMeetingRoom', { room })}
          />
          <AppButton label="Xoá" colorSet="red" style={styles.button} onPress={() => onDelete(room)} />
        </View>
      )}
    </View>
  );
}

/**
 * List keys must be strings, while a room's id is a number.
 */
const idOf = ({ id }: MeetingRoomItem) => String(id);

export default function RoomMeeting() {
  const { donViID_Cha } = useUser();
  // The user's unit is only the starting value: after that the state changes through the choice
  // field alone.
  const [unitId, setUnitId] = useState(donViID_Cha);
  const units = useFetch(getListDonVi());
  // Without a unit there is nothing to ask for, so `useFetch` gets undefined in place of a
  // request.
  const rooms = useFetch(unitId ? getListRoom(unitId) : undefined);
  // Undefined while the units are loading, and also when the chosen id isn't among them. The id
  // alone isn't enough for `create`, which needs the unit's name as well.
  const unit = units.data?.find(({ donViID }) => donViID === unitId);

  const create = () => {
    // Checks the unit that was found, not `unitId`, so the warning also appears when an id is set
    // but its unit hasn't been loaded yet.
    if (!unit) return void dialogs.tell('', 'Vui lòng chọn chi nhánh', 'warning');
    navigate('CreatMeetingRoom', { idDonVi: unit.donViID, tenDonVi: unit.tenDonVi });
  };
  const remove = async ({ id }: MeetingRoomItem) => {
    const question = 'Bạn có chắc chắn muốn xoá phòng họp này?';
    // Nothing is sent before the user has answered, and any answer other than a confirmation ends
    // the deletion here.
    if (!(await dialogs.ask('Xác nhận', question, ['Xoá', 'Huỷ']))) return;
    dispatch(
      deleteRoom({ idRoom: id }, () => {
        // Runs in the callback of the request, so the card stays until the back end has answered.
        // It filters the list held at that moment: of rooms 3, 5 and 8, deleting 5 leaves 3 and 8
        // in their order.
        rooms.change(held => held.filter(room => room.id !== id));
        void dialogs.tell('Xoá phòng họp thành công!', '', 'success');
      }),
    );
  };
  return (
    <FeatureScreen
      slice={RoomSlice}
      title={Strings.screens.MeetingRoom.title}
      right={accepteBookingRoom() ? <AddButton onPress={create} /> : undefined}
    >
      <ChoiceField
        required
        label=""
        placeholder="Chọn chi nhánh"
        items={units.data}
        read={units}
        chosenId={unitId}
        idOf={({ donViID }) => donViID}
        textOf={({ tenDonVi }) => tenDonVi}
        onChange={({ donViID }) => setUnitId(donViID)}
      />
      <AppFlatList
        data={rooms.data}
        renderItem={({ item }) => <RoomCard room={item} onDelete={room => void remove(room)} />}
        keyExtractor={idOf}
        dataSource={rooms}
        emptyText="Chưa có phòng họp nào"
      />
    </FeatureScreen>
  );
}

/**
 * `busy` holds only a colour and is listed after `state` in the card, so it turns the green label
 * red and keeps its font.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: AppColors.white,
    borderColor: AppColors.lineDivider,
    borderRadius: scaleSize(10),
    borderWidth: 1,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.15)',
    gap: scaleSize(10),
    marginHorizontal: scaleSize(10),
    marginTop: scaleSize(6),
    padding: scaleSize(14),
  },
  head: { alignItems: 'center', flexDirection: 'row', gap: scaleSize(10), justifyContent: 'space-between' },
  name: { ...font(20, 'bold'), flexShrink: 1 },
  state: font(16, 'bold', AppColors.green),
  busy: { color: AppColors.red },
  notice: {
    backgroundColor: AppColors.goldAccent,
    borderRadius: scaleSize(8),
    gap: scaleSize(2),
    marginTop: scaleSize(10),
    padding: scaleSize(10),
  },
  noticeTitle: AppTexts.strong,
  noticeText: AppTexts.small,
  buttons: { flexDirection: 'row', gap: scaleSize(10), justifyContent: 'flex-end' },
  button: { minHeight: scaleSize(40), minWidth: scaleSize(90) },
});
