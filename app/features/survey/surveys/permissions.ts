import { hasRight } from '@/utils/PermissionHelpers';

export const canAdminSurvey = hasRight('surveyAdmin');
/** May create surveys for their own unit. */
export const canAddSurvey = hasRight('surveyAdd');
/** May create surveys for any unit. */
export const canAddSurvey_All = hasRight('surveyAdd_All');
/** May create surveys about meals. */
export const canAddSurvey_Meal = hasRight('surveyAdd_Meal');
/** May also manage the surveys of others. */
export const canViewOptionSurvey = hasRight('surveyViewOption');

export const canAddOrdinary = () => canAddSurvey() || canAddSurvey_All() || canAdminSurvey();
export const canAddMeal = () => canAddSurvey_Meal() || canAdminSurvey();
export const canAddAny = () => canAddOrdinary() || canAddMeal();
