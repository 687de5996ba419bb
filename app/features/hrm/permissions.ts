import { hasRight } from '@/utils/PermissionHelpers';

/** Administers the staff network. */
export const canAdminHrm = hasRight('hrmAdmin');
export const canViewChat = hasRight('chatView');
export const canAdminChat = hasRight('chatAdmin');
