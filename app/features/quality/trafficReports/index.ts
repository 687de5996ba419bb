import type { Feature } from '../../manifest';

declare global {
  namespace App {
    interface Routes {
      QCReportTrafficLightByMocGio: undefined;
      QCReportTrafficLightByMonth: undefined;
    }
  }
}

/** What the traffic lights found with each of the people who sew. */
export const trafficReports: Feature = {
  key: 'quality/trafficReports',
  routes: {
    QCReportTrafficLightByMocGio: () => import('./screens/QCReportTrafficLightByMocGio'),
    QCReportTrafficLightByMonth: () => import('./screens/QCReportTrafficLightByMonth'),
  },
};
