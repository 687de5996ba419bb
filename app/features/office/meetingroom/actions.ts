/*
 * Builds the actions that ask for units, rooms, devices and bookings, or change them. Each creator
 * packs its arguments into a payload, along with an optional `onSuccess` for the reply. They all
 * come from one `action` helper, which ties them to the same prefix and the same saga.
 */
import { actionsOf } from '@/store/actions';

import { RoomSlice } from './slice';
import * as T from './types';

/**
 * The saga is imported inside a function, so loading this module doesn't load the saga code with
 * it.
 */
const action = actionsOf(T.PREFIX, async () => (await import('./sagas')).RoomSaga);

export const { meetingReceivedDataSuccess: meetingDataSuccess, meetingReceivedDataError: meetingDataFail } =
  RoomSlice.actions;

/**
 * The reply's type is unknown by default, so a caller who wants to read it must have it named in
 * the creator, as the lists do.
 */
type Answer<R = unknown> = (reply: R) => void;

export const getListDonVi = action('GET_LIST_DONVI', (onSuccess?: Answer<T.DonViItem[]>) => ({ onSuccess }));
/**
 * The space at the end is part of the name, here and in others below, so whatever matches on the
 * name has to include it.
 */
export const getListRoom = action(
  'GET_LIST_ROOM ',
  (donViID: number, onSuccess?: Answer<T.MeetingRoomItem[]>) => ({ donViID, onSuccess }),
);
export const getListUsers = action('GET_LIST_USER', (donViID: number, onSuccess?: Answer<T.Attendee[]>) => ({
  donViID,
  onSuccess,
}));
export const getListDevices = action(
  'GET_LIST_DEVICES',
  (roomID: number, onSuccess?: Answer<T.MeetingDeviceItem[]>) => ({ roomID, onSuccess }),
);
export const roomDetail = action('DETAIL_ROOM ', (roomID: number, onSuccess?: Answer<T.MeetingRoomItem>) => ({
  roomID,
  onSuccess,
}));
export const bookingRoomDetail = action(
  'BOOKING_ROOM_DETAIL',
  (BookingID: number, onSuccess?: Answer<T.MeetingBookingItem>) => ({ BookingID, onSuccess }),
);

export const addRoom = action('ADD_ROOM ', (param: T.NewRoom, onSuccess?: Answer) => ({ param, onSuccess }));
export const updateRoom = action(
  'UPDATE_ROOM ',
  (param: T.RoomChange, onSuccess?: Answer<{ message?: string }>) => ({ param, onSuccess }),
);
export const deleteRoom = action('DELETE_ROOM ', (param: { idRoom: number }, onSuccess?: Answer) => ({
  param,
  onSuccess,
}));
/**
 * New devices carry no room of their own, so `roomID` travels beside them, once for the whole
 * list.
 */
export const addDevices = action(
  'ADD_DEVICES ',
  (roomID: number, param: T.NewDevice[], onSuccess?: Answer) => ({ roomID, param, onSuccess }),
);
/**
 * Takes one complete device with its `id` and `roomID`: three changed devices need three of these
 * actions, while three new ones fit into one `addDevices`.
 */
export const updateDevices = action('UPDATE_DEVICES ', (param: T.MeetingDeviceItem, onSuccess?: Answer) => ({
  param,
  onSuccess,
}));
export const deleteDevice = action('DELETE_DEVICES ', (param: { idDevice: number }, onSuccess?: Answer) => ({
  param,
  onSuccess,
}));

export const bookingRoomCreate = action(
  'BOOKING_ROOM_CREATE ',
  (param: T.NewBooking, onSuccess?: Answer) => ({ param, onSuccess }),
);
/**
 * Only the booking's id is required; the other fields may be left out.
 */
export const bookingRoomUpdate = action(
  'BOOKING_ROOM_UPDATE ',
  (param: T.BookingId & Partial<T.NewBooking>, onSuccess?: Answer) => ({ param, onSuccess }),
);

/** What someone does about a booking: the reply says how it went. */
const decision = (name: string) =>
  action(name, (param: T.BookingId, onSuccess?: Answer<{ message?: string }>) => ({ param, onSuccess }));
/**
 * This and the next two differ only in name: the payload has the same shape for each.
 */
export const cancelMeeting = decision('CANCEL_MEETING');
export const acceptMeeting = decision('ACCEPT_MEETING');
export const joinMeeting = decision('JOIN_MEETING');
