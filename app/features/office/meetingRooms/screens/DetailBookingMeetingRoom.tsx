/*
 * Shows one booked meeting with its invitees and the buttons for cancelling, approving, joining or
 * booking again. The meeting, the room's name and the user's earlier deeds come from three sources
 * and are merged into one `booking`, which feeds the rows, the invitee list and the decisions. A
 * decision that isn't refused is noted in `deedsOf`. The noted deeds then close the decisions
 * already taken and fill the status row.
 */
import { StyleSheet, View } from 'react-native';

import type { Decision, Opening } from '@/components/documents/DecisionBar';
import { DocumentScreen } from '@/components/documents/DocumentScreen';
import type { ServerMessage } from '@/components/documents/showServerMessage';
import { useFetch } from '@/components/hooks/useFetch';
import { PersonRow } from '@/components/people/PersonRow';
import { InfoRow } from '@/components/rows/InfoRow';
import { navigate } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useParams';
import { sentCache } from '@/services/sentCache';
import { AppStore } from '@/store/AppStore';
import { scaleSize } from '@/theme';
import { asText } from '@/utils/common';

import { accepteBookingRoom } from '../permissions';
import { acceptMeeting, bookingRoomDetail, cancelMeeting, joinMeeting, roomDetail } from '../requests';
import { meetingKey } from '../rules';
import { RoomSlice } from '../slice';
import type { Attendee, Deed, MeetingBookingItem } from '../types';

/**
 * Reads the store directly instead of through a hook, because it is called from the `decisions`
 * table, outside any component. Without a signed-in user it compares with undefined, which matches
 * no invitee.
 */
const isInvited = ({ invites }: MeetingBookingItem) =>
  invites.some(({ maNS }) => maNS === AppStore.getState().AuthReducer.user?.maNS);

/**
 * Typed by `Deed`, so a new deed doesn't compile until it has a text here.
 */
const texts: Record<Deed, string> = {
  cancelled: 'Bạn đã hủy lịch họp',
  approved: 'Bạn đã duyệt',
  joined: 'Bạn sẽ tham gia',
};

/** The back end may reject a request with status 200: then `message` says why. */
const isRefusal = (answer: ServerMessage | null) =>
  !['', 'SUCCESS'].includes(asText(answer?.message).toUpperCase());

/**
 * The user's last decision on a meeting. It is kept here because the back end doesn't return a meeting's state.
 */
const deedsOf = sentCache<Deed[]>('meeting deeds');

/** Sends what the user does, and notes that it is done. */
const does =
  (deed: Deed, send: typeof acceptMeeting): Decision<MeetingBookingItem>['send'] =>
  (meeting, { tell }) =>
    send(meeting, answer => {
      // Comes before the check below, so that the user gets the answer whether the request was
      // accepted or refused.
      tell(answer);
      // Nothing is noted after a refusal, so the same decision stays open for another try. Case
      // doesn't matter: 'Success' passes, while any other text that isn't empty ends here.
      if (isRefusal(answer)) return;
      // A cancellation replaces what was noted before, while the other deeds add up: after
      // ['approved'], joining gives ['approved', 'joined'], but cancelling gives just
      // ['cancelled'].
      const former = deed === 'cancelled' ? [] : (meeting.deeds ?? []);
      deedsOf.keep(meetingKey(meeting), [...former, deed]);
    });

/**
 * A decision is open until it is noted itself or the meeting is cancelled. With ['approved'],
 * approving is closed while joining and cancelling remain; ['cancelled'] closes all three. A
 * meeting with no deeds noted is open to each of them.
 */
const isOpenTo =
  (deed: Deed) =>
  ({ deeds = [] }: MeetingBookingItem) =>
    !deeds.includes(deed) && !deeds.includes('cancelled');

/** Only the back end knows who may do what, and until when: it rejects the rest with a message. */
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
    visible: isOpenTo('cancelled'),
    send: does('cancelled', cancelMeeting),
    leaves: true,
  },
  {
    label: 'Duyệt',
    // The permission is asked inside the function, so it is read when the button is considered and
    // not once when the module loads, when the user may not be known yet.
    visible: meeting => accepteBookingRoom() && isOpenTo('approved')(meeting),
    send: does('approved', acceptMeeting),
  },
  {
    label: 'Tham gia',
    visible: meeting => isInvited(meeting) && isOpenTo('joined')(meeting),
    send: does('joined', joinMeeting),
  },
  {
    label: 'Đặt lại',
    // Hands over only the meeting's `id` beside the room, so the booking screen gets no times or
    // texts from here. Unlike the other entries it has no `visible` condition, so noted deeds
    // don't affect it.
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
  const detail = useFetch(bookingRoomDetail(dataMeeting.id));
  // The message says which meeting and room it is.
  const [id, roomID] = [Number(dataMeeting.id), Number(dataMeeting.roomID)];
  // The booking's own record has no room name, so the room is fetched as well. Until it answers,
  // the name is undefined and its row is left out, without holding back the rest.
  const tenPhongHop = useFetch(roomDetail(roomID)).data?.tenPhongHop;
  // The ids stand after the spread so that those of the message win over whatever the response
  // holds. While there is no data, `read` is empty too, and so are `deeds` and `booking`.
  const read = detail.data && { ...detail.data, id, roomID, tenPhongHop };
  // Must use the same key as `does`, which gets this merged meeting back when a button is pressed.
  // That is why the ids are merged in before the deeds are looked up.
  const deeds = read && deedsOf.of(meetingKey(read));
  const booking = read && { ...read, deeds };
  return (
    <DocumentScreen
      slice={RoomSlice}
      title={dataMeeting.noiDung || 'Lịch họp'}
      dataSource={{ ...detail, data: booking }}
      rows={
        booking && [
          !!tenPhongHop && { label: 'Phòng họp', value: tenPhongHop },
          { label: 'Nội dung', value: booking.noiDung || dataMeeting.noiDung },
          { label: 'Bắt đầu', value: booking.thoiGian_BatDau },
          { label: 'Kết thúc', value: booking.thoiGian_KetThuc },
          !!deeds && { label: 'Trạng thái', value: deeds.map(deed => texts[deed]).join('\n') },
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
