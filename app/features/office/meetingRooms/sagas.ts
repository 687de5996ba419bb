import { all, call } from '@/store/effects';
import { adds, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { addDevices, updateDevice, updateRoom } from './requests';
import { RoomSlice } from './slice';

export const MeetingRoomSagas: WatcherList = [
  /** All in one, also devices that it adds: whoever leaves meanwhile gets back what he entered, whichever part of it fails. */
  adds(
    actions.storeRoom,
    sliceWorker(RoomSlice, function* ({ room, devices, onSuccess }) {
      yield* call(updateRoom, room);
      const changes = devices.flatMap(({ id, ...device }) =>
        id === undefined ? [] : call(updateDevice, { id, roomID: room.idRoom, ...device }),
      );
      yield* all(changes);
      const added = devices.filter(({ id }) => id === undefined);
      if (added.length) yield* call(addDevices, room.idRoom, added);
      answer(onSuccess);
    }),
  ),
];
