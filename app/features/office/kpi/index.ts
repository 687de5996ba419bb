import type { Feature } from '../../manifest';

declare global {
  namespace App {
    interface Routes {
      KpiManual: undefined;
    }
  }
}

/** The monthly scores that leaders give those below them. */
export const kpi: Feature = {
  key: 'office/kpi',
  routes: { KpiManual: () => import('./screens/KpiManual') },
  functions: [{ name: 'Đánh giá cấp dưới', screen: 'KpiManual', image: 'iconKpi' }],
};
