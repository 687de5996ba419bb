import type { ActionCreator } from './actions';
import {
  type AppAction,
  createReducer,
  type Handlers,
  type Later,
  named,
  type NamedSlice,
} from './createReducer';

export interface SliceStatus {
  requesting: boolean;
  errorCode: number | string;
  errorMessage: string;
}

type Update<S> = ActionCreator<[fields: Partial<S & SliceStatus>]>;

type Creators<C extends string, S> = Record<
  `requesting${C}Start` | `requesting${C}Stop` | `dismiss${C}Message`,
  () => AppAction<undefined>
> &
  Record<`update${C}State`, Update<S>> &
  Record<`show${C}Error`, (code: number | string, message: string) => AppAction>;

/** What the worker wrappers and `FeatureScreen` need of a slice, whatever its creators are called. */
export interface SliceSignals {
  start: () => AppAction;
  stop: () => AppAction;
  fail: (code: number | string, message: string) => AppAction;
  dismiss: () => AppAction;
}

export interface FeatureSlice<N extends string = string, S = any, C extends string = N> extends NamedSlice<
  `${N}Reducer`,
  S & SliceStatus
> {
  actions: Creators<C, S>;
  signals: SliceSignals;
  /** Replaces these fields of the slice, as `update…State` in `actions` does. */
  update: Update<S>;
}

const idle: SliceStatus = { requesting: false, errorCode: 0, errorMessage: '' };

interface Options<S, C> {
  /** Name in the action creators, if it differs from the slice's own: `update…State`. */
  creators?: C;
  /** What the slice does on actions beyond its usual four. */
  handlers?: Handlers<S & SliceStatus>;
  entered?: (state: S) => Partial<S>;
}

/**
 * Creates the usual slice: busy flag, last error and the feature's data. The name appears everywhere:
 * `featureSlice('Found', …)` is `FoundReducer` in the state, and its `actions` have `updateFoundState` and the
 * like.
 */
export function featureSlice<N extends string, S extends object, C extends string = N>(
  name: N,
  data: Later<S>,
  { creators, handlers, entered }: Options<S, C> = {},
): FeatureSlice<N, S, C> {
  const type = (event: string) => `${name}Reducer ${event}`;
  const [START, STOP, UPDATE, DISMISS] = ['START', 'STOP', 'UPDATE', 'DISMISS'].map(type);
  const update = Object.assign((fields: object): AppAction => ({ type: UPDATE, payload: { ...fields } }), {
    type: UPDATE,
  });
  const signals: SliceSignals = {
    start: () => ({ type: START }),
    stop: () => ({ type: STOP }),
    fail: (errorCode, errorMessage) => update({ requesting: false, errorCode, errorMessage }),
    dismiss: () => ({ type: DISMISS }),
  };
  const initial = (): S & SliceStatus => ({ ...idle, ...(typeof data === 'function' ? data() : data) });
  const slice = createReducer<S & SliceStatus>(initial, {
    [START]: state => ({ ...state, requesting: true, errorCode: 0, errorMessage: '' }),
    [STOP]: state => (state.requesting ? { ...state, requesting: false } : state),
    [UPDATE]: (state, { payload }) => ({ ...state, ...payload }),
    [DISMISS]: state => ({ ...state, errorCode: 0, errorMessage: '' }),
    ...handlers,
  });
  const called = creators ?? name;
  const actions = {
    [`requesting${called}Start`]: signals.start,
    [`requesting${called}Stop`]: signals.stop,
    [`update${called}State`]: update,
    [`show${called}Error`]: signals.fail,
    [`dismiss${called}Message`]: signals.dismiss,
  } as Creators<C, S>;
  return Object.assign(named(`${name}Reducer`, slice, entered as NamedSlice['entered']), {
    actions,
    signals,
    update,
  });
}
