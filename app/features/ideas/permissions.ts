import { hasRight } from '@/utils/PermissionHelpers';

export const canAdminIdea = hasRight('ideaAdmin');
export const canRateIdea = hasRight('ideaRate');
/** Sees ideas that wait for approval, and who wants to use the ideas of the user's own unit. */
export const canViewIdeaPending = hasRight('ideaViewPending');
/** Confirms that somebody may use an idea. */
export const canAcceptSubscriptionIdea = hasRight('ideaAcceptSubscription');
/** Confirms that points are exchanged for gifts. */
export const canAcceptRewardIdea = hasRight('ideaAcceptReward');

export const canDuyet_2_Idea = hasRight('ideaApprove2');
export const canDuyet_3_Idea = hasRight('ideaApprove3');
export const canAdminIdea_v2 = hasRight('ideaV2Admin');
export const canExportReportIdea_v2 = hasRight('ideaV2Report');
