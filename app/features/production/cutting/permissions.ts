import { hasRight } from '@/utils/PermissionHelpers';

export const canViewCuttingProgress = hasRight('cuttingProgressView');
export const canAddCuttingProgress = hasRight('cuttingProgressAdd');
/** Sees the plans of every branch. */
export const adminCuttingProgress = hasRight('cuttingProgressAdmin');
export const canViewCut_BTP = hasRight('cutBTPView');
export const canViewCutQuality = hasRight('cutQualityView');
