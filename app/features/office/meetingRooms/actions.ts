import { actionsOf } from '@/store/actions';

import type { RoomForm } from './rules';
import { type MeetingRoomItem, PREFIX } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).MeetingRoomSagas);

/** `known` is how the room was when the user began, and each version he has sent since without an answer. */
export const storeRoom = action(
  'STORE_ROOM',
  (room: MeetingRoomItem, form: RoomForm, known: readonly RoomForm[], onSuccess: () => void) => ({
    room,
    form,
    known,
    onSuccess,
  }),
);
