import type { Feature } from '../../manifest';

declare global {
  namespace App {
    interface Routes {
      QCEmployee: undefined;
      QCLocation: undefined;
    }
  }
}

/** Who works where on the lines, and whose garments have errors. */
export const staffReports: Feature = {
  key: 'quality/staffReports',
  routes: {
    QCEmployee: () => import('./screens/QCEmployee'),
    QCLocation: () => import('./screens/QCLocation'),
  },
};
