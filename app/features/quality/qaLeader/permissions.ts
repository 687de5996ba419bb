import { hasRight } from '@/utils/PermissionHelpers';

export const canViewQALeader = hasRight('qaLeaderView');
export const canAddQALeader = hasRight('qaLeaderAdd');
export const canAdminQALeader = hasRight('qaLeaderAdmin');
