import { hasRight } from '@/utils/PermissionHelpers';

/** Lets trucks in and out. Who doesn't may look. */
export const isTruckManager = hasRight('truckManager');
