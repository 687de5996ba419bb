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
    }
  }
}

const canAdminPatrol = hasRight('patrolAdmin');

const visitor: NotificationRule = {
  is: ['CUSTOMER_FOLLOW'],
  route: 'CustomerInOutDetail',
  params: fields('id_TheoDoi'),
};

/** Patrols and visitors. */
export const smartGuard: Feature = {
  key: 'planned/smartGuard',
  functions: [{ id: 17, name: 'Tuần tra', screen: 'HomeSmartGuard', image: AppImages.iconSmartGuard }],
  openTile: { HomeSmartGuard: () => navigate(canAdminPatrol() ? 'AdminPatrol' : 'HomeSmartGuard') },
  notifications: { push: [{ ...visitor, delay: 500 }], list: [{ ...visitor, delay: 200 }] },
};
