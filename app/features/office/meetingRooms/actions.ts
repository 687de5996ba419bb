import { actionsOf } from '@/store/actions';

import type { RoomForm } from './rules';
import { type MeetingRoomItem, PREFIX } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).MeetingRoomSagas);

/** `known` has the room as it was when the user started, and all versions sent without getting a response. */
export const storeRoom = action(
  'STORE_ROOM',
  (room: MeetingRoomItem, form: RoomForm, known: readonly RoomForm[], onSuccess: () => void) => ({
    room,
    form,
    known,
    onSuccess,
  }),
);
