import { StyleSheet, View } from 'react-native';

import type { Decision, Opening } from '@/components/documents/DecisionBar';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useReply } from '@/components/hooks/useReply';
import { PersonRow } from '@/components/people/PersonRow';
import { InfoRow } from '@/components/rows/InfoRow';
import { stateNamed } from '@/components/rows/stateNamed';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { AppStore } from '@/store/AppStore';
import { scaleSize } from '@/theme';

import { accepteBookingRoom } from '../permissions';
import { acceptMeeting, bookingRoomDetail, cancelMeeting, joinMeeting } from '../requests';
import { isOn } from '../rules';
import { RoomSlice } from '../slice';
import type { Attendee, MeetingBookingItem } from '../types';

const isAccepted = ({ trangThai }: MeetingBookingItem) => stateNamed(trangThai)?.tone === 'done';
const isInvited = ({ invites }: MeetingBookingItem) =>
  invites.some(({ maNS }) => maNS === AppStore.getState().AuthReducer.user?.maNS);

/** Who else may do what the back end knows, and says. */
const decisions: (Decision<MeetingBookingItem> | Opening<MeetingBookingItem>)[] = [
  {
    label: 'Hủy lịch họp',
    role: 'refuse',
    visible: isOn,
    question: {
      title: 'Xác nhận',
      text: 'Bạn có chắc chắn muốn hủy lịch họp này?',
      yes: 'Hủy lịch',
      no: 'Đóng',
    },
    send: (meeting, { tell }) => cancelMeeting(meeting, tell),
  },
  {
    label: 'Duyệt',
    visible: meeting => isOn(meeting) && !isAccepted(meeting) && accepteBookingRoom(),
    send: (meeting, { tell }) => acceptMeeting(meeting, tell),
  },
  {
    label: 'Tham gia',
    visible: meeting => isOn(meeting) && isInvited(meeting),
    send: (meeting, { tell }) => joinMeeting(meeting, tell),
  },
  {
    label: 'Đặt lại',
    open: ({ id, roomID, tenPhongHop }) =>
      navigate('BookingMeetingRoom', { roomID, tenPhongHop, meeting: { id } }),
  },
];

const renderInvitee = ({ item }: { item: Attendee }) => (
  <View style={styles.invitee}>
    <PersonRow person={item} />
  </View>
);

export default function DetailBookingMeetingRoom() {
  const { dataMeeting } = useParams<'DetailBookingMeetingRoom'>();
  const detail = useReply(bookingRoomDetail(dataMeeting.id));
  // The message says which meeting and room it is: of the record only who is invited is certain.
  const { id, roomID } = dataMeeting;
  const booking = detail.reply && { ...detail.reply, id: Number(id), roomID: Number(roomID) };
  return (
    <DocumentScreen
      slice={RoomSlice}
      title={dataMeeting.noiDung || 'Lịch họp'}
      of={{ ...detail, reply: booking }}
      rows={
        booking && [
          { label: 'Phòng họp', value: booking.tenPhongHop },
          { label: 'Nội dung', value: booking.noiDung || dataMeeting.noiDung },
          { label: 'Người chủ trì', value: booking.tenNguoiChuTri },
          { label: 'Bắt đầu', value: booking.thoiGian_BatDau },
          { label: 'Kết thúc', value: booking.thoiGian_KetThuc },
          { label: 'Trạng thái', state: stateNamed(booking.trangThai) },
          { label: 'Ghi chú', value: booking.ghiChu },
        ]
      }
      heading={<InfoRow name="Người tham gia" />}
      lines={booking?.invites}
      emptyText="Chưa có ai tham gia"
      renderLine={renderInvitee}
      decisions={decisions}
    />
  );
}

const styles = StyleSheet.create({ invitee: { paddingHorizontal: scaleSize(10) } });
