import { hasRight } from '@/utils/PermissionHelpers';

/** Allows the user to let trucks in and out. All others can only view them. */
export const isTruckManager = hasRight('truckManager');
