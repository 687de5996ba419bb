import { resolveConflicts } from '@/conflicts/resolveConflicts';
import { all, call } from '@/store/effects';
import { updates, type WatcherList } from '@/store/watchers';
import { invokeCallback, sliceWorker } from '@/store/workers';
import { filledBy } from '@/utils/merge';

import * as actions from './actions';
import { changedDevices } from './changedDevices';
import * as requests from './requests';
import { roomOf } from './rules';
import { RoomSlice } from './slice';

const texts = { tenPhongHop: 'Tên phòng họp', soGhe_ToiDa: 'Số ghế tối đa' };

export const MeetingRoomSagas: WatcherList = [
  /**
   * A single action for room and devices: if any part fails after the user has left, all of the input is
   * restored.
   */
  updates(
    actions.storeRoom,
    sliceWorker(RoomSlice, function* ({ room, form, known, onSuccess }) {
      const { id: idRoom, donViID, tenDonVi } = room;
      const stored = yield* all({
        room: call(requests.askRoom, idRoom),
        devices: call(requests.askDevices, idRoom),
      });
      const versions = known.map(roomOf);
      const { tenPhongHop, soGhe_ToiDa } = stored.room.data ?? room;
      const newest = filledBy({ tenPhongHop, soGhe_ToiDa }, versions[0]);
      const merged = yield* call(resolveConflicts<typeof newest>, roomOf(form), versions, newest, texts);
      const { changed, removed } = yield* call(changedDevices, form.devices, known, stored.devices.data);
      yield* call(requests.updateRoom, { idRoom, donViID, tenDonVi, ...merged });
      yield* all([
        ...removed.map(id => call(requests.removeDevice, id)),
        ...changed.flatMap(({ id, ...device }) =>
          id === undefined ? [] : call(requests.updateDevice, { id, roomID: idRoom, ...device }),
        ),
      ]);
      const added = changed.filter(({ id }) => id === undefined);
      if (added.length) yield* call(requests.addDevices, idRoom, added);
      invokeCallback(onSuccess);
    }),
  ),
];
