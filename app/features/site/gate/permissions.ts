/*
 * Looks up the right `trackingEmpAdmin` through `hasRight`, once, when the module loads.
 */
import { hasRight } from '@/utils/PermissionHelpers';

export const canAdminTrackingEmp = hasRight('trackingEmpAdmin');
