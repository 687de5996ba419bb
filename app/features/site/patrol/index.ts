/*
 * Registers the patrol feature with the app: its slices, texts, screens, record keys and home
 * tile. The global declarations add the same slices, texts and route params to the app-wide types,
 * so a new slice or screen has to be entered in both the types and the feature object. Opening the
 * tile asks for the right at that moment and leads to the administration's tabs or the guard's
 * round.
 */
import type { Feature } from '@/features/manifest';
import { navigate } from '@/navigation/NavigationService';
import type { SlicesState } from '@/store/createReducer';

import { canAdminPatrol } from './permissions';
import { AdminPatrolSlice, PatrolCalendarSlice, PatrolProblemSlice } from './slice';
import { texts } from './texts';
import type { FollowCell, PatrolPointItem } from './types';

const slices = [PatrolCalendarSlice, PatrolProblemSlice, AdminPatrolSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Texts {
      smartGuard: typeof texts;
    }
    interface Routes {
      /** The back end decides who sees the tile for this screen. */
      SmartGuardLogin: undefined;
      HomeSmartGuard: undefined;
      PatrolCalendar: undefined;
      /**
       * The whole visit travels as params, not just an id.
       */
      PatrolDetail: PatrolPointItem;
      PatrolProblem: undefined;
      ProblemDetail: { id: number };
      ProblemCreate: undefined;
      AdminPatrol: undefined;
      /** `tenKhuVuc` is empty if the table shows all areas. */
      FollowDetail: FollowCell & { id_KhuVuc: number; tenKhuVuc: string };
    }
  }
}

/** Guards prove their rounds by the codes on the walls, and report what they find; the administration follows them. */
export const patrol: Feature = {
  key: 'site/patrol',
  slices,
  texts: { smartGuard: texts },
  routes: {
    // Screens are imported inside functions, so their modules load only when a function is called.
    SmartGuardLogin: () => import('./screens/SmartGuardLogin'),
    HomeSmartGuard: () => import('./screens/HomeSmartGuard'),
    PatrolCalendar: () => import('./screens/PatrolCalendar'),
    PatrolDetail: () => import('./screens/PatrolDetail'),
    PatrolProblem: () => import('./screens/PatrolProblem'),
    ProblemDetail: () => import('./screens/ProblemDetail'),
    ProblemCreate: () => import('./screens/ProblemCreate'),
    AdminPatrol: () => import('./screens/AdminPatrol'),
    FollowDetail: () => import('./screens/FollowDetail'),
  },
  records: {
    // The planned time is part of the key, as one point can be visited several times a day.
    PatrolDetail: ({ id_Diem, mocTG }) => `${id_Diem} ${mocTG}`,
    // The same point in another area filter or on another day is another record.
    FollowDetail: ({ id_Diem, id_KhuVuc, ngay }) => `${id_KhuVuc} ${id_Diem} ${ngay}`,
  },
  functions: [{ name: 'Tuần tra', screen: 'HomeSmartGuard', image: 'iconSmartGuard' }],
  openTile: { HomeSmartGuard: () => navigate(canAdminPatrol() ? 'AdminPatrol' : 'HomeSmartGuard') },
};
