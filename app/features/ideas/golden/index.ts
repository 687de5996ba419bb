import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { IdeasV2Slice } from './slice';

const slices = [IdeasV2Slice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
    interface Routes {
      /** `filter_id` is the ID of the tab to open. */
      Ideas2: undefined | { data?: { filter_id?: number | string } };
    }
  }
}

/** Ideas that are posts of the staff network, and go through three levels of approval. */
export const golden: Feature = {
  key: 'ideas/golden',
  slices,
  routes: { Ideas2: () => import('./screens/Ideas2') },
  functions: [{ name: 'Ý tưởng vàng', screen: 'Ideas2', image: 'iconGoldenIdea' }],
  notifications: {
    list: [{ has: 'IDEA_V2', route: 'Ideas2', params: ({ filter_id }) => ({ data: { filter_id } }) }],
  },
};
