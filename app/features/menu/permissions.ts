import { hasRight } from '@/utils/PermissionHelpers';

export const isAdminApp = hasRight('appAdmin');
/** Login codes for other people. */
export const canCreatLoginCodeAll = hasRight('loginCodeAll');
