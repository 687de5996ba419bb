import { hasRight } from '@/utils/PermissionHelpers';

/** The tab bar in white. */
export const canViewMenuWhite = hasRight('menuWhite');
