import { applyMiddleware, legacy_createStore, type Store } from 'redux';
import createSagaMiddleware from 'redux-saga';

import { rebaseRecord } from '@/utils/merge';

import type { AppAction, NamedSlice } from './createReducer';
import { rootWatchers } from './watchers';

export const STORE_RESET = 'STORE_RESET';
const STORE_GROWN = 'STORE_GROWN';

/** Takes one slice back to its beginning. */
export const resetSlice = ({ stateName }: Pick<NamedSlice, 'stateName'>): AppAction => ({
  type: `${STORE_RESET} ${stateName}`,
});

const STORE_FOUND = 'STORE_FOUND';

/** Restores the input that a slice held before the app was closed. Whatever has been entered since stays. */
export const restoreSlice = ({ stateName }: Pick<NamedSlice, 'stateName'>, fields: object): AppAction => ({
  type: `${STORE_FOUND} ${stateName}`,
  payload: fields,
});

/**
 * The root state: one field per slice, read from a plain list. Copying a list of 200 entries costs next to
 * nothing; copying an object with 200 fields would make every action many times slower.
 */
class RootState {
  constructor(private readonly slots: readonly unknown[]) {}

  /** A slice's initial state is made when it is first read. */
  read(slot: number): unknown {
    return this.slots[slot] ?? slices[slot].initial;
  }

  with(changed: [slot: number, value: unknown][]): RootState {
    const slots = [...this.slots];
    for (const [slot, value] of changed) slots[slot] = value;
    return new RootState(slots);
  }
}

type Reducer = (state: any, action: AppAction) => unknown;

const slices: NamedSlice[] = [];

/** By action type, the slices that handle it: no other slice is called. */
const handled = new Map<string, [slot: number, slice: Reducer][]>();
const initial = new RootState([]);

function rootReducer(state: RootState | undefined, action: AppAction): RootState {
  if (!state || action.type === STORE_RESET) return initial;
  // Slices were added: a new object makes all subscribers read the state again.
  if (action.type === STORE_GROWN) return state.with([]);
  const changed: [number, unknown][] = [];
  for (const [slot, slice] of handled.get(action.type) ?? []) {
    const held = state.read(slot);
    const next = slice(held, action);
    if (next !== held) changed.push([slot, next]);
  }
  return changed.length ? state.with(changed) : state;
}

/** Slices that can hold unsaved input: they define `entered`. */
export const slicesWithEntries = () => slices.filter(({ entered }) => entered);

const workers = createSagaMiddleware({ onError: error => console.error(error) });

export const AppStore = legacy_createStore(rootReducer as any, applyMiddleware(workers)) as unknown as Store<
  App.State,
  AppAction
>;

/** Puts the slices of features into the store; those of the sign-in come before the others. */
export function startStore(added: NamedSlice[]) {
  for (const slice of added) {
    const slot = slices.push(slice) - 1;
    Object.defineProperty(RootState.prototype, slice.stateName, {
      enumerable: true,
      get(this: RootState) {
        return this.read(slot);
      },
    });
    for (const type of Object.keys(slice.handlers)) {
      const others = handled.get(type);
      if (others) others.push([slot, slice]);
      else handled.set(type, [[slot, slice]]);
    }
    handled.set(resetSlice(slice).type, [[slot, () => slice.begin()]]);
    handled.set(restoreSlice(slice, {}).type, [
      [slot, (held, { payload }) => rebaseRecord(held, slice.initial, { ...held, ...payload })],
    ]);
  }
  AppStore.dispatch({ type: STORE_GROWN });
}

export function startWatchers() {
  // An error that ended the loop would leave every later action unanswered, so the loop starts again.
  workers.run(rootWatchers).toPromise().catch(startWatchers);
}
