import { withOthers } from '@/components/unsaved/withOthers';
import { all, call } from '@/store/effects';
import { sets, type WatcherList } from '@/store/watchers';
import { answer, sliceWorker } from '@/store/workers';

import * as actions from './actions';
import { changedDevices } from './changedDevices';
import * as requests from './requests';
import { fieldsOf } from './rules';
import { RoomSlice } from './slice';

const texts = { tenPhongHop: 'Tên phòng họp', soGhe: 'Số ghế tối đa' };

export const MeetingRoomSagas: WatcherList = [
  /** All in one: whoever leaves meanwhile gets back what he entered, whichever part of it fails. */
  sets(
    actions.storeRoom,
    sliceWorker(RoomSlice, function* ({ room, form, known, onSuccess }) {
      const { id: idRoom, donViID, tenDonVi } = room;
      const stored = yield* all({
        room: call(requests.askRoom, idRoom),
        devices: call(requests.askDevices, idRoom),
      });
      const newest = { ...form, ...fieldsOf(stored.room.data ?? room) };
      const { tenPhongHop, soGhe } = yield* call(withOthers<typeof form>, form, known, newest, texts);
      const devices = yield* call(changedDevices, form.devices, known, stored.devices.data);
      yield* call(requests.updateRoom, {
        idRoom,
        donViID,
        tenDonVi,
        tenPhongHop: tenPhongHop.trim(),
        soGhe_ToiDa: Number(soGhe),
      });
      yield* all(
        devices.flatMap(({ id, ...device }) =>
          id === undefined ? [] : call(requests.updateDevice, { id, roomID: idRoom, ...device }),
        ),
      );
      const added = devices.filter(({ id }) => id === undefined);
      if (added.length) yield* call(requests.addDevices, idRoom, added);
      answer(onSuccess);
    }),
  ),
];
