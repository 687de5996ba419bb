/*
 * Describes two report screens to the app: their routes, and a menu entry for the meal report that
 * depends on the right to see it. The screens are imported inside functions, so their code is
 * loaded when a route asks for it.
 */
import { hasRight } from '@/utils/PermissionHelpers';

import type { Feature } from '../../manifest';
import { rights } from '../rights';
import { texts } from '../texts';

declare global {
  namespace App {
    interface Routes {
      /**
       * Undefined means that the route takes no parameters.
       */
      MealReport: undefined;
      CovidFollow: undefined;
    }
  }
}

/** How the staff eat, and how they are. */
export const wellbeing: Feature = {
  key: 'report/wellbeing',
  routes: {
    MealReport: () => import('./screens/MealReport'),
    // No menu leads there.
    CovidFollow: () => import('./screens/CovidFollow'),
  },
  menus: {
    Report: [
      {
        place: 11,
        label: texts.meal,
        iconSet: 'fa',
        iconName: 'spoon',
        screen: 'MealReport',
        visible: hasRight(rights.meals),
      },
    ],
  },
};
