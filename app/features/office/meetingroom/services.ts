/*
 * Turns each meeting room operation into one HTTP request. The functions take an id or a whole
 * object, fill the id into the path through `of`, and return the promise of `request` without
 * waiting, so a failure reaches the caller. The type argument names the body that is expected; it
 * exists for the compiler only and checks nothing at run time.
 */
import { main } from '@/config/endpoints';
import { fillUrl } from '@/services/fillUrl';
import { request } from '@/services/request';

import type * as T from './types';

/**
 * `{id}` stands for a unit, room, device or booking, depending on the part of the path before it.
 * Some keys share a path, as detail, update and delete of a room do, and differ only in the HTTP
 * method given below.
 */
export const Endpoints = {
  ROOM_GET_LISTDONVI: main('meetingroom/units'),
  ROOM_GET_LISTROOM: main('meetingroom/units/{id}/rooms'),
  ROOM_GET_USER: main('meetingroom/units/{id}/people'),
  ROOM_ADD_ROOM: main('meetingroom/rooms'),
  ROOM_DETAIL_ROOM: main('meetingroom/rooms/{id}'),
  ROOM_UPDATE_ROOM: main('meetingroom/rooms/{id}'),
  ROOM_DELETE_ROOM: main('meetingroom/rooms/{id}'),
  ROOM_GET_LISTDEVICE: main('meetingroom/rooms/{id}/devices'),
  ROOM_ADD_DEVICES: main('meetingroom/rooms/{id}/devices'),
  ROOM_UPDATE_DEVICES: main('meetingroom/devices/{id}'),
  ROOM_DELETE_DEVICES: main('meetingroom/devices/{id}'),
  ROOM_BOOKINGROOM_CREATE: main('meetingroom/bookings'),
  ROOM_BOOKINGROOM_DETAIL: main('meetingroom/bookings/{id}'),
  ROOM_BOOKINGROOM_UPDATE: main('meetingroom/bookings/{id}'),
  ROOM_CANCELMEETINGROOM: main('meetingroom/bookings/{id}/cancel'),
  ROOM_ACCEPTMEETINGROOM: main('meetingroom/bookings/{id}/accept'),
  ROOM_JOINMEETINGROOM: main('meetingroom/bookings/{id}/join'),
};

type Key = keyof typeof Endpoints;
/**
 * Room 7 with `ROOM_DETAIL_ROOM` is asked for at `meetingroom/rooms/7`. The type accepts each key,
 * so take care to pass one whose path has `{id}`.
 */
const of = (key: Key, id: number) => fillUrl(Endpoints[key], { id });

export const getUnits = () => request<T.DonViItem[]>(Endpoints.ROOM_GET_LISTDONVI);
export const getRooms = (donViID: number) => request<T.MeetingRoomItem[]>(of('ROOM_GET_LISTROOM', donViID));
export const getPeople = (donViID: number) => request<T.Attendee[]>(of('ROOM_GET_USER', donViID));
export const getRoom = (id: number) => request<T.MeetingRoomItem>(of('ROOM_DETAIL_ROOM', id));
export const getDevices = (roomID: number) =>
  request<T.MeetingDeviceItem[]>(of('ROOM_GET_LISTDEVICE', roomID));
export const getBooking = (id: number) => request<T.MeetingBookingItem>(of('ROOM_BOOKINGROOM_DETAIL', id));

export const addRoom = (room: T.NewRoom) => request(Endpoints.ROOM_ADD_ROOM, 'post', room);
/**
 * The whole object is sent, so `idRoom` is in the body as well as in the path.
 */
export const updateRoom = (room: T.RoomChange) =>
  request<{ message?: string }>(of('ROOM_UPDATE_ROOM', room.idRoom), 'put', room);
export const deleteRoom = (id: number) => request(of('ROOM_DELETE_ROOM', id), 'delete');

/**
 * All the devices travel in one request. The room is named by the path alone, as `NewDevice` has
 * no `roomID`.
 */
export const addDevices = (roomID: number, devices: T.NewDevice[]) =>
  request(of('ROOM_ADD_DEVICES', roomID), 'post', devices);
export const updateDevice = (device: T.MeetingDeviceItem) =>
  request(of('ROOM_UPDATE_DEVICES', device.id), 'put', device);
export const deleteDevice = (id: number) => request(of('ROOM_DELETE_DEVICES', id), 'delete');

export const book = (booking: T.NewBooking) => request(Endpoints.ROOM_BOOKINGROOM_CREATE, 'post', booking);
/**
 * Typed by the id alone, which the path needs; other fields of the object passed in go along in
 * the body.
 */
export const updateBooking = (booking: T.BookingId) =>
  request(of('ROOM_BOOKINGROOM_UPDATE', booking.bookingID), 'put', booking);

/**
 * A key added here must have a path that takes a booking's id, since `decide` fills in
 * `bookingID`.
 */
type Decision = 'ROOM_CANCELMEETINGROOM' | 'ROOM_ACCEPTMEETINGROOM' | 'ROOM_JOINMEETINGROOM';
export const decide = (key: Decision, booking: T.BookingId) =>
  request<{ message?: string }>(of(key, booking.bookingID), 'put', booking);
