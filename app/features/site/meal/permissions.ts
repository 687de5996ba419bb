import { hasRight } from '@/utils/PermissionHelpers';

/** Sees and writes the menus of all kitchens. */
export const isAdminMeal = hasRight('mealAdmin');
