import { hasRight } from '@/utils/PermissionHelpers';

/** The pay of every unit; other administrators see their own unit's. */
export const isAdminSalaryAll = hasRight('salaryAdminAll');
