import { actionsOf } from '@/store/actions';

import { type DeviceChange, PREFIX, type RoomChange } from './types';

const action = actionsOf(PREFIX, async () => (await import('./sagas')).MeetingRoomSagas);

export const storeRoom = action(
  'STORE_ROOM',
  (room: RoomChange, devices: DeviceChange[], onSuccess: () => void) => ({ room, devices, onSuccess }),
);
