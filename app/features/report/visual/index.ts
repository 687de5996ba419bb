/*
 * Registers the screen with the charts, loaded on demand, and puts it at place 1 of the `Report`
 * menu.
 */
import type { Feature } from '../../manifest';
import { texts } from '../texts';

/**
 * Adds the screen to the route names shared by the app; it takes no parameters.
 */
declare global {
  namespace App {
    interface Routes {
      VisualReporting: undefined;
    }
  }
}

/** The company's figures as a round of charts. */
export const visual: Feature = {
  key: 'report/visual',
  routes: { VisualReporting: () => import('./screens/VisualReporting') },
  menus: {
    Report: [
      {
        place: 1,
        label: texts.visualReporting,
        iconSet: 'fa5',
        iconName: 'industry',
        screen: 'VisualReporting',
      },
    ],
  },
};
