/*
 * Binds `hasRight` to the key for viewing cut quality.
 */
import { hasRight } from '@/utils/PermissionHelpers';

export const canViewCutQuality = hasRight('cutQualityView');
