import { featureSlice } from '@/store/featureSlice';

import { AUTH_UPDATE } from '../../account/auth/types';
import type { HomeGroups, MenuFunction } from './types';

/** The tiles with the numbers that the granted functions have now. */
const withBadges = (tiles: HomeGroups, functions: MenuFunction[]): HomeGroups =>
  tiles.map(tile => {
    const badgeNumber = functions.find(({ id }) => id === tile.id)?.badgeNumber;
    return badgeNumber === tile.badgeNumber ? tile : { ...tile, badgeNumber };
  });

export const HomeSlice = featureSlice(
  'Home',
  {
    groups: [] as HomeGroups,
    /** Ids of the tiles as the user dragged them; unknown until read from the phone. */
    order: undefined as number[] | undefined,
  },
  {
    handlers: {
      [AUTH_UPDATE]: (state, { payload: { data } }) =>
        data.functions ? { ...state, groups: withBadges(state.groups, data.functions) } : state,
    },
  },
);
