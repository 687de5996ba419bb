import { hasRight } from '@/utils/PermissionHelpers';

/** Creates, changes and deletes rooms. */
export const accepteBookingRoom = hasRight('meetingManager', 'meetingManagerBranch');
