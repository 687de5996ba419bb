import { hasRight } from '@/utils/PermissionHelpers';

/** Approves checks and fixes, and has devices checked again. */
export const canManageRestrooms = hasRight('WCManager');
export const canCheckRestrooms = hasRight('WCManager', 'WCCheck');
