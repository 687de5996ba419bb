import { AppImages } from '@/config/AppImages';
import { navigate } from '@/navigation/NavigationService';
import { hasRight } from '@/utils/PermissionHelpers';

import { fields, type NotificationRule } from '../main/notification/rules';
import type { Feature } from '../manifest';

declare global {
  namespace App {
    interface Routes {
      AdminPatrol: ToCome;
      CustomerInOutDetail: ToCome;
      HomeSmartGuard: ToCome;
      MealOrder: ToCome;
    }
  }
}

const canAdminPatrol = hasRight('patrolAdmin');

const visitor: NotificationRule = {
  is: ['CUSTOMER_FOLLOW'],
  route: 'CustomerInOutDetail',
  params: fields('id_TheoDoi'),
};

/** Patrols, visitors and meals. */
export const smartGuard: Feature = {
  key: 'planned/smartGuard',
  functions: [
    { id: 17, name: 'Tuần tra', screen: 'HomeSmartGuard', image: AppImages.iconSmartGuard },
    { id: 18, name: 'Bữa ăn ca', screen: 'MealOrder', image: AppImages.iconMeal },
  ],
  openTile: { HomeSmartGuard: () => navigate(canAdminPatrol() ? 'AdminPatrol' : 'HomeSmartGuard') },
  notifications: { push: [{ ...visitor, delay: 500 }], list: [{ ...visitor, delay: 200 }] },
};
