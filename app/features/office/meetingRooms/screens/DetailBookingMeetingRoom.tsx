import { StyleSheet, View } from 'react-native';

import type { Decision, Opening } from '@/components/documents/DecisionBar';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import { useReply } from '@/components/hooks/useReply';
import { PersonRow } from '@/components/people/PersonRow';
import { InfoRow } from '@/components/rows/InfoRow';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { AppStore } from '@/store/AppStore';
import { scaleSize } from '@/theme';

import { accepteBookingRoom } from '../permissions';
import { acceptMeeting, bookingRoomDetail, cancelMeeting, joinMeeting, roomDetail } from '../requests';
import { RoomSlice } from '../slice';
import type { Attendee, MeetingBookingItem } from '../types';

const isInvited = ({ invites }: MeetingBookingItem) =>
  invites.some(({ maNS }) => maNS === AppStore.getState().AuthReducer.user?.maNS);

/** Who may do what, and until when, the back end knows, and says. */
const decisions: (Decision<MeetingBookingItem> | Opening<MeetingBookingItem>)[] = [
  {
    label: 'Hủy lịch họp',
    role: 'refuse',
    question: {
      title: 'Xác nhận',
      text: 'Bạn có chắc chắn muốn hủy lịch họp này?',
      yes: 'Hủy lịch',
      no: 'Đóng',
    },
    send: (meeting, { tell }) => cancelMeeting(meeting, tell),
    leaves: true,
  },
  {
    label: 'Duyệt',
    visible: accepteBookingRoom,
    send: (meeting, { tell }) => acceptMeeting(meeting, tell),
  },
  {
    label: 'Tham gia',
    visible: isInvited,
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
  // The message says which meeting and room it is.
  const [id, roomID] = [Number(dataMeeting.id), Number(dataMeeting.roomID)];
  const tenPhongHop = useReply(roomDetail(roomID)).reply?.tenPhongHop;
  const booking = detail.reply && { ...detail.reply, id, roomID, tenPhongHop };
  return (
    <DocumentScreen
      slice={RoomSlice}
      title={dataMeeting.noiDung || 'Lịch họp'}
      of={{ ...detail, reply: booking }}
      rows={
        booking && [
          !!tenPhongHop && { label: 'Phòng họp', value: tenPhongHop },
          { label: 'Nội dung', value: booking.noiDung || dataMeeting.noiDung },
          { label: 'Bắt đầu', value: booking.thoiGian_BatDau },
          { label: 'Kết thúc', value: booking.thoiGian_KetThuc },
          !!booking.ghiChu && { label: 'Ghi chú', value: booking.ghiChu },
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
