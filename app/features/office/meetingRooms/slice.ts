/*
 * Creates the 'Room' store slice that the meeting room screens share.
 */
import { featureSlice } from '@/store/featureSlice';

export const RoomSlice = featureSlice('Room', {});
