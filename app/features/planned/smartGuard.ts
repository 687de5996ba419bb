/*
 * Offers patrols as a function tile whose opening depends on a right: `AdminPatrol` for those who
 * have `patrolAdmin`, `HomeSmartGuard` for others.
 */
import { AppImages } from '@/config/AppImages';
import { navigate } from '@/navigation/NavigationService';
import { hasRight } from '@/utils/PermissionHelpers';

import type { Feature } from '../manifest';

declare global {
  namespace App {
    interface Routes {
      AdminPatrol: ToCome;
      HomeSmartGuard: ToCome;
    }
  }
}

/**
 * Called inside `openTile`, so the answer is asked for at opening.
 */
const canAdminPatrol = hasRight('patrolAdmin');

/** Patrols. */
export const smartGuard: Feature = {
  key: 'planned/smartGuard',
  functions: [{ id: 17, name: 'Tuần tra', screen: 'HomeSmartGuard', image: AppImages.iconSmartGuard }],
  openTile: { HomeSmartGuard: () => navigate(canAdminPatrol() ? 'AdminPatrol' : 'HomeSmartGuard') },
};
