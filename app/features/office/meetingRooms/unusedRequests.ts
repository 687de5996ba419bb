/** Requests that no screen sends yet. Once a screen needs one, move it to `requests.ts`. */
import { Endpoints } from '@/config/endpoints';
import { fillId } from '@/services/fillUrl';
import { request } from '@/services/request';
import { requestsOf } from '@/store/requests';

import { RoomSlice } from './slice';
import { type NewBooking, PREFIX } from './types';

const { updates } = requestsOf(PREFIX, RoomSlice);

interface BookingChange extends Partial<Pick<NewBooking, 'noiDung' | 'ghiChu'>> {
  bookingID: number;
}

export const bookingRoomUpdate = updates('BOOKING_ROOM_UPDATE ', (changed: BookingChange) =>
  request<unknown>(fillId(Endpoints.ROOM_BOOKINGROOM_UPDATE, changed.bookingID), 'put', changed),
);
