import { hasRight } from '@/utils/PermissionHelpers';

/** Sees categories, closings and ranking. */
export const canViewListContributor = hasRight('viewListContributor');
/** Keeps the fund: records, confirms and closes. */
export const canUpdateListContributor = hasRight('updateListContributor');
