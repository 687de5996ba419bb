import { featureSlice } from '@/store/featureSlice';

import type { HomeGroups } from './types';

export const HomeSlice = featureSlice('Home', 'app/features/home/', 'WELCOME', {
  groups: [] as HomeGroups,
  /** Ids of the tiles as the user dragged them; unknown until read from the phone. */
  order: undefined as number[] | undefined,
});
