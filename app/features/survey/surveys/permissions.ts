import { hasRight } from '@/utils/PermissionHelpers';

export const canAdminSurvey = hasRight('surveyAdmin');
/** Asks the own unit. */
export const canAddSurvey = hasRight('surveyAdd');
/** Asks any unit. */
export const canAddSurvey_All = hasRight('surveyAdd_All');
/** Asks about meals. */
export const canAddSurvey_Meal = hasRight('surveyAdd_Meal');
/** Manages the surveys of others too. */
export const canViewOptionSurvey = hasRight('surveyViewOption');

export const canAddOrdinary = () => canAddSurvey() || canAddSurvey_All() || canAdminSurvey();
export const canAddMeal = () => canAddSurvey_Meal() || canAdminSurvey();
export const canAddAny = () => canAddOrdinary() || canAddMeal();
