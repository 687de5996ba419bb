import type { Feature } from '@/features/manifest';
import { navigate } from '@/navigation/NavigationService';

import { mayOrder, seesMenus } from './permissions';
import { texts } from './texts';
import type { MealEmployeeItem, ThucDonItem } from './types';

declare global {
  namespace App {
    interface Texts {
      meal: typeof texts;
    }
    interface Routes {
      MealHome: undefined;
      MealOrder: undefined;
      MealOrderEmployees: { menus: ThucDonItem[]; employees: MealEmployeeItem[] };
      /** Registers others for a day, "DD/MM/YYYY". */
      MealOrderOthers: { donViID: number; ngay: string };
      MealMenu: undefined;
      /** Days are "YYYY-MM-DD". */
      MealCreate: { date: string; donViID: number };
      MealStats: { date: string; donViID: number };
    }
  }
}

/** Most users have access to only one of the two screens: it opens directly, without the menu. */
function openMeals() {
  if (!seesMenus()) navigate('MealOrder');
  else navigate(mayOrder() ? 'MealHome' : 'MealMenu');
}

/** Kitchens say what they cook, and everybody chooses what to eat in the shift. */
export const meal: Feature = {
  key: 'site/meal',
  texts: { meal: texts },
  routes: {
    MealHome: () => import('./screens/MealHome'),
    MealOrder: () => import('./screens/MealOrder'),
    MealOrderEmployees: () => import('./screens/MealOrderEmployees'),
    MealOrderOthers: () => import('./screens/MealOrderOthers'),
    MealMenu: () => import('./screens/MealMenu'),
    MealCreate: () => import('./screens/MealCreate'),
    MealStats: () => import('./screens/MealStats'),
  },
  records: { MealCreate: ({ date, donViID }) => [donViID, date] },
  functions: [{ name: 'Bữa ăn ca', screen: 'MealHome', image: 'iconMeal' }],
  openTile: { MealHome: openMeals },
};
