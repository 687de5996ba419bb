import { gathered } from '@/components/scan/gathered';
import { AppStore } from '@/store/AppStore';
import { dispatch } from '@/store/dispatch';

import { idOfRoll } from './rules';
import { updateCottonDiagramState } from './slice';
import type { ScannedRoll } from './types';

const change = (next: (held: ScannedRoll[]) => ScannedRoll[]) =>
  dispatch(updateCottonDiagramState({ rolls: next(AppStore.getState().CottonDiagramReducer.rolls) }));

/** Of the rolls that wait to be put into a bin. */
export const addRoll = (roll: ScannedRoll) => change(held => gathered(held, [roll], idOfRoll));

export const dropAllRolls = () => void change(() => []);

/** Whatever else was scanned stays. */
export const dropRolls = (ids: number[]) => change(held => held.filter(({ id }) => !ids.includes(id)));
