/*
 * Builds the check that decides whether the QA Leader menu entry shows.
 */
import { hasRight } from '@/utils/PermissionHelpers';

export const canViewQALeader = hasRight('qaLeaderView');
