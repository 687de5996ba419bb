import { gathered } from '@/components/scan/gathered';
import { AppStore } from '@/store/AppStore';
import { dispatch } from '@/store/hooks';

import { idOfRoll } from './rules';
import { updateCottonDiagramState } from './slice';
import type { CottonRoll } from './types';

const change = (next: (held: CottonRoll[]) => CottonRoll[]) =>
  dispatch(updateCottonDiagramState({ rolls: next(AppStore.getState().CottonDiagramReducer.rolls) }));

/** Of the rolls that wait to be put into a bin. */
export const addRoll = (roll: CottonRoll) => change(held => gathered(held, [roll], idOfRoll));

/** Whatever else was scanned stays. */
export const dropRolls = (ids: number[]) => change(held => held.filter(({ id }) => !ids.includes(id)));
