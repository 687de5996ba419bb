/*
 * Checks of the user's rights, which callers run when needed.
 */
import { hasRight } from '@/utils/PermissionHelpers';

export const canAdminPatrol = hasRight('patrolAdmin');
export const canApprovePatrol = hasRight('approvalPatrol');
