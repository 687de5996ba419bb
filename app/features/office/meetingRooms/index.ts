import type { SlicesState } from '@/store/createReducer';

import type { NotificationRule } from '../../main/notification/rules';
import type { Feature } from '../../manifest';
import { RoomSlice } from './slice';
import { texts } from './texts';
import type { DonViItem, MeetingBookingItem, MeetingRoomItem } from './types';

const slices = [RoomSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      MeetingRoom: typeof texts;
    }
    interface Routes {
      RoomMeeting: undefined;
      CreatMeetingRoom: { idDonVi: DonViItem['donViID']; tenDonVi: string };
      UpdateMeetingRoom: { room: MeetingRoomItem };
      DetailMeetingRoom: { room: MeetingRoomItem };
      BookingMeetingRoom: { roomID: number; tenPhongHop?: string; meeting?: { id: number } };
      DetailBookingMeetingRoom: {
        dataMeeting: Pick<MeetingBookingItem, 'id' | 'roomID'> & { noiDung?: string };
      };
    }
  }
}

const opens: NotificationRule = {
  is: ['meeting'],
  route: 'DetailBookingMeetingRoom',
  params: ({ id, roomID, noiDung }) => ({ dataMeeting: { id, roomID, noiDung } }),
};

export const meetingroom: Feature = {
  key: 'office/meetingRooms',
  slices,
  texts: { MeetingRoom: texts },
  notifications: { push: [opens], list: [opens] },
  functions: [{ name: 'Phòng họp', screen: 'RoomMeeting', image: 'iconCalendar' }],
  records: {
    CreatMeetingRoom: ({ idDonVi }) => idDonVi,
    BookingMeetingRoom: ({ roomID, meeting }) => [roomID, meeting?.id],
    DetailBookingMeetingRoom: ({ dataMeeting }) => dataMeeting.id,
    UpdateMeetingRoom: ({ room }) => room.id,
  },
  routes: {
    RoomMeeting: () => import('./screens/RoomMeeting'),
    CreatMeetingRoom: () => import('./screens/CreatMeetingRoom'),
    UpdateMeetingRoom: () => import('./screens/UpdateMeetingRoom'),
    DetailMeetingRoom: () => import('./screens/DetailMeetingRoom'),
    BookingMeetingRoom: () => import('./screens/BookingMeetingRoom'),
    DetailBookingMeetingRoom: () => import('./screens/DetailBookingMeetingRoom'),
  },
};
