import type { Feature } from '../../manifest';
import { texts } from '../texts';

declare global {
  namespace App {
    interface Routes {
      CBC: undefined;
    }
  }
}

/** The board over a sewing line, on the phone. */
export const lineBoard: Feature = {
  key: 'report/lineBoard',
  routes: { CBC: () => import('./screens/CBC') },
  menus: { Report: [{ place: 10, label: texts.cbc, iconSet: 'fa', iconName: 'bar-chart-o', screen: 'CBC' }] },
};
