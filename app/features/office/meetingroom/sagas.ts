/*
 * Binds the meeting room actions to the service calls that carry them out. Reads go through
 * `keep`, which stores the reply in the slice with `meetingDataSuccess` and then hands it to the
 * payload's `onSuccess`. Writes pass their service call to `handOver` instead and dispatch no
 * `meetingDataSuccess` here. Where a watcher has a third argument, it picks the id from the
 * payload by which requests are told apart.
 */
import type { AxiosResponse } from 'axios';

import { call, put } from '@/store/effects';
import { latest, send, type WatcherList } from '@/store/watchers';
import { answer, handOver, type ReplyOf, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import * as services from './services';
import { RoomSlice } from './slice';

/**
 * Taken from the action's own parameter, so that what `keep` stores can't drift from what the
 * action accepts.
 */
type Data = Parameters<typeof actions.meetingDataSuccess>[0];

/** A read whose reply stays in the slice, for all screens, and goes to who asked. */
const keep = <P>(
  ask: (payload: P) => Promise<AxiosResponse<ReplyOf<P>>>,
  data: (reply: ReplyOf<P>) => Data,
) =>
  sliceWorker<P>(RoomSlice, function* (payload) {
    // The service resolves to an Axios response, of which only the body is stored and passed on.
    // If the request throws, neither of the next two steps is reached.
    const reply = (yield* call(ask, payload)).data;
    // Stored before the caller is answered, so that an `onSuccess` which reads the slice finds the
    // new reply there.
    yield* put(actions.meetingDataSuccess(data(reply)));
    answer((payload as { onSuccess?: (reply: unknown) => void }).onSuccess, reply);
  });

/**
 * Cancelling, accepting and joining differ only in the endpoint, so the key is fixed here and the
 * booking comes from `param`. The payload type is borrowed from `cancelMeeting`, so the other two
 * actions have to carry the same shape. `& object` rules out a missing payload, which couldn't be
 * destructured.
 */
const decide = (key: Parameters<typeof services.decide>[0]) =>
  sliceWorker<ReturnType<typeof actions.cancelMeeting>['payload'] & object>(
    RoomSlice,
    handOver(({ param }) => services.decide(key, param)),
  );

/**
 * The replies for all units go to the same `userList`, so a screen that asks for two units, say 4
 * and 9, should take each list from its own `onSuccess`.
 */
export const RoomSaga: WatcherList = [
  latest(
    actions.getListDonVi,
    keep(
      () => services.getUnits(),
      donViList => ({ donViList }),
    ),
  ),
  latest(
    actions.getListRoom,
    keep(
      ({ donViID }) => services.getRooms(donViID),
      roomList => ({ roomList }),
    ),
  ),
  // The chair's unit and the attendees' are asked for side by side.
  latest(
    actions.getListUsers,
    keep(
      ({ donViID }) => services.getPeople(donViID),
      userList => ({ userList }),
    ),
    ({ donViID }) => donViID,
  ),
  latest(
    actions.getListDevices,
    keep(
      ({ roomID }) => services.getDevices(roomID),
      deviceList => ({ deviceList }),
    ),
  ),
  latest(
    actions.roomDetail,
    keep(
      ({ roomID }) => services.getRoom(roomID),
      detailRoom => ({ detailRoom }),
    ),
  ),
  latest(
    actions.bookingRoomDetail,
    keep(
      ({ BookingID }) => services.getBooking(BookingID),
      detailBooking => ({ detailBooking }),
    ),
  ),
  send(
    actions.addRoom,
    sliceWorker(
      RoomSlice,
      handOver(({ param }) => services.addRoom(param)),
    ),
  ),
  send(
    actions.updateRoom,
    sliceWorker(
      RoomSlice,
      handOver(({ param }) => services.updateRoom(param)),
    ),
  ),
  send(
    actions.deleteRoom,
    sliceWorker(
      RoomSlice,
      handOver(({ param }) => services.deleteRoom(param.idRoom)),
    ),
    ({ param }) => param.idRoom,
  ),
  send(
    actions.addDevices,
    sliceWorker(
      RoomSlice,
      handOver(({ roomID, param }) => services.addDevices(roomID, param)),
    ),
  ),
  // Those of a room are stored side by side.
  send(
    actions.updateDevices,
    sliceWorker(
      RoomSlice,
      handOver(({ param }) => services.updateDevice(param)),
    ),
    ({ param }) => param.id,
  ),
  send(
    actions.deleteDevice,
    sliceWorker(
      RoomSlice,
      handOver(({ param }) => services.deleteDevice(param.idDevice)),
    ),
    ({ param }) => param.idDevice,
  ),
  send(
    actions.bookingRoomCreate,
    sliceWorker(
      RoomSlice,
      handOver(({ param }) => services.book(param)),
    ),
  ),
  send(
    actions.bookingRoomUpdate,
    sliceWorker(
      RoomSlice,
      handOver(({ param }) => services.updateBooking(param)),
    ),
  ),
  send(actions.cancelMeeting, decide('ROOM_CANCELMEETINGROOM')),
  send(actions.acceptMeeting, decide('ROOM_ACCEPTMEETINGROOM')),
  send(actions.joinMeeting, decide('ROOM_JOINMEETINGROOM')),
];
