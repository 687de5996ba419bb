import { hasRight } from '@/utils/PermissionHelpers';

/** Login codes for other people. */
export const canCreatLoginCodeAll = hasRight('loginCodeAll');
