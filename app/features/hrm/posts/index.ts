/*
 * Registers the screens for posts: their parameter types are merged into the global `App.Routes`,
 * and each route has a loader that imports its screen only when called.
 */
import type { Feature } from '../../manifest';
import type { PageParams, TimelineParams } from '../types';

declare global {
  namespace App {
    interface Routes {
      HrmHistory: undefined;
      HrmUserHistory: TimelineParams;
      HrmMyHistory: TimelineParams | undefined;
      HrmPage: PageParams;
    }
  }
}

/** The feed, the timelines and the pages of branches. */
export const posts: Feature = {
  key: 'hrm/posts',
  routes: {
    HrmHistory: () => import('./screens/HrmHistory'),
    HrmUserHistory: () => import('./screens/HrmUserHistory'),
    HrmMyHistory: () => import('./screens/HrmMyHistory'),
    HrmPage: () => import('./screens/HrmPage'),
  },
};
