import { hasRight } from '@/utils/PermissionHelpers';

/** Creates, changes and deletes rooms, and accepts their bookings. */
export const accepteBookingRoom = hasRight('meetingManager', 'meetingManagerBranch');
