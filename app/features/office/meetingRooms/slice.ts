import { featureSlice } from '@/store/featureSlice';

import { PREFIX } from './types';

export const RoomSlice = featureSlice('Room', PREFIX, 'ROOM', {});
