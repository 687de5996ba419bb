import { hasRight } from '@/utils/PermissionHelpers';

export const canViewCuttingProgress = hasRight('cuttingProgressView');
export const canAddCuttingProgress = hasRight('cuttingProgressAdd');
/** Allows the user to see the plans of all branches. */
export const adminCuttingProgress = hasRight('cuttingProgressAdmin');
export const canViewCut_BTP = hasRight('cutBTPView');
export const canViewCutQuality = hasRight('cutQualityView');
