import type { Feature } from '@/features/manifest';

import { texts } from './texts';

declare global {
  namespace App {
    interface Texts {
      check_in: typeof texts;
    }
    interface Routes {
      CheckInMenu: undefined;
      CollectTest: undefined;
      DangVien: undefined;
    }
  }
}

/** Exam papers are collected, and who has come to a party meeting is noted, by their codes. */
export const exams: Feature = {
  key: 'engagement/exams',
  texts: { check_in: texts },
  routes: {
    CheckInMenu: () => import('./screens/CheckInMenu'),
    CollectTest: () => import('./screens/CollectTest'),
    DangVien: () => import('./screens/DangVien'),
  },
  functions: [{ name: texts.title, screen: 'CheckInMenu', image: 'checkIn' }],
};
