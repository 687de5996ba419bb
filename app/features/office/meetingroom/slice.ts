/*
 * Holds what was last read about meeting rooms; lists start empty and both details start as `{}`,
 * so their fields may be undefined until a reply is stored.
 */
import { loadingSlice } from '@/store/loadingSlice';

import {
  type Attendee,
  type DonViItem,
  type MeetingBookingItem,
  type MeetingDeviceItem,
  type MeetingRoomItem,
  PREFIX,
} from './types';

export const RoomSlice = loadingSlice('meeting', `${PREFIX}MEETING_DATA`, {
  donViList: [] as DonViItem[],
  roomList: [] as MeetingRoomItem[],
  deviceList: [] as MeetingDeviceItem[],
  userList: [] as Attendee[],
  detailBooking: {} as Partial<MeetingBookingItem>,
  detailRoom: {} as Partial<MeetingRoomItem>,
});
