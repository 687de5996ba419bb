import { hasRight } from '@/utils/PermissionHelpers';

export const isAdminApp = hasRight('appAdmin');
export const canManageComments = hasRight('commentManage');
export const canResetPassword = hasRight('passwordReset');
export const isAdminServer = hasRight('serverAdmin');
export const isAdminSalary = hasRight('salaryAdmin');
/** The pay of every unit; other administrators see their own unit's. */
export const isAdminSalaryAll = hasRight('salaryAdminAll');
