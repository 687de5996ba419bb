import { hasRight, hasRightOrZelta } from '@/utils/PermissionHelpers';

export const canAddEmpGrading = hasRight('empGradingAdd');
export const canAddEmpGrading_Meal = hasRight('empGradingAdd_Meal');
export const canAddEmpGrading_All = hasRightOrZelta('empGradingAdd_All');
export const canAdminEmpGrading = hasRightOrZelta('empGradingAdmin');
/** Sees how others' plans stand, and may start, stop and change them. */
export const canViewOptionEmpGrading = hasRight('empGradingAdd', 'empGradingAdmin');
/** May create at least one kind of plan. */
export const canAddAny = () =>
  canAddEmpGrading() || canAddEmpGrading_All() || canAddEmpGrading_Meal() || canAdminEmpGrading();
