import { gathered } from '@/components/scan/gathered';
import { AppStore } from '@/store/AppStore';
import { dispatch } from '@/store/dispatch';

import { idOfRoll } from './rules';
import { updateCottonDiagramState } from './slice';
import type { ScannedRoll } from './types';

export const changeRolls = (next: (held: ScannedRoll[]) => ScannedRoll[]) =>
  dispatch(updateCottonDiagramState({ rolls: next(AppStore.getState().CottonDiagramReducer.rolls) }));

/** Adds a roll to those that will be put into a bin. */
export const addRoll = (roll: ScannedRoll) => changeRolls(held => gathered(held, [roll], idOfRoll));

export const dropAllRolls = () => void changeRolls(() => []);

/** Removes these rolls from the list, but none that were scanned meanwhile. */
export const dropRolls = (ids: number[]) => changeRolls(held => held.filter(({ id }) => !ids.includes(id)));
