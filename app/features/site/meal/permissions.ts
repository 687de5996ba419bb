import { AppStore } from '@/store/AppStore';
import { hasRight } from '@/utils/PermissionHelpers';

/** Sees and writes the menus of all kitchens. */
export const isAdminMeal = hasRight('mealAdmin');

const isCook = () => Boolean(AppStore.getState().AuthReducer.user?.isNhaBep);

/** Cooks don't order meals. */
export const mayOrder = () => !isCook();

export const seesMenus = () => isCook() || isAdminMeal();
