import type { Feature } from '@/features/manifest';

declare global {
  namespace App {
    interface Routes {
      Ideas: undefined;
      Ideas_Report_HDSD: undefined;
    }
  }
}

/** Where workers propose how to do things better, and what comes of it. */
export const hub: Feature = {
  key: 'ideas/hub',
  routes: {
    Ideas: () => import('./screens/Ideas'),
    Ideas_Report_HDSD: () => import('./screens/Ideas_Report_HDSD'),
  },
  functions: [
    { name: 'Ý tưởng', screen: 'Ideas', image: 'iconIdea' },
    { name: 'Hướng dẫn ý tưởng', screen: 'Ideas_Report_HDSD', image: 'iconDictionary' },
  ],
};
