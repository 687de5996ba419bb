import type { Feature } from '../../manifest';

declare global {
  namespace App {
    interface Routes {
      HrmHistory: undefined;
    }
  }
}

/** The feed, the timelines and the pages of branches. */
export const posts: Feature = {
  key: 'hrm/posts',
  routes: { HrmHistory: () => import('./screens/HrmHistory') },
};
