import { featureSlice } from '@/store/featureSlice';

import type { Deed } from './types';

export const RoomSlice = featureSlice('Room', {
  /** What the user has done about meetings, by `meetingKey`: the back end doesn't tell what has become of one. */
  deeds: {} as Record<string, Deed[]>,
});
