import type { Feature } from '@/features/manifest';
import type { SlicesState } from '@/store/createReducer';

import { IdeasSubscriptionSlice } from './slice';

const slices = [IdeasSubscriptionSlice];

declare global {
  namespace App {
    interface State extends SlicesState<typeof slices> {}
  }
}

/** Who wants to use whose idea: a tab of the ideas. */
export const uses: Feature = { key: 'ideas/uses', slices };
